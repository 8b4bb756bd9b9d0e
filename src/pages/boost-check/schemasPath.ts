import { ROUTES } from '@/utils/routes'

/** The schemas page of one party, or without one the page of the user's own schemas. */
export const schemasPath = (partyId: number | null | undefined) =>
  partyId ? `${ROUTES.BOOST_CHECK_SCHEMAS}?partyId=${partyId}` : ROUTES.BOOST_CHECK_SCHEMAS
