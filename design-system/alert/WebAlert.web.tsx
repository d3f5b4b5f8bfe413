import { observer } from 'mobx-react-lite'
import { Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'

import { AlertButtonStyle, type AlertButton } from '@/device/alert/types'
import { WebAlertStore } from '@/device/alert/WebAlertStore'
import { st } from '@/locales'

import { Shadows } from '../theme/fixedStyles'
import { ThemeColors } from '../theme/ThemeColors'

const textColors = {
  [AlertButtonStyle.Default]: ThemeColors.interactivePrimary,
  [AlertButtonStyle.Cancel]: ThemeColors.contentSecondary,
  [AlertButtonStyle.Destructive]: ThemeColors.negativePrimary,
}

/**
 * The browser's alert dialog. It takes the keyboard's focus and gives it back, so a screen reader
 * reads title and message when it opens, and only a button closes it, as on a phone.
 */
export const WebAlert = observer(function WebAlert() {
  const { showAlert, title, message, buttons } = WebAlertStore
  if (!showAlert) return null

  const press = (button: AlertButton) => {
    WebAlertStore.clearAlert()
    button.onPress?.()
  }

  return (
    <Modal transparent visible aria-labelledby="alert-title" aria-describedby="alert-message">
      <View style={styles.backdrop}>
        <View style={styles.dialog}>
          <ScrollView contentContainerStyle={styles.texts}>
            <Text id="alert-title" role="heading" style={styles.title}>
              {title}
            </Text>
            {message ? (
              <Text id="alert-message" style={styles.message}>
                {message}
              </Text>
            ) : null}
          </ScrollView>
          <View style={styles.buttons}>
            {(buttons?.length ? buttons : [{ text: st.common.alertOk() }]).map((button, index) => (
              <Pressable
                key={index}
                role="button"
                onPress={() => press(button)}
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              >
                <Text style={[styles.buttonText, { color: textColors[button.style ?? 'default'] }]}>
                  {button.text}
                </Text>
              </Pressable>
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
  title: { fontSize: 18, lineHeight: 24, fontWeight: '600', color: ThemeColors.contentPrimary },
  message: { fontSize: 16, lineHeight: 24, color: ThemeColors.contentSecondary },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', padding: 8 },
  button: {
    minHeight: 48,
    minWidth: 64,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 8,
  },
  pressed: { backgroundColor: ThemeColors.backgroundSecondary },
  buttonText: { fontSize: 16, lineHeight: 24, fontWeight: '600', textAlign: 'center' },
})
