import { useState } from 'react'
import { Image, StyleSheet } from 'react-native'

import { TransitionView } from '../motion/TransitionView'

type Props = { uri: string; onError: () => void }

/** A picture from outside that fades in when it has come, and fills what it stands in. */
export function FadingImage({ uri, onError }: Props) {
  const [isLoaded, setLoaded] = useState(false)
  return (
    <TransitionView
      property="opacity"
      duration={150}
      style={[StyleSheet.absoluteFill, { opacity: isLoaded ? 1 : 0 }]}
    >
      <Image
        source={{ uri }}
        resizeMode="cover"
        onLoad={() => setLoaded(true)}
        onError={onError}
        style={StyleSheet.absoluteFill}
      />
    </TransitionView>
  )
}
