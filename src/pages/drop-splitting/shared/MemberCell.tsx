/*
 * Shows a member's identity with a button that copies the nickname. Without a class the subtitle
 * is passed as an explicit null, otherwise it is left undefined.
 */
import type { CharacterClass } from '@tarnwick/common'
import { MemberIdentity } from '@/components/Member/MemberIdentity'
import styles from './cells.module.css'
import { CopyButton } from './CopyButton'

export function MemberCell({ nickname, characterClass }: { nickname: string; characterClass?: CharacterClass | null }) {
  return (
    <MemberIdentity
      size="s"
      className={styles.member}
      nickname={nickname}
      characterClass={characterClass}
      subtitle={characterClass ? undefined : null}
      nameAddon={<CopyButton text={nickname} />}
    />
  )
}
