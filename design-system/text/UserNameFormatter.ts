import { st } from '@/locales'

/** What is known of a person's name: riders, drivers and the people a rider books for. */
export type PersonName = { firstName?: string | null; lastName?: string | null }

/** Writes names in the order of the current language. */
export const UserNameFormatter = {
  formatUserName: ({ firstName, lastName }: PersonName): string =>
    st.common
      .localizedUserFullName({ firstName: firstName ?? '', lastName: lastName ?? '' })
      .trim(),

  shouldDisplayUserLastNameFirst: (): boolean =>
    UserNameFormatter.formatUserName({ firstName: 'John', lastName: 'Doe' }).endsWith('Doe John'),

  /** The one name that a person is called by. */
  getUserShortName({ firstName, lastName }: PersonName): string {
    const [first = '', last = ''] = [firstName?.trim(), lastName?.trim()]
    return UserNameFormatter.shouldDisplayUserLastNameFirst() ? last || first : first || last
  },

  getInitials({ firstName, lastName }: PersonName): string {
    const letters = [firstName, lastName].map((name) => [...(name ?? '')][0] ?? '')
    return (UserNameFormatter.shouldDisplayUserLastNameFirst() ? letters.reverse() : letters).join(
      '',
    )
  },
}
