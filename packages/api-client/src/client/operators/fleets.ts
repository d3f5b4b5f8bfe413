/*
 * Calls for fleets, providers, vehicle types, vehicle locations and inspections, declared as
 * operation names plus two fleet routes.
 */
import { defineResource } from '../defineResource'

export class FleetResource extends defineResource(['get', 'list', 'patch', 'post'], {
  getAccess: 'GET fleets/{id}/access',
  getProvider: 'GET fleets/{id}/provider',
}) {}

/**
 * Has no `get`, so a link between service and fleet is found through `list`.
 */
export class ServiceFleetResource extends defineResource(['list', 'patch', 'post', 'del']) {}

export class ProviderResource extends defineResource(['get', 'list', 'patch', 'post']) {}

export class VehicleTypeResource extends defineResource([
  'get',
  'list',
  'post',
  'delete',
  'patch',
]) {}

/**
 * Read-only here; `DutyResource` has a route that posts locations.
 */
export class VehicleLocationResource extends defineResource(['list']) {}

export class VehicleInspectionResource extends defineResource(['get', 'list', 'post', 'patch']) {}

export class VehicleInspectionTemplateResource extends defineResource([
  'get',
  'list',
  'post',
  'patch',
]) {}
