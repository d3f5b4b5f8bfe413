import { Currency } from './Currency'

// prettier-ignore
const unsupported: readonly Currency[] = [
  'bhd', 'btc', 'btn', 'byr', 'cuc', 'cup', 'ern', 'ghs', 'iqd', 'irr', 'jod', 'kpw', 'kwd',
  'lyd', 'mtl', 'omr', 'sdd', 'sdg', 'svc', 'syp', 'tmt', 'tnd', 'tvd', 'veb', 'vef', 'won',
  'xbt',
]
const supported: ReadonlySet<string> = new Set(
  Object.values(Currency).filter((currency) => !unsupported.includes(currency)),
)

// prettier-ignore
const zeroDecimal: ReadonlySet<string> = new Set<Currency>([
  'bif', 'clp', 'djf', 'gnf', 'jpy', 'kmf', 'krw', 'mga', 'pyg', 'rwf', 'ugx', 'vnd', 'vuv',
  'xaf', 'xof', 'xpf',
])

const minimumCharges = new Map<string, number>(
  Object.entries({
    aed: 200,
    aud: 50,
    bgn: 100,
    brl: 50,
    cad: 50,
    chf: 50,
    czk: 1500,
    dkk: 250,
    eur: 50,
    gbp: 30,
    hkd: 400,
    huf: 17500,
    inr: 50,
    jpy: 50,
    mxn: 1000,
    myr: 200,
    nok: 300,
    nzd: 50,
    pln: 200,
    ron: 200,
    sek: 300,
    sgd: 50,
    usd: 50,
  } satisfies Partial<Record<Currency, number>>),
)

/** What the card processor allows for each currency. */
export const StripeCurrencyHelper = {
  isSupported: (currency: string) => supported.has(currency),

  /** The smallest amount that can be charged, in minor units; 0 where there is none. */
  minimumCharge: (currency: string) => minimumCharges.get(currency) ?? 0,

  /** Whether the minor unit is the whole unit, as with the yen. */
  isZeroDecimal: (currency: string) => zeroDecimal.has(currency),
}
