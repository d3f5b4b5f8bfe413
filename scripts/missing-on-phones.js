/**
 * What the phones' script engine lacks, though browsers and Node.js have it. Lint refuses it in the
 * app, whose unit tests do without it, too.
 */
module.exports = {
  globals: ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly'],
  Intl: [
    'DisplayNames',
    'ListFormat',
    'Locale',
    'PluralRules',
    'RelativeTimeFormat',
    'Segmenter',
    'supportedValuesOf',
  ],
  Symbol: ['species'],
  arrayMethods: ['toSorted'],
}
