/*
 * Checks fare calculation from end to end: each case goes through V2FareCalculator.calculate and
 * looks at what comes back, such as totals, fares per rider, the blocking rule or warnings. A
 * party is written as a short text, and the helpers turn it into rider counts and fill in empty
 * lists for the fares or rules a case leaves out. The cases move from a single fare to conditions,
 * then to rules that change fares, and last to rules that block the trip. The shared fares,
 * conditions and rules are only read or spread into new objects, so cases don't influence one
 * another.
 */
import type { FareContext } from './fareContext'
import { V2FareCalculator } from './V2FareCalculator'
import type { FareRuleV2Data } from '../../fareRuleData'

/**
 * These types are picked out of the rule data by index, so a change in its shape shows up as a
 * type error in the tables below.
 */
type Fare = FareRuleV2Data['fares'][number]
type Rule = FareRuleV2Data['rules'][number]
type Condition = NonNullable<Fare['conditions']>[number]
type Rider = FareContext['riders'][number]['type']

/** "2 adult, child" */
const party = (text: string) =>
  text
    .split(', ')
    .filter(Boolean)
    .map((entry) => {
      // Reversing puts the type first whether or not a count is given: "2 adult" becomes adult and
      // 2, while "child" leaves the count at its default of 1.
      const [type, count = '1'] = entry.split(' ').reverse()
      return { type: type as Rider, count: Number(count) }
    })

/**
 * Distances count in metres unless a case asks for miles, so the condition cases can use small
 * plain numbers. An empty riders text gives a party of nobody, because the blank entry is filtered
 * out.
 */
function calculate(
  data: { fares?: Fare[]; rules?: Rule[] },
  riders: string,
  context: Partial<FareContext> = {},
  distanceUnit: 'METERS' | 'MILES' = 'METERS',
) {
  // The given data and context are spread last, so they win over the empty lists and over the
  // party read from the text.
  return V2FareCalculator.calculate(
    { fares: [], rules: [], ...data },
    { distanceUnit },
    { riders: party(riders), ...context },
  )
}

/**
 * Gives one number per person in the order of the party, so "2 senior, 2 child" yields four.
 */
const finalFares = ({ riders }: ReturnType<typeof calculate>) =>
  riders.map(({ finalCents }) => finalCents)

/**
 * The types mostly differ in price so that an expected list shows who was repriced; child and
 * youth share 200.
 */
const ranks = { adult: 300, child: 200, youth: 200, senior: 100 }
/**
 * There is no flat fare here, so a rider's price comes from the modifier alone.
 */
const byType: Fare = { fareOverrideModifiers: [{ type: 'RIDER_TYPE', prices: ranks }] }

