/*
 * Calls for cancellation rules, infractions, enforcements and enforcement letters with their
 * templates, declared purely as operation names. Enforcements can't be created through here, since
 * their list has no `post`.
 */
import { defineResource } from '../defineResource'

export class CancellationRulesResource extends defineResource([
  'get',
  'list',
  'post',
  'patch',
  'delete',
]) {}

export class InfractionResource extends defineResource(['get', 'list', 'post', 'patch']) {}

export class EnforcementResource extends defineResource(['get', 'list', 'patch']) {}

export class EnforcementLetterResource extends defineResource(['get', 'list', 'post', 'patch']) {}

export class EnforcementLetterTemplateResource extends defineResource([
  'get',
  'list',
  'post',
  'patch',
  'delete',
]) {}
