/*
 * Closed vocabularies for groups, their memberships and approvals, plus a transit mode list. Each
 * constant shares its name with a type taken from it, so one import serves both as a runtime
 * object and as a type, and the two can't drift apart.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const GroupStatus = defineEnum(['active', 'archived'])
export type GroupStatus = EnumValue<typeof GroupStatus>

/** `ActiveAndUpcoming` is a filter over two states. */
export const GroupMembershipStatus = defineEnum([
  'active',
  'archived',
  'expired',
  'upcoming',
  'activeAndUpcoming',
])
/**
 * A filter value belongs to this type too, so a variable of it may hold `activeAndUpcoming` where
 * a single state is expected.
 */
export type GroupMembershipStatus = EnumValue<typeof GroupMembershipStatus>

export const ApprovalType = defineEnum(['accessibilityFeature', 'riderType'])
export type ApprovalType = EnumValue<typeof ApprovalType>

/** The modes that a membership can approve its rider for. */
export const TransitMode = defineEnum(
  [
    'bicycle',
    'bus',
    'cable_car',
    'coach',
    'ferry',
    'funicular',
    'gondola',
    'monorail',
    'rail',
    'subway',
    'taxi',
    'tram',
    'trolleybus',
    'flex',
    'vehicle_rental',
  ],
  { CableCar: 'cable_car', VehicleRental: 'vehicle_rental' },
)
export type TransitMode = EnumValue<typeof TransitMode>