describe('a fare', () => {
  // The trip of 2.2 miles has 1.2 left after the included mile. At one mile at least per interval
  // that starts two intervals, so 200 + 2 * 150 = 500; half-mile steps would give three and 650.
  // One second past the included 300 already costs a full step of 10. The floor of 300 leaves the
  // flat fare at 250, and where floor and ceiling contradict each other, the ceiling of 400 wins.
  test.each<[string, Fare, Partial<FareContext>, number]>([
    ['flat, whatever its minimum', { fare: 250, minimumFare: 300 }, {}, 250],
    [
      'by distance, in intervals of at least one mile',
      { fare: 200, perDistanceFare: { fare: 150, distanceInterval: 0.5 }, includedDistance: 1 },
      { distanceMeters: 2.2 * 1609.344 },
      500,
    ],
    [
      'by distance, up to the very boundary of an interval',
      { perDistanceFare: { fare: 150 }, includedDistance: 1.3 },
      { distanceMeters: 1.3 * 1609.344 },
      0,
    ],
    [
      'by duration beyond the included time',
      { perDurationFare: { fare: 10 }, includedDuration: 300 },
      { durationSeconds: 301 },
      10,
    ],
    [
      'by duration within the included time',
      { perDurationFare: { fare: 10 }, includedDuration: 300 },
      { durationSeconds: 300 },
      0,
    ],
    [
      'with a ceiling below the floor',
      { perDurationFare: {}, minimumFare: 500, maximumFare: 400 },
      {},
      400,
    ],
  ])('%s', (_, fare, context, total) => {
    // Miles apply to the whole table, but only the distance cases depend on them.
    expect(calculate({ fares: [fare] }, 'adult', context, 'MILES').totalCents).toBe(total)
  })

  test('the ceiling of a variable fare depends on the rider', () => {
    // The empty duration fare is what makes this fare variable, and so subject to a ceiling. The
    // 2000 is cut to 1000 for the adult, and to 500 for the child, whose type has a ceiling of its
    // own.
    const fare: Fare = {
      fare: 2000,
      perDurationFare: {},
      maximumFare: 1000,
      maximumFareModifiers: [{ type: 'RIDER_TYPE', prices: { child: 500 } }],
    }
    expect(finalFares(calculate({ fares: [fare] }, 'adult, child'))).toEqual([1000, 500])
  })

  // The party is an adult at position 0 and children at 1 to 3, all starting from 100. Two
  // explicit prices leave positions 2 and 3 as they were. The tiers count children alone, so the
  // first child is number 0 and pays 50, the next two fall in the open tier at 20, and the adult
  // keeps 100.
  test.each<[string, NonNullable<Fare['fareOverrideModifiers']>[number], number[]]>([
    ['by position', { type: 'EXPLICIT_FARES', prices: [9, 8] }, [9, 8, 100, 100]],
    ['from a position on', { type: 'RIDER_INDEX', minIndex: 2, price: 5 }, [100, 100, 5, 5]],
    [
      'in tiers of children alone',
      {
        type: 'RIDER_INDEX_TIERS',
        riderTypes: ['child'],
        tiers: [
          { startIndex: 0, endIndex: 0, price: 50 },
          { startIndex: 1, price: 20 },
        ],
      },
      [100, 50, 20, 20],
    ],
  ])('reprices riders %s', (_, modifier, expected) => {
    const fare: Fare = { fare: 100, fareOverrideModifiers: [modifier] }
    expect(finalFares(calculate({ fares: [fare] }, 'adult, 3 child'))).toEqual(expected)
  })
})

