/*
 * Turns one line of answer text into React nodes by cutting it in stages, each working on the
 * pieces the one before has left. Backticks go first, then bold runs and links are split out, then
 * icon tokens, and the remaining text is searched for class names. Text that matches nothing
 * passes through as plain strings. Icons for numbered tokens come from AnswerIconsContext.
 */
import type { CharacterClass } from '@tarnwick/common'
import { use } from 'react'
import { Link } from 'react-router'
import { Picture } from '@/components/Picture/Picture'
import { getAssetUrl } from '@/utils/assets'
import { formatEnumLabel } from '@/utils/text'
import { AnswerIconsContext } from './AnswerIconsContext'
import styles from './AssistantText.module.css'
import { CLASS_NAME_PATTERN, findClass } from './classNames'
import { isAssistantLink } from './isAssistantLink'

// The patterns that cut a text have exactly one group, so `split` leaves their matches at the odd positions.
const BOLD_OR_LINK = /(\*\*[^*]+\*\*|\[[^\]]+\]\([^)\s]+\))/
const ICON_TOKEN_PATTERN = /\{\{(i\d+|c:[A-Za-z_]+)\}\}/

const ANSWER_LINK_PATTERN = /^\[([^\]]+)\]\(([^)\s]+)\)$/
const CODE_RUN = /`([^`]+)`/g

interface TextProps {
  text: string
}

/** One line of an answer: bold runs, links, icon tokens and class names. */
export function InlineText({ text }: TextProps) {
  return text
    .replace(CODE_RUN, '$1')
    .split(BOLD_OR_LINK)
    .map((piece, position) => <InlinePiece key={position} text={piece} />)
}

function InlinePiece({ text }: TextProps) {
  // A piece that is not a link gives no match, so label and target stay undefined and the bold
  // check follows.
  const [, label, target] = ANSWER_LINK_PATTERN.exec(text) ?? []
  if (label && target) {
    // A refused target still shows its label, as text without a link.
    if (!isAssistantLink(target)) return <TokenText text={label} />
    return (
      <Link to={target} className={styles.link}>
        {label}
      </Link>
    )
  }
  // The length check keeps a bare `****` from passing as a bold run with nothing in it.
  const isBold = text.length > 4 && text.startsWith('**') && text.endsWith('**')
  return isBold ? (
    <strong>
      <TokenText text={text.slice(2, -2)} />
    </strong>
  ) : (
    <TokenText text={text} />
  )
}

/**
 * `a {{i3}} b` splits into `a `, `i3` and ` b`, so the token name sits at position 1.
 */
function TokenText({ text }: TextProps) {
  return text
    .split(ICON_TOKEN_PATTERN)
    .map((piece, position) =>
      position % 2 ? <TokenIcon key={position} name={piece} /> : <ClassNameText key={position} text={piece} />,
    )
}

function TokenIcon({ name }: { name: string }) {
  const icons = use(AnswerIconsContext)
  if (name.startsWith('c:')) {
    // Two characters are cut off for the `c:` prefix; a name that findClass does not know draws
    // nothing.
    const characterClass = findClass(name.slice(2))
    return characterClass && <InlineClassIcon characterClass={characterClass} />
  }
  return icons?.[name] && <Picture src={icons[name]} fallback={null} alt="" className={styles.dataIcon} />
}

function ClassNameText({ text }: TextProps) {
  return text.split(CLASS_NAME_PATTERN).map((piece, position) => {
    const characterClass = position % 2 ? findClass(piece) : undefined
    if (!characterClass) return piece
    return (
      <span key={position} className={styles.classTag}>
        <InlineClassIcon characterClass={characterClass} />
        {formatEnumLabel(characterClass)}
      </span>
    )
  })
}

function InlineClassIcon({ characterClass }: { characterClass: CharacterClass }) {
  return <img src={getAssetUrl('characterClass', characterClass)} alt="" className={styles.classIcon} />
}
