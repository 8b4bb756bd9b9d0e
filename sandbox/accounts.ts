/**
 * Holds the sandbox's sign-in data: a password, a fixed second-factor code and the logins with the
 * role each plays. The `Login` type and the printed list both derive from the `ACCOUNTS` table, so
 * a new entry there reaches both.
 */
export const PASSWORD = process.env.SANDBOX_PASSWORD || 'sandbox123'

/** The sandbox has no authenticator to agree with, so this one code is always right. */
export const TWO_FACTOR_CODE = '123456'

export const ACCOUNTS = {
  leader: 'clan leader, in a party',
  coleader: 'clan co-leader, in no party',
  partyleader: 'party leader',
  subleader: 'party sub-leader',
  member: 'member',
  otherleader: 'leader of a second clan that has features switched off',
  sysadmin: 'system administrator',
  twofactor: `member with two-factor sign-in (code ${TWO_FACTOR_CODE})`,
  temporary: 'member who must change a temporary password',
  pending: 'member awaiting approval',
  deactivated: 'deactivated member',
}

export type Login = keyof typeof ACCOUNTS

export function describeAccounts(): string {
  // A password from the environment is only named, so it stays out of the printed text.
  const password = process.env.SANDBOX_PASSWORD ? 'the value of SANDBOX_PASSWORD' : PASSWORD
  const rows = Object.entries(ACCOUNTS).map(([login, who]) => `  ${login.padEnd(12)} ${who}`)
  return [`Accounts (password: ${password})`, ...rows].join('\n')
}
