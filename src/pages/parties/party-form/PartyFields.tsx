/*
 * Fields of the party form that need more than a plain input: the short name, party type, leader
 * and discharge group. They read and write the shared form state by field name, so they must be
 * rendered inside a form that provides it. The type, leader and colour fields each run their own
 * lookup, and the type field can also send the user off to the party builder. Validation and
 * saving happen elsewhere, in the form's schema and submit handler.
 */
import { UserRole } from '@tarnwick/common'
import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { partyTypesQuery } from '@/api/queries/partyTypes'
import type { PartyLeaderCandidate, PartyType } from '@/api/records/party'
import { usersApi } from '@/api/users'
import { ColorPicker } from '@/components/ColorPicker/ColorPicker'
import { BoundNumberField } from '@/components/form/BoundNumberField'
import { BoundSelectField } from '@/components/form/BoundSelectField'
import { BoundTextField } from '@/components/form/BoundTextField'
import { FieldRow } from '@/components/form/FieldRow'
import { useFormState } from '@/components/form/useFormState'
import { IconAbr } from '@/components/icons/IconAbr'
import { IconWarning } from '@/components/icons/IconWarning'
import { IconWizardHat } from '@/components/icons/IconWizardHat'
import { roleIcon } from '@/components/icons/roleIcon'
import { Link } from '@/components/Link/Link'
import { Typography } from '@/components/Typography/Typography'
import { useDischargeGroupColors } from '@/hooks/useDischargeGroupColors'
import { dischargeGroupColor } from '@/utils/dischargeGroupColor'
import { memberToOption, partyToOption } from '@/utils/options'
import { ROUTES } from '@/utils/routes'
import styles from './PartyFields.module.css'
import { DISCHARGE_GROUP_BOUNDS, type PartyFormValues } from './partyFormValues'

// The fields exist only while the form is open, and so do their lookups.

const partyTypeOption = (type: PartyType) => partyToOption(type)

/**
 * Uses the candidate's own avatar when there is one. The || also lets an empty string fall back to
 * the image that memberToOption chose.
 */
function partyLeaderOption(user: PartyLeaderCandidate) {
  const option = memberToOption(user)
  return { ...option, avatar: { ...option.avatar, src: user.avatar || option.avatar.src } }
}

/**
 * The placeholder follows the title as it is typed, trimmed. It is only a hint: leaving the field
 * blank does not copy the title into shortName.
 */
export function ShortNameField() {
  const { t } = useTranslation()
  const { values } = useFormState<PartyFormValues>()
  return (
    <BoundTextField<PartyFormValues>
      name="shortName"
      label={t('parties.fields.short_name')}
      placeholder={values.title.trim() || t('parties.placeholders.short_name')}
      startIcon={<IconAbr />}
    />
  )
}

/**
 * onLeave must close the surrounding form, since the link in the note leads to another page.
 */
export function PartyTypeField({ onLeave }: { onLeave: () => void }) {
  const { t } = useTranslation()
  const navigate = useNavigate()
  // Asks for active types only. The filter is the string 'true' because it travels as a query
  // parameter.
  const types = useQuery(partyTypesQuery(['party-types-for-form'], { isActive: 'true' })).data?.data
  // While the lookup is still loading, types is undefined and this is false, so the note and the
  // disabled state appear only after an empty list has really arrived.
  const hasNoTypes = types?.length === 0

  // Runs the caller's leave handler before navigating, so the form is told to close while this
  // field is still mounted. The void marks the promise that navigate may return as deliberately
  // not awaited.
  function openBuilder() {
    onLeave()
    void navigate(ROUTES.PARTY_SETUP)
  }

  return (
    <>
      <BoundSelectField<PartyFormValues>
        name="partyTypeId"
        label={t('parties.fields.type')}
        placeholder={t('parties.placeholders.type')}
        startIcon={<IconWizardHat />}
        avatarShape="square"
        options={types?.map(partyTypeOption) ?? []}
        disabled={hasNoTypes}
      />
      {hasNoTypes && (
        <div role="note" className={styles.note}>
          <IconWarning size={16} className={styles.noteIcon} aria-hidden />
          <div>
            <Typography tag="p" type="s-body" color="secondary">
              {t('parties.modal.no_types_text')}
            </Typography>
            <Link size="s" href={ROUTES.PARTY_SETUP} onClick={openBuilder}>
              {t('parties.modal.open_party_builder')}
            </Link>
          </div>
        </div>
      )}
    </>
  )
}

/**
 * partyId is absent when a party is being created, and the request then carries no partyId. It is
 * part of the query key, so candidates fetched for one party are not reused for another.
 */
export function PartyLeaderField({ partyId }: { partyId?: number }) {
  const { t } = useTranslation()
  const leaders = useQuery({
    queryKey: ['users-for-party-leader', partyId],
    // Loads one page of up to 100 candidates with an empty search. Typing in the select does not
    // change this request, as neither the key nor the query depends on it.
    queryFn: () =>
      usersApi.getPartyLeaders({ query: { page: '1', limit: '100', search: '', partyId: partyId?.toString() } }),
  })
  return (
    <BoundSelectField<PartyFormValues>
      name="partyLeaderId"
      label={t('parties.fields.leader')}
      placeholder={t('parties.placeholders.leader')}
      startIcon={roleIcon(UserRole.PL)}
      searchable
      options={leaders.data?.data.map(partyLeaderOption) ?? []}
    />
  )
}

/**
 * Pairs the group number with a colour picker that appears once a group is entered. The picked
 * colour goes into its own form value and is not stored until the form is submitted.
 */
export function DischargeGroupField() {
  const { t } = useTranslation()
  const { values, setFieldValue } = useFormState<PartyFormValues>()
  const colors = useDischargeGroupColors().data
  // Undefined and 0 both count as no group. The ternary below returns null because a bare && would
  // render a literal 0.
  const group = values.dischargeGroup
  return (
    <FieldRow>
      <BoundNumberField<PartyFormValues>
        name="dischargeGroup"
        label={t('parties.discharge_group.label')}
        placeholder={t('parties.discharge_group.none')}
        {...DISCHARGE_GROUP_BOUNDS}
      />
      {group ? (
        <ColorPicker
          label={t('parties.discharge_group.color')}
          popoverAlign="end"
          showValue
          value={values.dischargeGroupColor || dischargeGroupColor(colors, group)}
          onChange={(color) => setFieldValue('dischargeGroupColor', color)}
        />
      ) : null}
    </FieldRow>
  )
}
