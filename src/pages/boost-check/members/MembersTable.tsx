/*
 * Shows a party's members as rows and the checklist's attributes as columns. The columns come from
 * the check's header and the scope, while each cell looks its value up in the row by attribute id,
 * so the order of attributes within a row doesn't matter. Rows are put in order before rendering,
 * and the styling of the last main row depends on that order. Clicks and menu choices leave
 * through the handlers in the props.
 */
import type { TFunction } from 'i18next'
import { useMemo, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import type {
  BoostCheckColumn,
  BoostCheckMember,
  BoostCheckMemberRow,
  BoostCheckScope,
  PartyBoostCheck,
} from '@/api/records/boostCheck'
import { Avatar } from '@/components/Avatar/Avatar'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconBoost } from '@/components/icons/IconBoost'
import { IconStar } from '@/components/icons/IconStar'
import { Progress } from '@/components/Progress/Progress'
import { Status } from '@/components/Status/Status'
import { Table } from '@/components/Table/Table'
import type { TableColumn } from '@/components/Table/types'
import { useLanguage } from '@/hooks/useLanguage'
import { useStableHandlers } from '@/hooks/useStableHandlers'
import { MemberCell, type MemberMenuActions } from './MemberCell'
import styles from './MembersTable.module.css'
import { attainment, attributeValueOf, mainsFirst, scopePointsOf, scopeScoreOf } from './scores'

type Column = TableColumn<BoostCheckMemberRow>

/**
 * A click on an attribute's cell passes that attribute's id; a click on the row passes the member
 * alone.
 */
interface RowActions extends MemberMenuActions {
  onOpen: (member: BoostCheckMember, attributeId?: number) => void
}

interface MembersTableProps extends RowActions {
  check: PartyBoostCheck | undefined
  scope: BoostCheckScope
  isLoading: boolean
}

/**
 * Splits `onOpen` from the rest because the cells use it directly, while the remaining handlers go
 * to the member's menu. With no header there are just the three fixed columns. The header's
 * sections are flattened, so attributes follow one another in section order.
 */
function buildColumns(
  header: PartyBoostCheck['header'] | undefined,
  scope: BoostCheckScope,
  { onOpen, ...actions }: RowActions,
  t: TFunction,
): Column[] {
  const attributeColumn = (attribute: BoostCheckColumn): Column => ({
    key: `attr-${attribute.id}`,
    width: 80,
    align: 'center',
    mobilePlacement: 'details',
    className: styles.attributeCell,
    // Rendered as a component because it calls a hook, which this function can't do itself: it
    // runs inside `useMemo`.
    renderHeader: () => <AttributeHeader attribute={attribute} />,
    onCellClick: ({ user }) => onOpen(user, attribute.id),
    // The class name is the attainment itself: with a weight of 2, a value of 1.5 gives
    // `styles.partial` and a value of 2 gives `styles.complete`.
    cellClassName: (row) => styles[attainment(attributeValueOf(row, attribute.id), attribute.weight)],
    // A recorded zero shows as 0.00; the dash stands for a value that is null or a cell the row
    // doesn't have.
    render: (row) => attributeValueOf(row, attribute.id)?.toFixed(2) ?? '-',
  })

  return [
    {
      key: 'member',
      header: t('boost_check.columns.member'),
      width: 230,
      align: 'center',
      render: ({ user }) => <MemberCell member={user} actions={actions} />,
    },
    {
      key: 'boostPoints',
      ...iconHeader(<IconStar size={14} aria-hidden />, t('boost_check.columns.points')),
      width: 100,
      align: 'center',
      render: (row) => (
        <Status color="accent" variant="outline" pill live={false}>
          {scopePointsOf(row, scope).toFixed(2)}
        </Status>
      ),
    },
    {
      key: 'boostProgress',
      ...iconHeader(<IconBoost size={14} aria-hidden />, t('boost_check.columns.percentage')),
      width: 120,
      align: 'center',
      render: ({ user }) => <Progress value={scopeScoreOf(user, scope)} showValue className={styles.progress} />,
    },
    ...(header ?? []).flatMap((section) => section.attributes).map(attributeColumn),
  ]
}

export function MembersTable({ check, scope, isLoading, ...handlers }: MembersTableProps) {
  const { t } = useTranslation()
  const rows = mainsFirst(check?.members ?? [])
  // The rest pattern makes `handlers` a new object on each render, so it can't be a dependency of
  // the memo below. The columns stay the same between renders only as long as `actions` keeps its
  // identity.
  const actions = useStableHandlers(handlers)
  const header = check?.header
  const columns = useMemo(() => buildColumns(header, scope, actions, t), [header, scope, actions, t])

  // The `lastMain` class goes to a main row followed by one that isn't main: with mains at indexes
  // 0 and 1 of four rows, row 1 gets it. The final row is left out, so a list made up of mains has
  // no such row.
  return (
    <div data-tour="boost-table">
      <Table
        className={styles.table}
        aria-label={t('boost_check.title')}
        columns={columns}
        data={rows}
        rowKey={({ user }) => user.id}
        onRowClick={({ user }) => actions.onOpen(user)}
        rowClassName={({ user }, index) =>
          user.isMain && index < rows.length - 1 && !rows[index + 1]?.user.isMain && styles.lastMain
        }
        isLoading={isLoading}
        emptyState={<EmptyState title={t('boost_check.no_data')} />}
      />
    </div>
  )
}

/**
 * The text is given twice because `renderHeader` returns an element, while `mobileLabel` needs the
 * plain string.
 */
function iconHeader(icon: ReactNode, text: string): Pick<Column, 'renderHeader' | 'mobileLabel'> {
  return {
    mobileLabel: text,
    renderHeader: () => (
      <span className={styles.iconHeader}>
        {icon}
        {text}
      </span>
    ),
  }
}

function AttributeHeader({ attribute }: { attribute: BoostCheckColumn }) {
  const title = useLanguage().getLocalizedText(attribute.title)
  return (
    <span className={styles.attributeHeader} title={title}>
      <span className={styles.picture}>
        <Avatar src={attribute.url} text={title} size="sm" shape="square" aria-hidden />
        <span className={styles.weight}>{attribute.weight}</span>
      </span>
      <span className={styles.attributeTitle}>{title}</span>
    </span>
  )
}
