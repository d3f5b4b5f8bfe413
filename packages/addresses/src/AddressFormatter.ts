import type { AddressCountry } from './AddressCountry'
import { AddressFieldName, type AddressFields } from './AddressFieldName'
import { CountryLoader } from './CountryLoader'
import { TemplateHelper } from './TemplateHelper'

const DEFAULT_EDIT_TEMPLATE =
  '{firstName}{lastName}_{company}_{address1}_{address2}_{city}_{country}{province}{zip}_{phone}'
const DEFAULT_SHOW_TEMPLATE =
  '{lastName} {firstName}_{company}_{address1} {address2}_{city} {province} {zip}_{country}_{phone}'

const FIELD_NAMES: readonly string[] = Object.values(AddressFieldName)

/** Outlives the formatters: one is made each time that a form opens. */
const countriesByLocale = new Map<string, AddressCountry[]>()

/** Writes addresses and orders the fields of address forms as their country does. */
export class AddressFormatter {
  private readonly loader: CountryLoader

  constructor(
    baseUrl: string,
    private readonly locale: string,
  ) {
    this.loader = new CountryLoader(baseUrl)
  }

  async getCountry(countryCode: string): Promise<AddressCountry | undefined> {
    return (
      this.loadCountryFromCache(countryCode) ??
      (await this.loader.loadCountry(this.locale, countryCode))
    )
  }

  async getCountries(): Promise<AddressCountry[]> {
    const countries = await this.loader.loadCountries(this.locale)
    countriesByLocale.set(this.locale, countries)
    return countries
  }

  /** One text for each line of the country's template, empty lines included. */
  async format(address: AddressFields & { country: string }): Promise<string[]> {
    const country = await this.getCountry(address.country)
    return TemplateHelper.splitLines(country?.formatting?.show || DEFAULT_SHOW_TEMPLATE).map(
      (line) => TemplateHelper.templateLine(country, line, address),
    )
  }

  /** The fields of an address form, line by line; a field that we don't know leaves a gap. */
  async getOrderedFields(countryCode: string): Promise<(AddressFieldName | undefined)[][]> {
    const country = await this.getCountry(countryCode)
    return TemplateHelper.splitLines(country?.formatting?.edit || DEFAULT_EDIT_TEMPLATE).map(
      (line) =>
        TemplateHelper.findPlaceholders(line).map((name) =>
          FIELD_NAMES.includes(name) ? (name as AddressFieldName) : undefined,
        ),
    )
  }

  loadCountryFromCache(countryCode: string): AddressCountry | undefined {
    return countriesByLocale.get(this.locale)?.find(({ code }) => code === countryCode)
  }

  createLabelTable({ labels }: AddressCountry): AddressFields {
    return {
      firstName: labels.firstName,
      lastName: labels.lastName,
      country: labels.country,
      city: labels.city,
      zip: labels.postalCode,
      province: labels.zone,
      address1: labels.address1,
      address2: labels.address2,
    }
  }
}
