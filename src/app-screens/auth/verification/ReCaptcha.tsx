import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'

import { ScriptPage } from '@/device/script-page'

import { buildBotCheckPage } from './buildBotCheckPage'
import { RecaptchaConstants } from './RecaptchaConstants'

/** Without a network the page never answers. */
const longestWait = 30_000

type Props = {
  siteKey: string
  /** The page's own address, which the key is registered for. */
  captchaDomain: string
  onReceiveToken: (token: string) => void
  onError: () => void
}

/** Checks unseen that a person is at work, once, as soon as it is drawn. */
export function ReCaptcha({ siteKey, captchaDomain, onReceiveToken, onError }: Props) {
  const giveUp = useEffectEvent(onError)
  useEffect(() => {
    const timer = setTimeout(() => giveUp(), longestWait)
    return () => clearTimeout(timer)
  }, [])

  const read = (message: string) => {
    const { token, error } = parse(message)
    if (typeof token === 'string') onReceiveToken(token)
    else if (error !== undefined) onError()
  }
  return (
    <View aria-hidden style={styles.unseen}>
      <ScriptPage
        html={buildBotCheckPage(siteKey, RecaptchaConstants.SCRIPT)}
        baseUrl={captchaDomain}
        onMessage={read}
      />
    </View>
  )
}

function parse(message: string): { token?: unknown; error?: unknown } {
  try {
    return Object(JSON.parse(message))
  } catch (error) {
    return { error }
  }
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 0, height: 0, overflow: 'hidden', opacity: 0 },
})
