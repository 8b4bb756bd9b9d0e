/*
 * Lists an entry's short facts, each with an icon: time online, prime time, Mumble and kind of
 * member. The first two are left out when the entry lacks them, while the last two are always
 * present. The wording for Mumble comes from the caller, but its dimming is decided here from the
 * entry.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { RecruitingEntry } from '@/api/records/recruiting'
import { IconClock } from '@/components/icons/IconClock'
import { IconHeadphones } from '@/components/icons/IconHeadphones'
import { IconUser } from '@/components/icons/IconUser'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { cx } from '@/utils/cx'
import { lowerCase } from '@/utils/text'
import { memberKindKey } from './applicant'
import styles from './EntryCard.module.css'
import { PrimeTimeIcon } from './PrimeTimeIcon'

/**
 * The icon is hidden from screen readers, so the text has to carry the whole meaning.
 */
function Fact({ icon, dimmed, children }: { icon: ReactNode; dimmed?: boolean; children: string }) {
  return (
    <li className={cx(styles.withIcon, dimmed && styles.dimmed)}>
      <IconWrapper icon={icon} aria-hidden />
      {children}
    </li>
  )
}

/** Mumble is something a player has but a party demands, so each kind of card words it itself. */
export function Facts({ entry, mumbleLabel }: { entry: RecruitingEntry; mumbleLabel: string }) {
  const { t } = useTranslation()
  // Both may be empty, and testing them first keeps an empty value out of the translation keys.
  const { online, primeTime } = entry
  return (
    <ul aria-label={t('recruiting.card.facts')} className={styles.facts}>
      {online && <Fact icon={<IconClock />}>{t(`common.online_time.${lowerCase(online)}`)}</Fact>}
      {primeTime && (
        <Fact icon={<PrimeTimeIcon primeTime={primeTime} />}>{t(`common.prime_time.${lowerCase(primeTime)}`)}</Fact>
      )}
      <Fact icon={<IconHeadphones />} dimmed={!entry.withMumble}>
        {mumbleLabel}
      </Fact>
      <Fact icon={<IconUser />}>{t(memberKindKey(entry))}</Fact>
    </ul>
  )
}
