/*
 * Draws one recruiting post as a list item: the classes sought, the party that seeks them, the
 * facts, an optional comment and the creation date. The card keeps no state; its edit button hands
 * the whole post back through onEdit. That button is wrapped in Permissions with the leadership
 * roles, while the rest of the card is outside that check.
 */
import { LEADERSHIP_ROLES } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import type { RecruitingEntry } from '@/api/records/recruiting'
import { Avatar } from '@/components/Avatar/Avatar'
import { IconButton } from '@/components/IconButton/IconButton'
import { IconCalendar } from '@/components/icons/IconCalendar'
import { IconEdit } from '@/components/icons/IconEdit'
import { Permissions } from '@/components/Permissions/Permissions'
import { Typography } from '@/components/Typography/Typography'
import { getAssetUrl } from '@/utils/assets'
import { formatDate } from '@/utils/dates'
import { lowerCase } from '@/utils/text'
import { classLabels } from '../characterClasses'
import { ClassPortrait } from '../entries/ClassPortrait'
import card from '../entries/EntryCard.module.css'
import { Facts } from '../entries/Facts'
import styles from './PartyPostCard.module.css'

/**
 * Copes with a post whose party, or any part of it, is missing: the title falls back to a general
 * text and the icon is left out.
 */
function PostingParty({ party }: Pick<RecruitingEntry, 'party'>) {
  const { t } = useTranslation()
  const icon = party?.partyType?.icon
  // The party type's own title wins over the translated general type. With neither, the label is
  // empty and gets filtered out below, so the line shows the leader alone without a stray comma.
  const typeLabel = party?.partyType?.title || (party?.type ? t(`common.party_type.${lowerCase(party.type)}`) : '')
  // Uses || rather than ??, so an empty nickname becomes a dash as well.
  const leader = t('recruiting.party_card.pl', { name: party?.pl?.nickname || '—' })
  return (
    <div className={styles.party}>
      {icon && <Avatar size="s" shape="square" src={getAssetUrl('characterClass', icon)} text={typeLabel} />}
      <div className={styles.partyText}>
        <Typography type="s-strong" truncate>
          {party?.title || t('recruiting.party_card.unknown_party')}
        </Typography>
        <Typography type="xs-body" color="tertiary">
          {[typeLabel, leader].filter(Boolean).join(', ')}
        </Typography>
      </div>
    </div>
  )
}

interface PartyPostCardProps {
  post: RecruitingEntry
  onEdit: (post: RecruitingEntry) => void
}

/**
 * The mumble label is chosen here because Facts takes its wording from the caller: on a post the
 * flag means required or optional.
 */
export function PartyPostCard({ post, onEdit }: PartyPostCardProps) {
  const { t } = useTranslation()
  // Joined once for two uses, the visible heading and the accessible name of the item, which
  // therefore agree.
  const classes = classLabels(post.class, t)

  return (
    <li aria-label={t('recruiting.party_card.aria_label', { classes })} className={card.card}>
      <div className={card.head}>
        <ClassPortrait classes={post.class} />
        <div className={card.names}>
          <Typography type="xs-strong" color="tertiary" uppercase>
            {t('recruiting.party_card.looking_for')}
          </Typography>
          <Typography type="m-strong">{classes}</Typography>
        </div>
        <Permissions allowedRoles={LEADERSHIP_ROLES}>
          <IconButton
            variant="ghost"
            size="s"
            icon={<IconEdit />}
            aria-label={t('recruiting.party_card.edit')}
            onClick={() => onEdit(post)}
          />
        </Permissions>
      </div>
      <PostingParty party={post.party} />
      <Facts
        entry={post}
        mumbleLabel={t(post.withMumble ? 'recruiting.facts.mumble_required' : 'recruiting.facts.mumble_optional')}
      />
      {post.comment && <p className={card.comment}>{post.comment}</p>}
      <div className={card.footer}>
        <IconCalendar size={14} aria-hidden />
        {formatDate(post.createdAt)}
      </div>
    </li>
  )
}
