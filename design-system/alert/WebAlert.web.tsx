import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { Modal, ScrollView, StyleSheet, View } from 'react-native'

import { AlertButtonStyle, type AlertButton } from '@/device/alert/types'
import { WebAlertStore } from '@/device/alert/WebAlertStore'
import { textEnlargement } from '@/device/font-scale'
import { st } from '@/locales'

import { Button } from '../buttons/Button'
import type { ButtonVariant } from '../buttons/buttonStyles'
import { Text } from '../text/Text'
import { Shadows } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

const looks: Record<AlertButtonStyle, ButtonVariant> = {
  [AlertButtonStyle.Default]: 'primary',
  [AlertButtonStyle.Cancel]: 'secondary',
  [AlertButtonStyle.Destructive]: 'primaryDanger',
}

/**
 * The browser's alert dialog. It takes the keyboard's focus and gives it back, so a screen reader
 * reads title and message when it opens, and only a button closes it, as on a phone.
 */
export const WebAlert = observer(function WebAlert() {
  const { showAlert, id, title, message, buttons } = WebAlertStore
  const firstButton = useRef<View>(null)
  if (!showAlert) return null

  const defaultButton: AlertButton = { text: st.common.alertOk() }
  const press = (button: AlertButton) => {
    WebAlertStore.clearAlert()
    button.onPress?.()
  }

  return (
    // A dialog of its own for each alert, as only a new one is read out.
    <Modal
      key={id}
      transparent
      visible
      animationType="fade"
      // A message too long for the page can be scrolled, and would take the focus.
      onShow={() => firstButton.current?.focus()}
      aria-labelledby="alert-title"
      aria-describedby="alert-message"
    >
      <View style={styles.backdrop}>
        <View style={styles.dialog}>
          <ScrollView contentContainerStyle={styles.texts}>
            <Text id="alert-title" role="heading" variant="headingXXSmall">
              {title}
            </Text>
            {message ? (
              <Text id="alert-message" variant="bodyMedium" color="contentSecondary">
                {message}
              </Text>
            ) : null}
          </ScrollView>
          <View style={styles.buttons}>
            {(buttons?.length ? buttons : [defaultButton]).map((button, index) => (
              <Button
                key={index}
                ref={index === 0 ? firstButton : undefined}
                size="medium"
                variant={looks[button.style ?? AlertButtonStyle.Default]}
                text={button.text}
                onPress={() => press(button)}
                style={styles.button}
              />
            ))}
          </View>
        </View>
      </View>
    </Modal>
  )
})

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(18, 22, 38, 0.5)',
  },
  dialog: {
    width: '100%',
    maxWidth: 340,
    maxHeight: '100%',
    borderRadius: 16,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.high,
  },
  texts: { gap: 8, padding: 24, paddingBottom: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 24, paddingTop: 16 },
  /** Side by side while their texts have room. */
  button: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 120 * textEnlargement,
    minWidth: 'auto',
    paddingHorizontal: 16,
  },
})
