/*
 * Renders a navigation bar with a rows-per-page select, a page select and a row of page buttons,
 * as far as the props call for them. It keeps no page or size of its own: the controls report
 * through the callbacks, and the bar moves on when the owner passes new values. `pageItems` picks
 * the buttons and shortens long runs to ellipses, which can be clicked as well.
 */
import { useTranslation } from 'react-i18next'
import { Divider } from '@/components/Divider/Divider'
import { IconChevron } from '@/components/icons/IconChevron'
import { SelectField } from '@/components/SelectField/SelectField'
import { Typography } from '@/components/Typography/Typography'
import { cx } from '@/utils/cx'
import { pageItems } from './pageItems'
import styles from './Pagination.module.css'

export interface PaginationProps {
  /** Counted from 1. */
  currentPage: number
  /**
   * At 0 or 1 the page buttons and the page select are left out.
   */
  totalPages: number
  onChange: (page: number) => void
  /**
   * How many pages show on either side of the current one. At 1, page 4 of 20 gives 1 (2) 3 4 5
   * (12) 20, where brackets mark an ellipsis and the page it jumps to.
   */
  siblingCount?: number
  showSelect?: boolean
  rowsPerPage?: number
  rowsPerPageOptions?: readonly number[]
  /**
   * Works only together with `rowsPerPage`; if either is missing, the size select is left out.
   */
  onRowsPerPageChange?: (rows: number) => void
  className?: string
}

const PAGE_SIZES = [10, 25, 50, 100]

export function Pagination({
  currentPage,
  totalPages,
  onChange,
  siblingCount = 1,
  showSelect = false,
  rowsPerPage,
  rowsPerPageOptions = PAGE_SIZES,
  onRowsPerPageChange,
  className,
}: PaginationProps) {
  const { t } = useTranslation()
  const isPaged = totalPages > 1
  const hasSizeChoice = rowsPerPage !== undefined && onRowsPerPageChange !== undefined
  const hasPageChoice = showSelect && isPaged
  // The size choice keeps the bar alive on a single page: a larger size may be what brought the
  // list down to one, and the user needs the select to go back.
  if (!isPaged && !hasSizeChoice) return null

  return (
    <nav
      aria-label={t('common.pagination.label')}
      className={cx(styles.bar, (hasSizeChoice || showSelect) && styles.spread, className)}
    >
      {(hasSizeChoice || hasPageChoice) && (
        <div className={styles.choices}>
          {hasSizeChoice && (
            <div className={styles.choice}>
              <Typography type="s-body" color="secondary" noWrap>
                {t('common.pagination.rows_per_page')}
              </Typography>
              <NumberChoice
                name={t('common.pagination.rows_per_page')}
                numbers={rowsPerPageOptions}
                value={rowsPerPage}
                onChange={onRowsPerPageChange}
              />
            </div>
          )}
          {hasSizeChoice && hasPageChoice && <Divider orientation="vertical" className={styles.divider} />}
          {hasPageChoice && (
            <div className={styles.choice}>
              <NumberChoice
                name={t('common.pagination.page')}
                numbers={Array.from({ length: totalPages }, (_, index) => index + 1)}
                value={currentPage}
                onChange={onChange}
              />
              <Typography type="s-body" color="secondary" noWrap>
                {t('common.pagination.of_pages', { count: totalPages })}
              </Typography>
            </div>
          )}
        </div>
      )}
      {isPaged && (
        <div className={styles.buttons}>
          <button
            type="button"
            aria-label={t('common.pagination.previous_page')}
            disabled={currentPage <= 1}
            className={styles.button}
            onClick={() => onChange(currentPage - 1)}
          >
            <IconChevron direction="left" size={12} aria-hidden />
          </button>
          {pageItems(currentPage, totalPages, siblingCount).map(({ page, isEllipsis }) => {
            // Dots alone do not say where the button leads, so an ellipsis gets a name with its
            // target page. A page button is named by its number.
            const jumpName = isEllipsis ? t('common.pagination.jump_to_page', { page }) : undefined
            // The key's prefix keeps an ellipsis apart from the button of the page it jumps to.
            // After a click on the ellipsis for 12, page 12 gets a button of its own instead of
            // taking over that element.
            return (
              <button
                key={isEllipsis ? `to-${page}` : page}
                type="button"
                title={jumpName}
                aria-label={jumpName}
                aria-current={!isEllipsis && page === currentPage ? 'page' : undefined}
                className={styles.button}
                onClick={() => onChange(page)}
              >
                <Typography type="s-midi" color="inherit">
                  {isEllipsis ? '...' : page}
                </Typography>
              </button>
            )
          })}
          <button
            type="button"
            aria-label={t('common.pagination.next_page')}
            disabled={currentPage >= totalPages}
            className={styles.button}
            onClick={() => onChange(currentPage + 1)}
          >
            <IconChevron direction="right" size={12} aria-hidden />
          </button>
        </div>
      )}
    </nav>
  )
}

interface NumberChoiceProps {
  name: string
  numbers: readonly number[]
  value: number
  onChange: (value: number) => void
}

/**
 * The select deals in strings, so the numbers are turned into text for it and the choice is turned
 * back before it is reported.
 */
function NumberChoice({ name, numbers, value, onChange }: NumberChoiceProps) {
  return (
    <SelectField
      size="s"
      aria-label={name}
      className={styles.select}
      options={numbers.map((number) => ({ value: String(number), label: String(number) }))}
      value={String(value)}
      onChange={(chosen) => {
        // `Number` makes 0 of an empty string or null, so an empty choice is dropped instead of
        // being reported as page or size 0.
        if (chosen) onChange(Number(chosen))
      }}
    />
  )
}
