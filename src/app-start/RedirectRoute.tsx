import { Redirect, useLocalSearchParams } from 'expo-router'

/** Where the card processor's pages lead back to. Only links from outside open it. */
export function RedirectRoute() {
  const { stripe_redirect: from } = useLocalSearchParams()
  return <Redirect href={from === 'card_setup' ? '/payments' : '/'} />
}
