import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { TextButton } from '@/design-system/buttons/TextButton'
import { openInAppBrowser } from '@/device/in-app-browser'

export const LinkVariant = { Default: 'default', Small: 'small' } as const
export type LinkVariant = (typeof LinkVariant)[keyof typeof LinkVariant]

type Props = { text: string; href: string; variant?: LinkVariant }

/** Addresses come from servers and links, so only those of web pages open. */
async function openPage(href: string) {
  if (!/^https?:\/\//i.test(href)) return
  await openInAppBrowser(href).catch(ErrorHelper.displayErrorAlert)
}

/** A text that leads to an outside page. */
export const ExternalLink = ({ text, href, variant = LinkVariant.Default }: Props) => (
  <TextButton
    text={text}
    textVariant={variant === LinkVariant.Small ? 'smInteractive' : 'interactive'}
    onPress={() => void openPage(href)}
  />
)
