/*
 * Declares the clients for users of several kinds and for their bans, restrictions and groups,
 * mostly as lists of method names handed to defineResource. Callers use those names as methods, so
 * a name dropped from a list takes its call away.
 */
import { defineResource } from '../defineResource'

export class DriverResource extends defineResource(['get', 'list', 'patch', 'del', 'post']) {}

export class AdminResource extends defineResource(['get', 'list', 'patch', 'del', 'post']) {}

export class SuperAdminResource extends defineResource(['get', 'list', 'post', 'patch', 'del']) {
  async search(text: string): Promise<unknown> {
    // Relies on list being among the names above.
    return this.list({ search: text })
  }
}

export class GlobalUserResource extends defineResource(['get', 'list', 'patch', 'post']) {}

/**
 * save sends the settings as the body, with no user id in the path.
 */
export class UserSettingsResource extends defineResource([], {
  save: 'POST users/settings -> nothing',
}) {}

export class UserBanResource extends defineResource(['get', 'list', 'patch', 'post']) {}

export class ContactDetailBanResource extends defineResource(['get', 'list', 'patch', 'post']) {}

export class RiderRepresentativeResource extends defineResource(['get', 'list', 'patch', 'post'], {
  postSMSResponse: 'POST riderRepresentativeResponse/sms',
}) {}

/**
 * Removal is called delete here and in the two restriction classes below, whereas DriverResource
 * names it del.
 */
export class RiderDriverRestrictionResource extends defineResource([
  'get',
  'list',
  'post',
  'delete',
]) {}

export class RiderRiderRestrictionResource extends defineResource([
  'get',
  'list',
  'post',
  'delete',
]) {}

export class RiderVehicleTypeRestrictionResource extends defineResource([
  'get',
  'list',
  'post',
  'patch',
  'delete',
]) {}

export class GroupConditionResource extends defineResource([
  'get',
  'list',
  'patch',
  'post',
  'del',
]) {}
