/*
 * Looks up the releases since the version stored in the preferences and lists them in a modal. The
 * order matters: the first render reads the stored version, and only then does the effect
 * overwrite it with the current one. From there on the list in state alone decides whether the
 * modal is open.
 */
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Button } from '@/components/Button/Button'
import { IconHistory } from '@/components/icons/IconHistory'
import { IconPartyPopper } from '@/components/icons/IconPartyPopper'
import { Modal } from '@/components/Modal/Modal'
import { TextButton } from '@/components/TextButton/TextButton'
import { Typography } from '@/components/Typography/Typography'
import { getLastSeenAppVersion, setLastSeenAppVersion } from '@/store/preferences'
import { isSystemAdmin } from '@/store/session'
import { APP_VERSION } from '@/utils/config'
import { ROUTES } from '@/utils/routes'
import { countChanges, formatReleaseDate, releasesSince } from '../releases/release-history'
import { ReleaseChanges } from '../releases/ReleaseChanges'
import styles from './ReleaseNotesModal.module.css'

/** Shows, once after an update, the releases that this installation has not seen. */
export function ReleaseNotesModal() {
  const { t, i18n } = useTranslation()
  const navigate = useNavigate()
  // The function form runs on the first render only. Later renders keep the list found then,
  // although the stored version has changed since.
  const [releases, setReleases] = useState(() => releasesSince(getLastSeenAppVersion()))
  // Written on mount and not on closing, so reloading the page with the notes still open counts as
  // having seen them. It also runs when there was nothing to show.
  useEffect(() => setLastSeenAppVersion(APP_VERSION), [])

  // Emptying the list is what closes the modal, as open follows from its length: two releases keep
  // it open, none shuts it.
  const close = () => setReleases([])

  function openChangelog() {
    // If this component stays mounted across the navigation, the modal would otherwise remain on
    // top of the changelog.
    close()
    void navigate(ROUTES.CHANGELOG)
  }

  // The link to the changelog is left out for a system admin. Its count covers the releases listed
  // here, not the whole history.
  return (
    <Modal
      open={releases.length > 0}
      onClose={close}
      size="l"
      showCloseButton={false}
      stickyFooter
      aria-label={t('release_notes_modal.title')}
      footer={
        <>
          {!isSystemAdmin() && (
            <TextButton size="s" startIcon={<IconHistory />} className={styles.changelog} onClick={openChangelog}>
              {t('release_notes_modal.view_full_changelog', { count: countChanges(releases) })}
            </TextButton>
          )}
          <Button size="m" onClick={close}>
            {t('release_notes_modal.got_it')}
          </Button>
        </>
      }
    >
      <div className={styles.hero}>
        <span className={styles.mark}>
          <IconPartyPopper size={28} aria-hidden />
        </span>
        <Typography tag="h2" type="2xl-strong">
          {t('release_notes_modal.title')}
        </Typography>
        <Typography tag="p" type="s-body" color="secondary">
          {t('release_notes_modal.subtitle', { version: APP_VERSION })}
        </Typography>
      </div>
      {releases.map(({ version, date, changes }) => (
        <div key={version} className={styles.release}>
          <div className={styles.releaseHeader}>
            <Typography tag="h3" type="m-strong">
              v{version}
            </Typography>
            <Typography type="xs-body" color="tertiary">
              {formatReleaseDate(date, i18n.language)}
            </Typography>
          </div>
          <ReleaseChanges changes={changes} />
        </div>
      ))}
    </Modal>
  )
}
