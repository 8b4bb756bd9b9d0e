/*
 * Assembles the overlay's page from static content lists: the hero card first, then panels for
 * features, installation, controls, changelog and screenshots. The lists supply keys, icons and
 * tones, and the wording is looked up by key through translations, so adding an entry usually
 * means touching both. The page holds no state of its own; picture viewing is left to Gallery,
 * which is browsable for the installation guide but not for the screenshots.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Card } from '@/components/Card/Card'
import { IconTile } from '@/components/IconTile/IconTile'
import { Page } from '@/components/Page/Page'
import { type Tone, toneClass } from '@/components/styles/tone'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { NumberedSteps } from '../NumberedSteps'
import { CONTROLS, FEATURES, GUIDE_PICTURES, RELEASES, SCREENSHOTS, STEPS } from './content'
import { Gallery } from './Gallery'
import { Hero } from './Hero'
import styles from './Vandrel.module.css'

/**
 * Extends the shared tones with two colours that exist only in this page's stylesheet.
 */
type PageTone = Tone | 'purple' | 'pink'

/**
 * Resolves a tone to a class name. The two page colours index the CSS module directly, so its
 * classes must be called purple and pink, while the others go through toneClass. A further local
 * colour has to be added to PageTone, to this condition and to the stylesheet; the condition also
 * narrows the type so that toneClass receives only a shared Tone.
 */
const toned = (tone: PageTone) => (tone === 'purple' || tone === 'pink' ? styles[tone] : toneClass(tone))

/**
 * Two lookups here depend on the shape of the data. A control without a combination shows the
 * translated tools.overlay.controls.person.key, whichever control it is, so another such entry
 * would show the same text. Release notes are read with returnObjects and must be a list in each
 * language, because a plain string has no map; the items serve as React keys and so must differ
 * within a release.
 */
export function Vandrel() {
  const { t } = useTranslation()

  return (
    <Page className={styles.page}>
      <Hero />
      <Panel tone="accent" title={t('tools.overlay.sections.features')}>
        <ul className={styles.features}>
          {FEATURES.map(({ key, icon, tone }) => (
            <li key={key} className={cx(styles.feature, toned(tone))}>
              <IconTile icon={icon} />
              <Described
                title={t(`tools.overlay.features.${key}.title`)}
                text={t(`tools.overlay.features.${key}.text`)}
              />
            </li>
          ))}
        </ul>
      </Panel>
      <div className={styles.columns}>
        <Panel tone="success" title={t('tools.overlay.sections.installation')}>
          <NumberedSteps steps={STEPS.map((step) => t(`tools.overlay.steps.${step}`))} />
          <Gallery browsable pictures={GUIDE_PICTURES} />
        </Panel>
        <div className={styles.stack}>
          <Panel tone="purple" title={t('tools.overlay.sections.controls')}>
            {CONTROLS.map(({ key, combination, tone }) => (
              <div key={key} className={cx(styles.control, toned(tone))}>
                <kbd className={styles.chip}>{combination ?? t('tools.overlay.controls.person.key')}</kbd>
                <Described
                  title={t(`tools.overlay.controls.${key}.label`)}
                  text={t(`tools.overlay.controls.${key}.desc`)}
                />
              </div>
            ))}
          </Panel>
          <Panel tone="pink" title={t('tools.overlay.sections.changelog')}>
            {RELEASES.map(({ version, date, key }) => (
              <div key={key}>
                <span className={styles.chip}>v{version}</span>
                <time className={styles.date}>{date}</time>
                <ul className={styles.changes}>
                  {t(`tools.overlay.releases.${key}`, { returnObjects: true }).map((item) => (
                    <li key={item}>{item}</li>
                  ))}
                </ul>
              </div>
            ))}
          </Panel>
        </div>
      </div>
      <Panel tone="info" title={t('tools.overlay.sections.screenshots')}>
        <Gallery pictures={SCREENSHOTS} />
      </Panel>
    </Page>
  )
}

/**
 * Puts the tone class on the card itself, around both heading and children, so styles inside can
 * build on it. Entries with a tone of their own set another class on an inner element.
 */
function Panel({ tone, title, children }: { tone: PageTone; title: string; children: ReactNode }) {
  return (
    <Card className={cx(styles.stack, styles.panel, toned(tone))}>
      <Typography tag="h2" type="xl-strong" className={styles.heading}>
        {title}
      </Typography>
      {children}
    </Card>
  )
}

/**
 * Uses an h3 because it appears inside a Panel, whose title is an h2; placing it elsewhere would
 * break the heading order.
 */
function Described({ title, text }: { title: string; text: string }) {
  return (
    <div>
      <Typography tag="h3" type="m-strong">
        {title}
      </Typography>
      <Typography tag="p" type="s-body" color="secondary">
        {text}
      </Typography>
    </div>
  )
}
