/*
 * Puts a button on the page that opens a modal listing the class bonuses that pay something. The
 * map of bonuses is flattened by listClassBonuses and lines that pay nothing are dropped; what
 * remains decides both whether the button exists and which tiles the modal shows. Opening and
 * closing is local state, so nothing is saved from here.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { ClassBonusMap, DropType } from '@/api/records/dropSplit'
import { Button } from '@/components/Button/Button'
import { IconSparklesOutline } from '@/components/icons/IconSparklesOutline'
import { Modal } from '@/components/Modal/Modal'
import { Picture } from '@/components/Picture/Picture'
import { Typography } from '@/components/Typography/Typography'
import { useCurrency } from '@/hooks/useCurrency'
import { formatNumber } from '@/utils/numbers'
import { listClassBonuses } from '../method'
import styles from './classBonuses.module.css'
import { ClassLabel } from './ClassLabel'

/**
 * dropType only picks the currency icon and name beside the amounts. It doesn't filter the
 * bonuses.
 */
export function ClassBonusButton({ classBonuses, dropType }: { classBonuses: ClassBonusMap; dropType: DropType }) {
  const { t } = useTranslation()
  const { currencyIcon, currencyName } = useCurrency()
  const [isOpen, setOpen] = useState(false)
  // A bonus kept with an amount of 0 stays out: of the amounts 0 and 500, only the second gets a
  // tile.
  const paid = listClassBonuses(classBonuses).filter(({ amount }) => amount > 0)
  // This return has to stay below the hooks, since React needs the same hook calls on every
  // render. With nothing to list the button goes too, so the modal can't open empty.
  if (paid.length === 0) return null

  return (
    <>
      <Button variant="shimmer" size="m" onClick={() => setOpen(true)}>
        {t('drop_splitting.class_bonus_banner.button')}
      </Button>
      <Modal
        open={isOpen}
        onClose={() => setOpen(false)}
        size="m"
        icon={<IconSparklesOutline />}
        title={t('drop_splitting.class_bonus_banner.title')}
      >
        <Typography type="s-body" color="secondary" tag="p">
          {t('drop_splitting.class_bonus_banner.hint')}
        </Typography>
        <ul className={styles.paid}>
          {paid.map(({ characterClass, threshold, amount }) => (
            <li key={characterClass} className={styles.tile}>
              <ClassLabel
                characterClass={characterClass}
                note={t('drop_splitting.class_bonus_banner.threshold_at', { threshold })}
              />
              <Picture src={currencyIcon(dropType)} alt={currencyName(dropType)} width={20} height={20} />
              <Typography type="m-strong" color="warning" noWrap>
                {formatNumber(amount)}
              </Typography>
            </li>
          ))}
        </ul>
      </Modal>
    </>
  )
}
