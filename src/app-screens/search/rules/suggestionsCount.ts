import { st } from '@/locales'

const texts = st.screens.search

export function getSuggestionsCountTranslation({ length }: readonly unknown[]) {
  if (length === 0) return texts.noLocationSuggestionsFound()
  const count = `${length}`
  return length === 1
    ? texts.someLocationSuggestionsFoundSingular({ count })
    : texts.someLocationSuggestionsFoundPlural({ count })
}
