/*
 * Shows one division with a section for each skill that is active in events, and lets leaders
 * manage their party's skills or switch to a KM window. The view state decides which of the two is
 * rendered: in full screen the normal page, in any other view the KM window alone. Entering sets
 * the view together with the choice of the party variant, and both feed the hook that looks after
 * the window. Leaving the KM window, or losing the division, puts the view back to full screen.
 */
import { useQuery } from '@tanstack/react-query'
import { type ComponentProps, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { divisionQuery } from '@/api/queries/division'
import { clanSkillsQuery } from '@/api/queries/skills'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { IconLayers } from '@/components/icons/IconLayers'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { Page } from '@/components/Page/Page'
import { PageHeader } from '@/components/Page/PageHeader'
import { TextButton } from '@/components/TextButton/TextButton'
import { useCurrentUser } from '@/hooks/useCurrentUser'
import { KmViewKind } from '@/pages/skills/km/kmViews'
import { KMWindow } from '@/pages/skills/km/KMWindow'
import { useHiddenFrame } from '@/pages/skills/overlay/useHiddenFrame'
import { selectActiveInEvents } from '@/pages/skills/queries'
import { isClanLeadership, isPartyLeadership } from '@/store/roles'
import { buildPath, ROUTES } from '@/utils/routes'
import { KmEntry } from '../clan-skills/KmEntry'
import { ManageSkillsModal } from '../clan-skills/ManageSkillsModal'
import { SkillSection } from '../clan-skills/SkillSection'
import { useClanSkillShortcuts } from '../clan-skills/useClanSkillShortcuts'
import { useDivisionWindow } from '../clan-skills/useDivisionWindow'
import { divisionNumber } from '../divisionTiers'
import styles from './Division.module.css'

export function Division() {
  const { t } = useTranslation()
  const { eventId = '', divisionId = '' } = useParams()
  const hasParty = Boolean(useCurrentUser().user?.party)
  const isCommand = isClanLeadership()
  // Clan leadership manages skills here only when the user also belongs to a party. Without one
  // they still get the KM entry, but neither the manage button nor its modal.
  const managesOwnParty = isPartyLeadership() || (isCommand && hasParty)
  const [view, setView] = useState<KmViewKind>(KmViewKind.FULL_SCREEN)
  const [withPartyWindow, setWithPartyWindow] = useState(false)
  const [isManaging, setManaging] = useState(false)

  // `isFetched`, because a poll of a missing division counts as loading each time.
  const { data: division, isFetched } = useQuery(divisionQuery(divisionId))
  const { data: skills = [], isFetched: areSkillsFetched } = useQuery({
    ...clanSkillsQuery(),
    select: selectActiveInEvents,
  })
  // Both hooks stand above the early returns because React needs the same hooks in the same order
  // on each render. The first therefore also runs while the division is still undefined.
  useClanSkillShortcuts(division)
  useDivisionWindow(view, withPartyWindow)

  if (division && view !== KmViewKind.FULL_SCREEN) {
    return (
      <FramelessKMWindow
        viewType={view}
        division={division}
        skills={skills}
        onViewChange={() => setView(KmViewKind.FULL_SCREEN)}
      />
    )
  }
  // Deleted behind its KM window, which on the desktop had shrunk the main window.
  if (!division && view !== KmViewKind.FULL_SCREEN) setView(KmViewKind.FULL_SCREEN)
  // Waiting for both queries keeps the empty default of skills from showing up as "no skills"
  // during loading. A failed fetch counts as fetched too, so a division that could not be read
  // ends in the not-found state below.
  if (!isFetched || !areSkillsFetched) return <LoadingState page title={t('common.states.loading')} />
  if (!division) return <EmptyState title={t('division.not_found')} />

  // The title of the event type wins over the event's own. With || an empty title is passed over
  // as well as a missing one.
  const eventName = division.clanEvent?.type?.title || division.clanEvent?.title || ''
  const partyCount = division.parties?.length ?? 0
  const title = `${t('division.title')} ${divisionNumber(division.division)}`
  // Clan leadership gets the CL window even when they also lead a party; for them the party only
  // adds the variant offered by KmEntry.
  const kmView = isCommand ? KmViewKind.CL_WINDOW : KmViewKind.PL_WINDOW

  // React batches the two updates, so useDivisionWindow sees the new view and the party choice in
  // the same render.
  function enterKmView(withParty: boolean) {
    setWithPartyWindow(withParty)
    setView(kmView)
  }

  return (
    <Page>
      <PageHeader
        className={styles.header}
        breadcrumbs={[
          { label: t('events.title'), href: ROUTES.EVENTS },
          { label: eventName, href: buildPath(ROUTES.EVENT_DETAIL, { id: eventId }) },
          { label: title },
        ]}
        startSlot={
          <span className={styles.emblem} aria-hidden>
            <IconLayers />
          </span>
        }
        title={title}
        subtitle={`${partyCount} ${t('division.parties_count', { count: partyCount })} · ${eventName}`}
        actions={
          (managesOwnParty || isCommand) && (
            <>
              {managesOwnParty && (
                <TextButton size="s" startIcon={<IconWizardHat />} onClick={() => setManaging(true)}>
                  {t('division.manage_skills')}
                </TextButton>
              )}
              <KmEntry divisionId={division.id} view={kmView} hasPartyVariant={managesOwnParty} onEnter={enterKmView} />
            </>
          )
        }
      />

      {skills.length === 0 ? (
        <EmptyState title={t('division.no_skills')} />
      ) : (
        <div className={styles.grid}>
          {skills.map((skill) => (
            <SkillSection key={skill.id} skill={skill} division={division} />
          ))}
        </div>
      )}

      {managesOwnParty && (
        <ManageSkillsModal
          open={isManaging}
          onClose={() => setManaging(false)}
          divisionId={division.id}
          skills={skills}
        />
      )}
    </Page>
  )
}

/**
 * A component of its own, because a hook cannot be called conditionally inside Division. This way
 * useHiddenFrame is active just as long as the KM window is mounted.
 */
function FramelessKMWindow(props: ComponentProps<typeof KMWindow>) {
  useHiddenFrame()
  return <KMWindow {...props} />
}
