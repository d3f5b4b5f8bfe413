/*
 * Checks the package through its public index: the names, statuses and rendered texts of the error
 * classes, what happens to their metadata, and the table of resource words. The first test walks
 * over the exports themselves, so a new error class is covered as soon as the index exports it.
 * The others build single errors and compare the fields a caller would read.
 */
import * as errorTypes from './index'
import {
  ApiError,
  BadRequestError,
  ErrorName,
  FarovanError,
  FarovanImplementationError,
  FarovanProviderError,
  FarovanRateLimitError,
  ForbiddenError,
  NoResponseError,
  NotFoundError,
  NotFoundResource,
  NotImplementedError,
  RateLimitError,
  ServerTimeoutError,
  ServiceUnavailableError,
  TemporarilyUnavailableError,
  TimeRuleConstraintError,
  UnexpectedError,
  UserBannedError,
  ValidationError,
  errorNameIs,
  type MessageInput,
} from './index'

type ErrorClass = new (...rest: unknown[]) => Error
/**
 * Keeps classes that inherit from Error. A plain function such as errorNameIs has a prototype too,
 * but not one that descends from Error, so it drops out along with the exported objects.
 */
const isErrorClass = (value: unknown): value is ErrorClass =>
  typeof value === 'function' && value.prototype instanceof Error

test('every class has its own name, and the platform knows it', () => {
  const classes = Object.entries<unknown>(errorTypes).filter(([, value]) => isErrorClass(value))
  const anyArgument = () => 'a function passes for a message, a record and a status alike'
  const names = (classes as [string, ErrorClass][]).map(([name, errorClass]) => {
    // Compares the instance's name with its export name. A subclass that forgets its own `name`
    // field would report its parent's name and fail here.
    expect(new errorClass(anyArgument, anyArgument, anyArgument).name).toBe(name)
    return name
  })
  // Changes with each error class added to or removed from the index. A new class also needs an
  // entry in ErrorName, or a place among the exceptions below.
  expect(names).toHaveLength(49)
  // The comparison depends on order: the expected names are alphabetical, which is how an ES
  // module namespace lists its keys.
  expect(names.filter((name) => !(name in ErrorName))).toEqual([
    'ApiError',
    'BadArgumentsError',
    'LocalizableError',
    'MetadataError',
  ])
})

// The rows pin the edge cases of the message rules. An empty string survives in ForbiddenError,
// null gives RateLimitError its default, and an empty detail adds no colon to NotImplementedError.
// UnexpectedError prefixes a string but leaves a function's text alone.
test.each<[number, string, ApiError]>([
  [404, 'PaymentMethod was not found', new NotFoundError('paymentMethod')],
  [404, 'No tip yet', new NotFoundError('tip', {}, 'No tip yet')],
  [403, 'Forbidden', new ForbiddenError()],
  [403, '', new ForbiddenError('')],
  [403, 'User Banned', new UserBannedError()],
  [429, 'Too many requests', new RateLimitError(null)],
  [400, 'Closed (en)', new ServiceUnavailableError((locale) => `Closed (${locale})`)],
  [501, 'Not Implemented Error: maps', new NotImplementedError('maps')],
  [501, 'Not Implemented Error', new NotImplementedError('')],
  [503, 'Temporarily unavailable: maps', new TemporarilyUnavailableError('maps')],
  [500, 'Internal Server Error: no slot', new UnexpectedError('no slot')],
  [500, 'no slot', new UnexpectedError(() => 'no slot')],
  [
    500,
    'Internal Server Error: Sorry, our server seems busy right now! Please try again in a moment.',
    new ServerTimeoutError(),
  ],
  [424, 'full', new FarovanProviderError('full')],
  [500, 'full', new FarovanImplementationError('full')],
  [502, 'full', new FarovanImplementationError('full', {}, 502)],
])('status %i: "%s"', (status, message, error) => {
  expect(error).toMatchObject({ status, message })
})

test('a message is rendered again for another language', () => {
  // The third argument holds the localize options, passed to the function as `name`. The error has
  // to keep both the function and 'Ada' so that localize('fr') can render the text anew.
  const error = new ValidationError((name, locale) => `${name} ${locale}`, {}, 'Ada')
  expect(error.message).toBe('Ada en')
  error.localize('fr')
  expect(error.message).toBe('Ada fr')
})

test('an error without a message is refused', () => {
  // The cast gets undefined past the type checker, as an untyped caller could. BadRequestError has
  // no default message, so the value reaches the base class, which throws during construction.
  const missing = undefined as unknown as MessageInput
  expect(() => new BadRequestError(missing)).toThrow('Localization string missing')
})

test('metadata is an empty record unless the class keeps what it was given', () => {
  expect(new BadRequestError('no').metadata).toEqual({})
  // TimeRuleConstraintError assigns its metadata argument itself after super(), so leaving it out
  // yields undefined and not {}.
  expect(new TimeRuleConstraintError('no').metadata).toBeUndefined()
  expect(new NoResponseError(new TypeError('offline'))).toMatchObject({
    message: 'offline',
    metadata: { cause: 'TypeError: offline' },
  })
})

test('a rate limit of an outside fleet is also a failure of its implementation', () => {
  const error = new FarovanRateLimitError(() => 'slow down')
  expect(error).toBeInstanceOf(FarovanImplementationError)
  expect(error).toBeInstanceOf(FarovanError)
  // The 429 is passed up through FarovanImplementationError in place of its 500, and
  // serializeMetadata comes from the default in FarovanError.
  expect(error).toMatchObject({ status: 429, serializeMetadata: true })
})

test('errors are told apart by name', () => {
  expect(errorNameIs(new ForbiddenError(), ErrorName.ForbiddenError)).toBe(true)
  expect(errorNameIs(undefined, ErrorName.ForbiddenError)).toBe(false)
})

test('the words for a missing resource keep their odd keys', () => {
  expect(Object.keys(NotFoundResource)).toHaveLength(194)
  expect(NotFoundResource.URL).toBe('url')
  // Key and value differ by more than case here, so a value can't be derived from its key.
  expect(NotFoundResource.AuthorizationGroupMembership).toBe('authorizationUserGroupMembership')
})
