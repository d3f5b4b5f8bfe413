import { useRef } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

import { NotificationType } from '@/device/haptics/types'
import { screenReader } from '@/device/screen-reader'
import { st } from '@/locales'

import type { FormErrors, FormFieldDefinition } from './FormFieldDefinition'
import { HapticsHelper } from '../pressables/HapticsHelper'
import { SectionHeading } from '../text/SectionHeading'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type ErrorSummaryProps = ViewProps & {
  fields: readonly Pick<FormFieldDefinition, 'key' | 'label'>[]
  errors: FormErrors
}

/**
 * Everything that is wrong with a form, in the order of its fields. With a `key` for each attempt to submit
 * it calls for attention each time, also when the same is still wrong. What goes wrong later, while the rider
 * types, takes no focus from them.
 */
export function ErrorSummary({ fields, errors, style, ...rest }: ErrorSummaryProps) {
  const labels = new Map(fields.map(({ key, label }) => [key, label]))
  const keys = [...new Set([...labels.keys(), ...Object.keys(errors)])]
  const messages = keys.flatMap((key) => {
    const error = errors[key]
    return error ? [[labels.get(key), error.message].filter(Boolean).join(': ')] : []
  })
  const box = useRef<View>(null)
  const isAttentionDue = useRef(messages.length > 0)
  if (!messages.length) return null

  const appear = () => {
    if (!isAttentionDue.current || !box.current) return
    isAttentionDue.current = false
    HapticsHelper.notificationAsync(NotificationType.Error).catch(() => undefined)
    screenReader.focus(box.current)
  }
  const { summaryPlural, summarySingular } = st.components.errorSummary
  return (
    <View accessible {...rest} ref={box} onLayout={appear} style={[styles.box, style]}>
      <SectionHeading variant="negativeHighContrast" pb8>
        {messages.length > 1 ? summaryPlural({ errorCount: messages.length }) : summarySingular()}
      </SectionHeading>
      {messages.map((message, index) => (
        <View key={index} style={[styles.row, index < messages.length - 1 && styles.spaced]}>
          <Text aria-hidden variant="negativeHighContrast" pr8>
            •
          </Text>
          <Text variant="negativeHighContrast" flexShrink1>
            {message}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 8, backgroundColor: ThemeColors.negativeLowContrast },
  row: { flexDirection: 'row', paddingLeft: 8 },
  spaced: { paddingBottom: 8 },
})
