/*
 * Draws the KM window from what the address says: the route names the division, view=cl picks the
 * CL view while other values give the PL one, and party=1 adds the party skills in edit mode.
 * Until the division has loaded, the page shows a loading state, or a notice once the server has
 * answered 404.
 */
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useParams, useSearchParams } from 'react-router'
import { serverErrorStatus } from '@/api/errors'
import { divisionQuery } from '@/api/queries/division'
import { EmptyState } from '@/components/EmptyState/EmptyState'
import { LoadingState } from '@/components/LoadingState/LoadingState'
import { KmViewKind } from '../km/kmViews'
import { KMWindow } from '../km/KMWindow'
import styles from '../overlay/overlay.module.css'
import { useHiddenFrame } from '../overlay/useHiddenFrame'
import { useActiveClanSkills } from '../queries'
import { PartySkillsSection } from '../sections/PartySkillsSection'
import { SectionHeading } from '../sections/SectionHeading'

/** The KM window as a page of its own, for the browser's compact window. */
export function KMWindowRoute() {
  const { t } = useTranslation()
  const { divisionId = '' } = useParams()
  const [search] = useSearchParams()
  // An empty id keeps the query off, so a route without a division sends no request.
  const { data: division, error } = useQuery({ ...divisionQuery(divisionId), enabled: divisionId !== '' })
  const skills = useActiveClanSkills()
  useHiddenFrame()

  // Each poll of a missing division forgets the last one's error, which must not bring the spinner back.
  const [isMissing, setMissing] = useState(false)
  // A loaded division clears the mark at once. Without one, a 404 sets it, and the next poll,
  // whose error is empty again, finds isMissing still true and keeps it.
  const isKnownMissing = !division && (isMissing || serverErrorStatus(error) === 404)
  // State may be set during render here because it happens only on a difference: the next pass
  // works out the same value and stops. Setting it without the comparison would loop.
  if (isMissing !== isKnownMissing) setMissing(isKnownMissing)

  if (!division) {
    return (
      <div className={styles.window}>
        {isMissing ? (
          <EmptyState title={t('division.not_found')} />
        ) : (
          <LoadingState title={t('common.states.loading')} className={styles.notice} />
        )}
      </div>
    )
  }

  return (
    <KMWindow
      viewType={search.get('view') === 'cl' ? KmViewKind.CL_WINDOW : KmViewKind.PL_WINDOW}
      division={division}
      skills={skills}
    >
      {search.get('party') === '1' && (
        <>
          <SectionHeading>{t('my_party.skills.title')}</SectionHeading>
          <PartySkillsSection editMode />
        </>
      )}
    </KMWindow>
  )
}
