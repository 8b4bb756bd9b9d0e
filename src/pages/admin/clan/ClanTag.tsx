/*
 * Shows a clan's name and small logo for a slug, and nothing without one. A slug that isn't in the
 * list stands in as the name.
 */
import type { Tenant } from '@/api/records/tenant'
import styles from './clan.module.css'
import { ClanLogo } from './ClanLogo'

export function ClanTag({ slug, clans }: { slug: string | null | undefined; clans: readonly Tenant[] }) {
  if (!slug) return null
  const clan = clans.find((candidate) => candidate.slug === slug)
  const name = clan?.name ?? slug
  return (
    <span className={styles.tag}>
      <span className={styles.name}>{name}</span>
      <ClanLogo src={clan?.logoUrl} name={name} size="xs" />
    </span>
  )
}
