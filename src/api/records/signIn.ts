/*
 * Answers to a sign-in and to the two-factor settings.
 */
import type { Session } from '@/store/currentUser'

export interface TwoFactorChallenge {
  twoFactorRequired: true
  /**
   * Goes back with the code in `verifyTwoFactorSignIn`, whose answer is the session itself.
   */
  ticket: string
}

export type SignedInUser = Session

export type SignInAnswer = TwoFactorChallenge | SignedInUser

export interface TwoFactorState {
  enabled: boolean
  recoveryCodesLeft?: number | null
}

export interface TwoFactorSetup {
  secret: string
  otpauthUrl: string
}

export interface IssuedRecoveryCodes {
  recoveryCodes: string[]
}
