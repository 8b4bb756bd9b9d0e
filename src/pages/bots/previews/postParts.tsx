/*
 * Small building blocks for the post previews: names with a portrait, a heading, a currency
 * picture and a two-column table. The names and the heading draw their picture through Portrait,
 * square for a party and round for a member.
 */
import type { ReactNode } from 'react'
import { Avatar, type AvatarShape } from '@/components/Avatar/Avatar'
import { Picture } from '@/components/Picture/Picture'
import { getAssetUrl } from '@/utils/assets'
import styles from './post.module.css'

interface PortraitProps {
  name: string
  characterClass: string | null | undefined
  shape: AvatarShape
}

/**
 * The picture is hidden from screen readers because the callers write the same name as text beside
 * it, which would otherwise be read twice.
 */
function Portrait({ name, characterClass, shape }: PortraitProps) {
  return <Avatar size="xxs" shape={shape} src={getAssetUrl('characterClass', characterClass)} text={name} aria-hidden />
}

export function PartyName({ title, icon }: { title: string; icon: string | null | undefined }) {
  return (
    <span className={styles.named}>
      <Portrait name={title} characterClass={icon} shape="square" />
      {title}
    </span>
  )
}

export function MemberName({ member }: { member: { nickname: string; class?: string | null } }) {
  return (
    <span className={styles.named}>
      <Portrait name={member.nickname} characterClass={member.class} shape="circle" />
      {member.nickname}
    </span>
  )
}

interface PostHeadingProps {
  /** The clan's word, or the party's title. */
  subject: string
  /**
   * Without it the heading has no portrait at all, whereas PartyName draws one even for a null
   * icon.
   */
  partyIconClass?: string
  topic: string
  /**
   * Follows the topic directly; JSX drops the line break between them, so a caller that wants a
   * space has to bring it.
   */
  children?: ReactNode
}

export function PostHeading({ subject, partyIconClass, topic, children }: PostHeadingProps) {
  return (
    <strong className={styles.heading}>
      {partyIconClass && <Portrait name={subject} characterClass={partyIconClass} shape="square" />}
      <span>
        {subject} — {topic}
        {children}
      </span>
    </strong>
  )
}

/**
 * The empty alt marks the picture as decoration.
 */
export function CurrencyIcon({ src }: { src: string }) {
  return <Picture src={src} alt="" className={styles.currency} />
}

interface PairTableProps {
  headers: [ReactNode, ReactNode]
  rows: { label: ReactNode; value: ReactNode }[]
}

/**
 * Labels are nodes and cannot serve as keys, so rows are keyed by position. Cells should hold no
 * state of their own, as it would stay at its position when the rows change order.
 */
export function PairTable({ headers: [labelHeader, valueHeader], rows }: PairTableProps) {
  return (
    <table className={styles.table}>
      <thead>
        <tr>
          <th>{labelHeader}</th>
          <th>{valueHeader}</th>
        </tr>
      </thead>
      <tbody>
        {rows.map(({ label, value }, index) => (
          <tr key={index}>
            <td>{label}</td>
            <td>{value}</td>
          </tr>
        ))}
      </tbody>
    </table>
  )
}
