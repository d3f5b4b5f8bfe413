/*
 * Wraps TextField with a button that switches its type between 'password' and 'text'. Only that
 * switch is kept here; the value and its handlers pass straight through.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { st } from '@/locales'

import { TextField, type TextFieldProps } from './TextField'
import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { ToggleButton } from '../toggles/ToggleButton'

/**
 * These two are set after the props are spread, so callers cannot give them; capitalising and
 * correction are set before, so callers can.
 */
export type PasswordFieldProps = Omit<TextFieldProps, 'type' | 'rightSlot'>

/** A text that only shows while the rider wants to see it. */
export function PasswordField(props: PasswordFieldProps) {
  // Each newly mounted field starts out hidden.
  const [isShown, setShown] = useState(false)
  return (
    <TextField
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      type={isShown ? 'text' : 'password'}
      rightSlot={
        <ToggleButton
          aria-label={st.form.fields.password.passwordToggleLabel()}
          hitSlop={4}
          onPress={() => setShown(!isShown)}
          style={styles.toggle}
        >
          <GlyphIconWrapper icon={isShown ? 'eye-slash' : 'eye'} size={isShown ? 20 : 18} />
        </ToggleButton>
      }
    />
  )
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
})