describe('a condition', () => {
  // This range runs across midnight and includes both of its ends, hence 06:00 holds and 06:01
  // doesn't.
  const night: Condition = { type: 'TIME', hours: [{ from: '22:00', to: '06:00' }] }
  // Both bounds belong to the period: the exact start still holds, and one second after the end
  // fails.
  const march: Condition = {
    type: 'TIME',
    after: '2024-03-01T06:00:00',
    before: '2024-03-31T06:00:00',
  }
  // Without a bidirectional flag the way from B to A fails, until allBidirectional is set on the
  // condition.
  const fromAToB: Condition = { type: 'ZONE_ROUTE', routes: [{ from: 'A', to: ['B'] }] }
  // The open destination keeps this route one-way in spite of its flag, so a trip from B to A
  // doesn't match.
  const fromA: Condition = { type: 'ZONE_ROUTE', routes: [{ from: 'A', bidirectional: true }] }
  const christmas: Condition = { type: 'CALENDAR_DATE', dates: [{ month: 12, day: 25 }] }
  // The second part holds when there is no promo. With neither pass nor promo the whole holds;
  // with a promo but no pass both parts fail, and negating the whole turns that into a match.
  const passOrPromo: Condition = {
    type: 'OR',
    conditions: [{ type: 'HAS_FARE_PASS' }, { type: 'HAS_PROMO', negate: true }],
  }
  const a = { pickupZoneId: 'A' }

  // The party has three riders, two of them children. A limit of two riders therefore fails, as
  // does a demand for three children or for adults and seniors only. An empty list of days matches
  // no day, while a time condition with no fields matches even without facts. In the zone area
  // case the pickup has no area, so its zone A is used beside the drop-off area B.
  test.each<[Condition, Partial<FareContext>, boolean]>([
    [night, { pickupTime: '23:30' }, true],
    [night, { pickupTime: '06:00' }, true],
    [night, { pickupTime: '06:01' }, false],
    [{ type: 'TIME', days: [] }, { pickupDay: 1 }, false],
    [{ type: 'TIME' }, {}, true],
    [march, { pickupDateTime: '2024-03-01T06:00:00' }, true],
    [march, { pickupDateTime: '2024-03-31T06:00:01' }, false],
    [christmas, { pickupDateTime: '2024-12-25T10:00:00' }, true],
    [christmas, { pickupMonth: 12, pickupDayOfMonth: 24 }, false],
    [fromAToB, { ...a, dropoffZoneId: 'B' }, true],
    [fromAToB, { pickupZoneId: 'B', dropoffZoneId: 'A' }, false],
    [{ ...fromAToB, allBidirectional: true }, { pickupZoneId: 'B', dropoffZoneId: 'A' }, true],
    [fromA, { pickupZoneId: 'B', dropoffZoneId: 'A' }, false],
    [{ ...fromAToB, useZoneAreas: true }, { ...a, dropoffZoneAreaId: 'B' }, true],
    [{ type: 'WITHIN_ZONE_TRAVEL' }, { ...a, dropoffZoneId: 'A' }, true],
    [{ type: 'WITHIN_ZONE_TRAVEL' }, {}, false],
    [{ type: 'DISTANCE', maxDistance: 5 }, { distanceMeters: 5 }, true],
    [{ type: 'DISTANCE', maxDistance: 5 }, { distanceMeters: 5.1 }, false],
    [{ type: 'RIDER_COUNT', riderTypes: ['child'], count: 2 }, {}, true],
    [{ type: 'RIDER_COUNT', maxCount: 2 }, {}, false],
    [{ type: 'RIDER_COMPOSITION', onlyRiderTypes: ['adult', 'senior'] }, {}, false],
    [{ type: 'RIDER_COMPOSITION', hasRiderTypes: ['child'], minCount: 3 }, {}, false],
    [{ type: 'CUSTOM_FIELD', key: 'k', oneOf: ['v'] }, { customFields: { k: 'v' } }, true],
    [{ type: 'RIDE_COUNT', period: 'CalendarYear', max: 3 }, { priorRideCount: 3 }, true],
    [{ type: 'RIDE_COUNT', period: 'CalendarYear', min: 4 }, { priorRideCount: 3 }, false],
    [passOrPromo, { hasFarePass: false, hasPromo: false }, true],
    [passOrPromo, { hasFarePass: false, hasPromo: true }, false],
    [{ ...passOrPromo, negate: true }, { hasFarePass: false, hasPromo: true }, true],
  ])('%j with %j: %s', (condition, context, expected) => {
    // The condition sits on the only fare and there are no rules, so the trip is blocked exactly
    // when the condition fails. The fare needs no price, since the total isn't looked at.
    const outcome = calculate({ fares: [{ conditions: [condition] }] }, 'adult, 2 child', context)
    expect(outcome.blocked).toBe(!expected)
  })

  test('a missing fact is named, and nothing after the first failing condition is looked at', () => {
    // The first fare fails at the promo condition, so the two conditions behind it leave no
    // warning. The second fare is still tried and adds a warning of its own.
    const fares: Fare[] = [
      { conditions: [{ type: 'HAS_PROMO', negate: true }, night, { type: 'SERVICES', ids: [] }] },
      { conditions: [{ type: 'SERVICES', ids: ['s'] }] },
    ]
    // The match is loose for the outcome's other fields but exact for the length of the warnings,
    // so one warning too many would fail here.
    expect(calculate({ fares }, 'adult')).toMatchObject({
      error: 'Fare could not be calculated',
      warnings: [
        'HasPromo condition not evaluated (no hasPromo)',
        'Services condition not evaluated (no serviceId)',
      ],
    })
  })
})

