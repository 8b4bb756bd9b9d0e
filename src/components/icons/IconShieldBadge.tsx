/*
 * Fills a studded shield with a cross on it, built from three layers: a border with ten round
 * holes, a smaller shield inside it, and ten studs that sit in the holes.
 */
import { createIcon } from './createIcon'

/**
 * Each stud shares its centre with a hole: 1.23 inside 1.7 leaves a 0.47-unit ring open around it,
 * so the two must move together. The holes are traced against the border's direction and have to
 * stay within it, as outside it they would be painted. The cross is three cut-outs separated by
 * solid strips 1 unit wide.
 */
export const IconShieldBadge = createIcon(
  'IconShieldBadge',
  '0 0 64 64',
  <>
    <path
      fill="currentColor"
      d="M32 2 58 10v20c0 15-11 26-26 32C17 56 6 45 6 30V10zM32 8.3 12 14.4V30c0 11.5 8 20.3 20 25.5C44 50.3 52 41.5 52 30V14.4zM30.3 5.2a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0zM30.3 58.7a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0zM7.3 13a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0zM53.3 13a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0zM7.3 26a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0zM53.3 26a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0zM8.9 39a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0zM51.7 39a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0zM16.9 50.6a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0zM43.7 50.6a1.7 1.7 0 1 0 3.4 0a1.7 1.7 0 1 0-3.4 0z"
    />
    <path
      fill="currentColor"
      d="M32 11.4 49 16.6V30c0 9.7-6.6 17.3-17 22.2C21.6 47.3 15 39.7 15 30V16.6zM29 17v29h6V17zM19 24v6h9v-6zm17 0v6h9v-6z"
    />
    <circle fill="currentColor" cx={32} cy={5.2} r={1.23} />
    <circle fill="currentColor" cx={32} cy={58.7} r={1.23} />
    <circle fill="currentColor" cx={9} cy={13} r={1.23} />
    <circle fill="currentColor" cx={55} cy={13} r={1.23} />
    <circle fill="currentColor" cx={9} cy={26} r={1.23} />
    <circle fill="currentColor" cx={55} cy={26} r={1.23} />
    <circle fill="currentColor" cx={10.6} cy={39} r={1.23} />
    <circle fill="currentColor" cx={53.4} cy={39} r={1.23} />
    <circle fill="currentColor" cx={18.6} cy={50.6} r={1.23} />
    <circle fill="currentColor" cx={45.4} cy={50.6} r={1.23} />
  </>,
)
