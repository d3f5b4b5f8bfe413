import { MetadataError, type ErrorMetadata } from './MetadataError'

/** The language in which every error renders its message when it is made. */
export const DEFAULT_LOCALE = 'en'

export const DEFAULT_COUNTRY = 'US'

/** Gives the message in the language of `locale`. */
export type LocaleMessage = (locale: string) => string

export type RenderMessage = (localizeOptions: unknown, locale: string) => string

export type MessageInput = string | RenderMessage

/** An error whose message can be rendered again in another language. */
export class LocalizableError extends MetadataError {
  name = 'LocalizableError'

  constructor(
    readonly messageInput: MessageInput,
    metadata: ErrorMetadata = {},
    readonly localizeOptions?: unknown,
  ) {
    super(render(messageInput, localizeOptions, DEFAULT_LOCALE), metadata)
  }

  localize(locale: string): void {
    this.message = render(this.messageInput, this.localizeOptions, locale)
  }
}

function render(input: MessageInput, localizeOptions: unknown, locale: string): string {
  if (typeof input === 'string') return input
  if (typeof input === 'function') return input(localizeOptions, locale)
  throw new Error('Localization string missing')
}

/** For classes whose message depends on the language alone. */
export function byLocale(message: LocaleMessage): RenderMessage {
  return (_localizeOptions, locale) => message(locale)
}
