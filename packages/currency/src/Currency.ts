// Some are withdrawn or unofficial; records still name them.
// prettier-ignore
const codes = [
  'aed', 'afn', 'all', 'amd', 'ang', 'aoa', 'ars', 'aud', 'awg', 'azn', 'bam', 'bbd', 'bdt',
  'bgn', 'bhd', 'bif', 'bmd', 'bnd', 'bob', 'brl', 'bsd', 'btc', 'btn', 'bwp', 'byn', 'byr',
  'bzd', 'cad', 'cdf', 'chf', 'clp', 'cny', 'cop', 'crc', 'cuc', 'cup', 'cve', 'czk', 'djf',
  'dkk', 'dop', 'dzd', 'egp', 'ern', 'etb', 'eur', 'fjd', 'fkp', 'gbp', 'gel', 'ghs', 'gip',
  'gmd', 'gnf', 'gtq', 'gyd', 'hkd', 'hnl', 'hrk', 'htg', 'huf', 'idr', 'ils', 'inr', 'iqd',
  'irr', 'isk', 'jmd', 'jod', 'jpy', 'kes', 'kgs', 'khr', 'kmf', 'kpw', 'krw', 'kwd', 'kyd',
  'kzt', 'lak', 'lbp', 'lkr', 'lrd', 'lsl', 'lyd', 'mad', 'mdl', 'mga', 'mkd', 'mmk', 'mnt',
  'mop', 'mro', 'mtl', 'mur', 'mvr', 'mwk', 'mxn', 'myr', 'mzn', 'nad', 'ngn', 'nio', 'nok',
  'npr', 'nzd', 'omr', 'pab', 'pen', 'pgk', 'php', 'pkr', 'pln', 'pyg', 'qar', 'ron', 'rsd',
  'rub', 'rwf', 'sar', 'sbd', 'scr', 'sdd', 'sdg', 'sek', 'sgd', 'shp', 'sll', 'sos', 'srd',
  'std', 'svc', 'syp', 'szl', 'thb', 'tjs', 'tmt', 'tnd', 'top', 'try', 'ttd', 'tvd', 'twd',
  'tzs', 'uah', 'ugx', 'usd', 'uyu', 'uzs', 'veb', 'vef', 'vnd', 'vuv', 'won', 'wst', 'xaf',
  'xbt', 'xcd', 'xof', 'xpf', 'yer', 'zar', 'zmw',
] as const

/**
 * A union of the literal codes, available because the list is declared as const; otherwise this
 * would widen to string.
 */
type Code = (typeof codes)[number]

/** Currencies travel as their ISO 4217 code in lower case; the keys are in upper case. */
export const Currency = Object.fromEntries(codes.map((code) => [code.toUpperCase(), code])) as {
  /**
   * Object.fromEntries loses the link between a key and its value, so the cast restores it:
   * Currency.USD has the type 'usd'. The compiler doesn't check the cast, so this key mapping and
   * the toUpperCase call must stay in step.
   */
  readonly [C in Code as Uppercase<C>]: C
}
/**
 * Shares its name with the object, so one import serves as both value and type. The type covers
 * the values, not the keys: 'eur' fits, 'EUR' doesn't.
 */
export type Currency = Code