describe('a rule reprices riders', () => {
  // With no number set per adult, a single adult takes all children along for free.
  const dependants: Rule = {
    type: 'Dependants',
    dependantTypes: ['child'],
    nonDependantTypes: ['adult'],
  }
  // Youths stand on both sides, so they can accompany as well as be accompanied. Of three youths
  // one rides free and two pay.
  const youths: Rule = {
    type: 'Dependants',
    dependantTypes: ['child', 'youth'],
    nonDependantTypes: ['adult', 'youth'],
    freeDependantPerNonDependant: 1,
  }
  const seniorsFree: Rule = { type: 'FreeRiders', riderTypes: ['senior'] }

  // Before the rule an adult pays 300, a child 200 and a senior 100. Positions count from 1 among
  // the listed types, so position 2 is the second adult, the third rider of the party. Sorting by
  // fare picks who pays but leaves the results in party order. A discount stops at 0: the child's
  // 200 less 250 gives 0, while the adults drop from 300 to 250. With one adult and a cap of one
  // per adult, only the first child gets 50 off.
  test.each<[string, Rule, string, number[]]>([
    [
      'free by type and limit',
      { type: 'FreeRiders', riderTypes: ['child'], riderTypesWithLimit: { senior: 1 } },
      '2 senior, 2 child',
      [0, 100, 0, 0],
    ],
    [
      'free at positions among adults',
      { type: 'FreeRiders', nthRiderOfTypes: { types: ['adult'], positions: [2] } },
      'adult, child, 2 adult',
      [300, 200, 0, 300],
    ],
    [
      'only the dearest pay',
      { type: 'ChargeFirstNRiders', numRidersToCharge: 2, sortByFare: 'descending' },
      'senior, adult, child',
      [0, 300, 200],
    ],
    [
      'only the first pay in full',
      { type: 'ChargeFirstNRiders', numRidersToCharge: 1, remainingRiderFare: 50 },
      'senior, adult, child',
      [100, 50, 50],
    ],
    ['all dependants free', dependants, 'adult, 2 child', [300, 0, 0]],
    [
      'one dependant free for each adult',
      { ...dependants, freeDependantPerNonDependant: 1 },
      '2 child, adult',
      [0, 200, 300],
    ],
    ['dependants alone keep their fares', dependants, '2 child', [200, 200]],
    ['youths take one another along', youths, '3 youth', [0, 200, 200]],
    [
      'discount for paying riders',
      {
        type: 'ChargedCountDiscount',
        countRiderTypes: ['adult'],
        minChargedCount: 2,
        discounts: { child: 250, adult: 50 },
      },
      '2 adult, child, senior',
      [250, 250, 0, 100],
    ],
    [
      'discount capped by counted riders',
      {
        type: 'RiderTypeCountDiscount',
        countRiders: ['adult'],
        discountRiders: ['child'],
        discounts: { child: 50 },
        minCountForDiscount: 1,
        maxDiscountedPerCountedRider: 1,
      },
      'adult, 2 child',
      [300, 150, 200],
    ],
  ])('%s', (_, rule, riders, expected) => {
    expect(finalFares(calculate({ fares: [byType], rules: [rule] }, riders))).toEqual(expected)
  })

  test('a freed adult takes no child along when only paying ones count', () => {
    // The order matters: the adult must already be down to 0 when the second rule counts who can
    // take a child along.
    const rules: Rule[] = [
      { type: 'FreeRiders', riderTypes: ['adult'] },
      { ...dependants, excludeFreeNonDependants: true },
    ]
    expect(finalFares(calculate({ fares: [byType], rules }, 'adult, child'))).toEqual([0, 200])
  })

  test('rounding to the nearest hundred raises halves', () => {
    // The 250 tells rounding up from rounding halves to the even hundred, which would give 200
    // instead of 300.
    const fares: Fare[] = [
      { fareOverrideModifiers: [{ type: 'EXPLICIT_FARES', prices: [149, 150, 250] }] },
    ]
    const rules: Rule[] = [{ type: 'FareRounding', strategy: 'NearestHundred' }]
    expect(finalFares(calculate({ fares, rules }, '3 adult'))).toEqual([100, 200, 300])
  })

  // The last day counts through its final second, and the period ends at the midnight that
  // follows. Without a pickup time the period can't be matched, so the adult pays the full 300.
  test.each([
    ['2024-12-20T00:00:00', 0],
    ['2025-01-05T23:59:59', 0],
    ['2025-01-06T00:00:00', 300],
    [undefined, 300],
  ])('an annual period runs over the new year: %s', (pickupDateTime, total) => {
    const rules: Rule[] = [
      {
        type: 'FreeRiders',
        riderTypes: ['adult'],
        annualDateTimePeriods: [{ start: { month: 12, day: 20 }, end: { month: 1, day: 5 } }],
      },
    ]
    expect(calculate({ fares: [byType], rules }, 'adult', { pickupDateTime }).totalCents).toBe(
      total,
    )
  })

  test('a ride that no fare fits is free when a rule frees every rider', () => {
    // With no fares the senior starts out blocked at 0, and the rule lifts the block. A rider it
    // didn't cover would keep the whole trip blocked.
    expect(calculate({ rules: [seniorsFree] }, 'senior')).toMatchObject({
      blocked: false,
      totalCents: 0,
    })
  })
})

