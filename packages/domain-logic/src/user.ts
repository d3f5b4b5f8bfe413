type NamedUser = {
  firstName?: string | null
  lastName?: string | null
  email?: string | null
  phoneNumber?: string | null
}

export const UserUtils = {
  /** A user without a first name goes by their e-mail address, else by their phone number. */
  getUserName({ firstName, lastName, email, phoneNumber }: NamedUser) {
    if (firstName) return lastName ? `${firstName} ${lastName}` : firstName
    return email || phoneNumber
  },
}
