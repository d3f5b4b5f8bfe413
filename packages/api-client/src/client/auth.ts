/*
 * Signs riders in by phone, e-mail, test credentials or single sign-on. Phone and e-mail take two
 * calls: one requests a code, the other exchanges it for a `Login`. The methods only return the
 * token and don't put it on the agent, so the caller has to build a client with it.
 */
import { bodyOf } from './bodyOf'
import { defineOperations } from './defineResource'
import { authRoutes, workOsRoutes } from './operatorRoutes'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type { VerificationMethod } from '../vocabulary/user'

/** What a sign-in gives: the rider, and the token for the organisation. */
export type Login = { userId: string; token: string }

export type PhoneLoginRequest = {
  phoneNumber: string
  organizationId: string
  createdInterface: CreatedInterface
  /** Lets the phone read the code out of the message. */
  appHash?: string
  verificationMethod?: VerificationMethod
}

export class AuthResource extends defineOperations(authRoutes) {
  async phoneLoginRequest(body: PhoneLoginRequest): Promise<void> {
    // The answer's body is dropped; a caller learns only that the request succeeded, or gets the
    // rejection.
    await this.agent.post('auth/rider/phone/request', body)
  }

  async phoneLoginVerify(body: {
    phoneNumber: string
    code: string
    organizationId: string
  }): Promise<Login> {
    // Must carry the same phone number and organisation as the request, now with the code the
    // rider received.
    return bodyOf(this.agent.post('auth/rider/phone/verify', body))
  }

  async emailLoginRequest(body: { email: string; organizationId: string }): Promise<void> {
    await this.agent.post('auth/rider/email/request', body)
  }

  async emailLoginVerify(body: {
    email: string
    code: string
    organizationId: string
  }): Promise<Login> {
    return bodyOf(this.agent.post('auth/rider/email/verify', body))
  }

  /** For reviewers, who get no codes. */
  async testCredentialsLogin(body: {
    username: string
    password: string
    organizationId: string
  }): Promise<Login> {
    return bodyOf(this.agent.post('auth/rider/test/login', body))
  }
}

/** Single sign-on. */
export class WorkOsResource extends defineOperations(workOsRoutes) {
  /**
   * The first of two steps: the caller opens the returned address, and `callbackRider` later
   * exchanges the resulting code for a `Login`.
   */
  async auth(body: {
    domain: string
    redirectURI: string
    state: string
  }): Promise<{ authorizationUrl: string }> {
    return bodyOf(this.agent.post('identity/workos/auth', body))
  }

  async callbackRider(body: { code: string; organizationId: string }): Promise<Login> {
    return bodyOf(this.agent.post('identity/workos/callback/rider', body))
  }
}