describe('a rule blocks the trip', () => {
  // The open start accepts any pickup zone, yet a trip without known zones is still blocked.
  const toB: Rule = { type: 'ZoneTravel', routes: [{ to: 'B' }] }
  const hub: Rule = { type: 'HubSpoke', hubZoneIds: ['H'] }
  // The minimum applies to each type by itself, so a lone adult breaks the rule for want of a
  // senior.
  const bothTypes: Rule = {
    type: 'RiderTypeConstraint',
    riderTypes: ['adult', 'senior'],
    minCount: 1,
  }
  const wheelchair: Rule = {
    type: 'AccessibilityFeatures',
    requiredFeatures: { disabled: ['wheelchair'] },
  }
  // The limit includes the day of the trip: two earlier days make this the third and pass, three
  // make it the fourth and block.
  const dayLimit: Rule = { type: 'DayCountConstraint', max: 3, period: 'CalendarWeek' }
  // A child without an adult is refused outright, and one adult can take two children but not
  // three.
  const children: Rule = {
    type: 'Dependants',
    dependantTypes: ['child'],
    nonDependantTypes: ['adult'],
    dependantOnlyBehavior: 'FORBIDDEN',
    maxDependantsPerNonDependant: 2,
  }
  const fromAToB = { pickupZoneId: 'A', dropoffZoneId: 'B' }

  // The last column is the type of rule expected to block, or undefined where the trip goes
  // through. The hub cases show that one end must be the hub H, and that routes narrow this
  // further: H to B fails when only C is listed.
  test.each<[string, Rule, string, Partial<FareContext>, string | undefined]>([
    ['on a route', toB, 'adult', fromAToB, undefined],
    ['on a denied route', { ...toB, deny: true }, 'adult', fromAToB, 'ZoneTravel'],
    ['without zones', toB, 'adult', {}, 'ZoneTravel'],
    ['past the hub', hub, 'adult', fromAToB, 'HubSpoke'],
    ['from the hub', hub, 'adult', { ...fromAToB, pickupZoneId: 'H' }, undefined],
    [
      'from the hub, off its routes',
      { ...hub, routes: [{ to: 'C' }] },
      'adult',
      { ...fromAToB, pickupZoneId: 'H' },
      'HubSpoke',
    ],
    ['without a senior', bothTypes, 'adult', {}, 'RiderTypeConstraint'],
    ['with adult and senior', bothTypes, 'adult, senior', {}, undefined],
    ['without the needed wheelchair', wheelchair, 'disabled', {}, 'AccessibilityFeatures'],
    ['without a rider who needs it', wheelchair, 'adult', {}, undefined],
    ['on the fourth day', dayLimit, 'adult', { priorDayCount: 3 }, 'DayCountConstraint'],
    ['on the third day', dayLimit, 'adult', { priorDayCount: 2 }, undefined],
    ['with children alone', children, 'child', {}, 'Dependants'],
    ['with too many children', children, 'adult, 3 child', {}, 'Dependants'],
  ])('%s', (_, rule, riders, context, blockedByRuleType) => {
    const outcome = calculate({ fares: [{ fare: 100 }], rules: [rule] }, riders, context)
    expect(outcome.blockedByRuleType).toBe(blockedByRuleType)
    // The fare is 100 and these rules make nobody's ride free, so a total of 0 must go together
    // with a blocked trip.
    expect(outcome.blocked).toBe(outcome.totalCents === 0)
  })

  test('later rules still run after a zone rule, and none after one that stops', () => {
    // An external rule does nothing but leave a warning, which makes it a marker for whether the
    // rules after the first were reached.
    const external: Rule = { type: 'External', provider: 'p' }
    const warnings = (rule: Rule) =>
      calculate({ fares: [{ fare: 100 }], rules: [rule, external] }, 'adult').warnings
    expect(warnings(toB)).toEqual(['External rule not evaluated in pure calculator'])
    expect(warnings(bothTypes)).toEqual([])
  })

  test('a trip without riders is tested for its zones alone', () => {
    // The missing priorDayCount would throw if there were riders, so this also shows that the day
    // rule is passed over.
    expect(calculate({ rules: [dayLimit] }, '')).toMatchObject({ blocked: false, totalCents: 0 })
    expect(calculate({ rules: [toB] }, '')).toMatchObject({ blockedByRuleType: 'ZoneTravel' })
  })

  test('a day limit needs the number of earlier days', () => {
    // Matching on the name of the field makes sure the error tells the caller which fact to
    // supply.
    expect(() => calculate({ rules: [dayLimit] }, 'adult')).toThrow('priorDayCount')
  })
})
