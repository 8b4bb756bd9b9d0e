/*
 * Offers a button whose popover explains how the split is worked out, as a list of cards. The
 * explanation goes whole into Method, which builds an explainer from the preview and settings and
 * lays out the reference parties per metric, then the coefficient of each party type, then the
 * steps from methodSteps. Step is the frame these cards share, and Yardstick draws one metric's
 * reference line.
 */
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type { SplitExplanation, SplitReference } from '@/api/records/dropSplit'
import { ClassAvatar } from '@/components/Avatar/ClassAvatar'
import { Button } from '@/components/Button/Button'
import { IconInformationCircle } from '@/components/icons/IconInformationCircle'
import { IconWrapper } from '@/components/icons/IconWrapper'
import { Popover } from '@/components/Popover/Popover'
import { Status } from '@/components/Status/Status'
import { Typography } from '@/components/Typography/Typography'
import { PARTY_ROLE_COLORS } from '@/pages/parties/partyRoleIcon'
import { formatCompact } from '@/utils/numbers'
import { firstLetters } from '@/utils/text'
import { formatTimes, METRIC_LABELS } from '../method'
import { Note } from '../shared/Note'
import { makeSplitExplainer, metricsAgainstClan, type SplitExplainer } from './explainer'
import styles from './explanation.module.css'
import { renderFormulaBlock } from './FormulaBlock'
import { methodSteps } from './methodSteps'
import { TypeLabel } from './TypeLabel'

/**
 * Renders a list item, so it has to stand inside the ordered list in Method.
 */
function Step({ title, text, children }: { title: string; text?: string; children: ReactNode }) {
  return (
    <li className={styles.card}>
      <Typography type="s-strong" tag="h3" className={styles.stepTitle}>
        {title}
      </Typography>
      {text && (
        <Typography type="xs-body" color="secondary" tag="p">
          {text}
        </Typography>
      )}
      {children}
    </li>
  )
}

/**
 * Takes a reference's own fields as props, so Method can spread one in. Each party's icon is
 * reached in two lookups, from the party id to the party and from its type id to the type. If
 * either finds nothing, the avatar goes without an icon and has the first letters of the title.
 * The line ends with the strength that counts as 1,0.
 */
function Yardstick({ metric, strength, topParties, explainer }: SplitReference & { explainer: SplitExplainer }) {
  return (
    <div className={styles.line}>
      <Status pill live={false} color={PARTY_ROLE_COLORS[metric]}>
        {METRIC_LABELS[metric]}
      </Status>
      {topParties.map(({ partyId, title, damage }) => (
        <span key={partyId} className={styles.tile}>
          <ClassAvatar
            icon={explainer.typeOf(explainer.partyOf(partyId)?.partyTypeId)?.icon}
            text={firstLetters(title)}
            size="xxs"
          />
          <Typography type="xs-midi" truncate>
            {title}
          </Typography>
          {formatCompact(damage)}
        </span>
      ))}
      <span className={styles.result}>= {formatCompact(strength)} = 1,0</span>
    </div>
  )
}

function Method({ preview, settings }: SplitExplanation) {
  const { t } = useTranslation()
  const explainer = makeSplitExplainer(preview, settings, t)
  const metrics = metricsAgainstClan(preview)
  // A reference needs a strength above zero, as a line ending in "= 0 = 1,0" would explain
  // nothing, and its metric has to be in the set from metricsAgainstClan. If none passes, the
  // whole reference step is left out.
  const yardsticks = preview.references.filter(({ metric, strength }) => strength > 0 && metrics.has(metric))

  // methodSteps supplies data and no markup. Its formulas go straight through renderFormulaBlock,
  // which takes map's index as its second argument and uses it as the key. Step titles and notes
  // are keys themselves, so titles have to differ between steps, and notes within one step.
  return (
    <div className={styles.content}>
      <Typography type="xs-body" color="secondary" tag="p" className={styles.identity}>
        <IconWrapper icon={<IconInformationCircle />} aria-hidden />
        {t('drop_split_beta.how_party_hint')}
      </Typography>
      <ol className={styles.steps}>
        {yardsticks.length > 0 && (
          <Step title={t('drop_split_beta.how_step_reference')} text={t('drop_split_beta.how_step_reference_text')}>
            {yardsticks.map((yardstick) => (
              <Yardstick key={yardstick.metric} {...yardstick} explainer={explainer} />
            ))}
          </Step>
        )}
        <Step title={t('drop_split_beta.how_step_types')} text={t('drop_split_beta.how_step_types_text')}>
          {preview.types.map((type) => (
            <div key={type.partyTypeId} className={styles.typeRow}>
              <TypeLabel type={type} />
              <Typography type="xs-body" color="secondary" className={styles.how}>
                {explainer.howOfType(type)}
              </Typography>
              <span className={styles.result}>{formatTimes(type.coefficient)}</span>
            </div>
          ))}
        </Step>
        {methodSteps({ preview, settings }, t).map(({ title, formulas, notes }) => (
          <Step key={title} title={title}>
            {formulas.map(renderFormulaBlock)}
            {notes.map((note) => (
              <Note key={note}>{note}</Note>
            ))}
          </Step>
        ))}
      </ol>
    </div>
  )
}

/** The method step by step, with the period's own yardsticks. Without any damage there is nothing to explain. */
export function HowCounted(explanation: SplitExplanation) {
  // Has to run before the early return, to keep the hook calls the same on every render.
  const { t } = useTranslation()
  // One part with strength in any type is enough: strengths of 0 and 0 hide the button, 0 and 12
  // show it. A preview without types hides it as well.
  if (!explanation.preview.types.some(({ parts }) => parts.some(({ strength }) => strength > 0))) return null

  const title = t('drop_split_beta.how_title')
  // Creating the Method element doesn't run it yet. The explainer and the steps are built only
  // when the popover renders its content.
  return (
    <Popover title={title} placement="bottom-start" className={styles.popover} content={<Method {...explanation} />}>
      <Button variant="secondary" size="m" startIcon={<IconInformationCircle />}>
        {title}
      </Button>
    </Popover>
  )
}
