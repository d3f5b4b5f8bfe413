/*
 * Works on the account of whoever is signed in, so most paths start with users/me and need no user
 * id. The rider's profile, permissions, phone number, representees and group are each reached by
 * their own path, and userRoutes supplies further operations. Methods typed void drop the answer;
 * the others unwrap the body.
 */
import { pathTo } from '@quillon/http-client-utils/pathTo'
import type { PermissionType } from '@quillon/permissions/PermissionType'

import { bodyOf } from './bodyOf'
import { defineOperations } from './defineResource'
import { userRoutes } from './operatorRoutes'
import type { RiderMeResponse } from '../records/rider'
import type { CreatedInterface } from '../vocabulary/createdInterface'
import type { VerificationMethod } from '../vocabulary/user'

/**
 * Every field is optional and id is left out, so a change names just what is to differ.
 */
export type RiderMeChange = Partial<Omit<RiderMeResponse, 'id'>> & {
  /** Where the account was closed. */
  archivedInterface?: CreatedInterface
}

/** Somebody whom the signed-in rider may book for. */
export type RiderMeRepresenteeItem = Pick<
  RiderMeResponse,
  | 'id'
  | 'firstName'
  | 'lastName'
  | 'middleName'
  | 'phoneNumber'
  | 'email'
  | 'photoUrl'
  | 'defaultRiders'
  | 'defaultAccessibilityFeatures'
  | 'defaultNotes'
  | 'defaultRequestMetadata'
>

/** The signed-in user. */
export class UserResource extends defineOperations(userRoutes) {
  async getMeRider(): Promise<RiderMeResponse> {
    return bodyOf(this.agent.get('users/me/rider'))
  }

  async patchMeRider(change: RiderMeChange): Promise<RiderMeResponse> {
    return bodyOf(this.agent.patch('users/me/rider', change))
  }

  async deleteMeRider(): Promise<void> {
    // Takes no id, as the path itself means the caller's own rider account.
    await this.agent.delete('users/me/rider')
  }

  async getMePermissions(): Promise<{ permissions: PermissionType[] }> {
    return bodyOf(this.agent.get('users/me/permissions'))
  }

  /** Sends a code to a phone number that the account shall have. */
  async postUserMePhoneRequest(body: {
    phoneNumber: string
    verificationMethod: VerificationMethod
  }): Promise<void> {
    // Comes before postUserMePhoneVerify, which needs the code sent by this call.
    await this.agent.post('users/me/phone/request', body)
  }

  /**
   * The body holds the code alone; the phone number was given in the request before it.
   */
  async postUserMePhoneVerify(body: { code: string }): Promise<void> {
    await this.agent.post('users/me/phone/verify', body)
  }

  /**
   * Each entry wraps its rider in representee, whereas getMeRiderRepresentee answers the rider
   * directly.
   */
  async getMeRiderRepresentees(): Promise<{ data: { representee: RiderMeRepresenteeItem }[] }> {
    return bodyOf(this.agent.get('users/me/rider/representees'))
  }

  async getMeRiderRepresentee(id: string): Promise<RiderMeRepresenteeItem> {
    return bodyOf(this.agent.get(pathTo('users/me/rider/representees', id)))
  }

  /**
   * Joining takes the group's secret code, but leaving takes an id.
   */
  async joinRiderGroup(body: { secretCode: string }): Promise<unknown> {
    return bodyOf(this.agent.post('users/me/rider/group', body))
  }

  async leaveRiderGroupById(id: string): Promise<void> {
    await this.agent.delete(pathTo('users/me/rider/group', id))
  }
}
