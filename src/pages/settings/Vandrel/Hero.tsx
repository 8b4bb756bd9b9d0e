/*
 * Renders the top card of the overlay's page: name, platform, description, two possible actions, a
 * list of requirements and a preview picture. The download button picks its route by whether the
 * page runs inside the desktop app. The connect button depends on a feature flag and leads to the
 * profile settings. Requirement rows come from the shared content list, which supplies icons and
 * the keys of the texts.
 */
import { Feature } from '@tarnwick/common'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { Button } from '@/components/Button/Button'
import { Card } from '@/components/Card/Card'
import { IconDownload } from '@/components/icons/IconDownload'
import { IconVandrel } from '@/components/icons/IconVandrel'
import { IconWindows } from '@/components/icons/IconWindows'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { IconTile } from '@/components/IconTile/IconTile'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { useFeatureEnabled } from '@/hooks/useFeatureEnabled'
import { desktopBridge, isDesktopApp } from '@/store/desktopBridge'
import { openLinkOutside } from '@/store/openLinkOutside'
import { VANDREL_INSTALLER_URL } from '@/utils/config'
import { ROUTES } from '@/utils/routes'
import { REQUIREMENTS } from './content'
import styles from './Hero.module.css'
import preview from './pictures/overlay-preview.webp'

/**
 * Chooses the way to fetch the installer at the moment of the click. Inside the desktop app the
 * bridge is asked to download the file; elsewhere the address is handed to openLinkOutside. The
 * bridge is used only after isDesktopApp has confirmed that environment, so keep the check in
 * front of any new bridge call.
 */
function download() {
  // Both branches use the same configured address, so a change to VANDREL_INSTALLER_URL covers the
  // desktop app and the browser together.
  if (isDesktopApp()) desktopBridge.downloadFile(VANDREL_INSTALLER_URL)
  else void openLinkOutside(VANDREL_INSTALLER_URL)
}

/**
 * Holds the page's h1, with the requirements title as an h2 below it, so a page that includes this
 * card should not add another main heading. Each requirement key is looked up twice: 'os' reads
 * tools.overlay.requirements.os for the term and tools.overlay.requirementValues.os for its value,
 * and a new key needs both texts.
 */
export function Hero() {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // Controls only the connect button, which opens the profile settings at the #overlay hash. The
  // download stays available whether or not the feature is on.
  const canConnect = useFeatureEnabled(Feature.MUMBLE)

  return (
    <Card className={styles.hero}>
      <div className={styles.information}>
        <div className={styles.line}>
          <IconTile icon={<IconVandrel />} />
          <Typography tag="h1" type="3xl-strong">
            {t('tools.overlay.name')}
          </Typography>
          <Status pill variant="outline" color="info" live={false} startIcon={<IconWindows />}>
            {t('tools.overlay.platform')}
          </Status>
        </div>
        <Typography tag="p" type="l-midi" color="accent">
          {t('tools.overlay.tagline')}
        </Typography>
        <Typography tag="p" type="m-body" color="secondary">
          {t('tools.overlay.description')}
        </Typography>
        <div className={styles.line}>
          <Button size="s" startIcon={<IconDownload />} onClick={download}>
            {t('tools.overlay.download_short')}
          </Button>
          {canConnect && (
            <Button
              size="s"
              variant="secondary"
              className={styles.connect}
              onClick={() => void navigate(`${ROUTES.PROFILE_SETTINGS}#overlay`)}
            >
              {t('tools.overlay.connect_cta')}
            </Button>
          )}
        </div>
        <div className={styles.requirements}>
          <Typography uppercase tag="h2" type="xs-strong" color="tertiary">
            {t('tools.overlay.requirements.title')}
          </Typography>
          <dl>
            {REQUIREMENTS.map(({ key, icon }) => (
              <div key={key} className={styles.requirement}>
                <dt>
                  <IconWrapper icon={icon} aria-hidden />
                  {t(`tools.overlay.requirements.${key}`)}
                </dt>
                <dd>{t(`tools.overlay.requirementValues.${key}`)}</dd>
              </div>
            ))}
          </dl>
        </div>
      </div>
      <img src={preview} alt={t('tools.overlay.name')} className={styles.picture} />
    </Card>
  )
}
