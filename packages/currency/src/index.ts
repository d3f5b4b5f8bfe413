export { Currency } from './Currency'
export { CurrencyHelper } from './CurrencyHelper'
export { StripeCurrencyHelper } from './StripeCurrencyHelper'
