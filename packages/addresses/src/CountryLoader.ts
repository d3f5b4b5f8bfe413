import axios from 'axios'

import type { AddressCountry } from './AddressCountry'
import { GraphqlOperationName, graphqlQuery } from './graphqlQuery'

/** A rider waits for the form, and a dead connection gives no sign. */
const LONGEST_WAIT_MS = 15_000

type GraphqlErrors = { errors?: { message: string }[] }
type GraphqlAnswer<Data> = GraphqlErrors & { data?: Data | null }

/** Asks the platform for the address formats of countries, each once. */
export class CountryLoader {
  private readonly countriesCache = new Map<string, AddressCountry[]>()
  private readonly countryCache = new Map<string, AddressCountry>()

  constructor(private readonly baseUrl: string) {}

  async loadCountries(locale: string): Promise<AddressCountry[]> {
    const cached = this.countriesCache.get(locale)
    if (cached) return cached
    const { countries } = await this.query<{ countries: AddressCountry[] }>(
      GraphqlOperationName.Countries,
      { locale: this.cleanLocale(locale) },
    )
    this.countriesCache.set(locale, countries)
    return countries
  }

  /** Nothing when the service doesn't know the country. */
  async loadCountry(locale: string, countryCode: string): Promise<AddressCountry | undefined> {
    const key = `${locale}-${countryCode}`
    const cached = this.countryCache.get(key)
    if (cached) return cached
    const { country } = await this.query<{ country?: AddressCountry | null }>(
      GraphqlOperationName.Country,
      { countryCode, locale: this.cleanLocale(locale) },
    )
    if (country) this.countryCache.set(key, country)
    return country ?? undefined
  }

  /** The locale as the service writes it: en-US is EN_US. */
  cleanLocale(locale: string): string {
    return locale.replace('-', '_').toUpperCase()
  }

  extractErrorMessage({ errors = [] }: GraphqlErrors): string {
    return errors.map(({ message }) => message).join('; ')
  }

  /** The service is open to all, so neither token nor language header goes along. */
  private async query<Data>(
    operationName: GraphqlOperationName,
    variables: Record<string, string>,
  ): Promise<Data> {
    const { data: answer } = await axios.post<GraphqlAnswer<Data>>(
      `${this.baseUrl}/v1/countries/graphql`,
      { query: graphqlQuery, operationName, variables },
      { timeout: LONGEST_WAIT_MS },
    )
    if (answer.data) return answer.data
    throw new Error(this.extractErrorMessage(answer) || 'The country service answered without data')
  }
}
