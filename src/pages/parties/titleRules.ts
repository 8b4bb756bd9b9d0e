import { maxLength, minLength, required, trimmed } from '@/components/form/rules'

/** What the title of a party, a party type and a setup must keep to. */
export const TITLE_RULES = [trimmed(required()), minLength(2), maxLength(50)]
