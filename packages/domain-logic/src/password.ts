/**
 * Checks a password against length limits and four kinds of character, one predicate for each
 * rule, with `isValid` joining them all.
 */
export const MIN_PASSWORD_LENGTH = 12
export const MAX_PASSWORD_LENGTH = 1024

/**
 * Covers printable ASCII other than letters and digits, the space included; é or £ doesn't match.
 */
const SPECIAL_CHARACTER = /[ !-/:-@[-`{-~]/

export const PasswordValidator = {
  isLongEnough: (password: string) => password.length >= MIN_PASSWORD_LENGTH,
  isWithinCharacterLimit: (password: string) => password.length <= MAX_PASSWORD_LENGTH,
  // Lowering the case changes the text only if it holds an upper-case letter, so É counts too,
  // while digits and signs don't.
  hasUpperCaseLetters: (password: string) => password.toLowerCase() !== password,
  hasLowerCaseLetters: (password: string) => password.toUpperCase() !== password,
  hasNumbers: (password: string) => /[0-9]/.test(password),
  hasSpecialCharacters: (password: string) => SPECIAL_CHARACTER.test(password),

  isValid: (password: string) =>
    PasswordValidator.isLongEnough(password) &&
    PasswordValidator.isWithinCharacterLimit(password) &&
    PasswordValidator.hasUpperCaseLetters(password) &&
    PasswordValidator.hasLowerCaseLetters(password) &&
    PasswordValidator.hasNumbers(password) &&
    PasswordValidator.hasSpecialCharacters(password),
}
