/*
 * Keeps the text of a money field as its own state and reports the amount behind it to the parent.
 * Typing goes through readBalance and a tap on a preset through writeBalance; both then set the
 * text and call onChange together, which keeps the two in step. The parent gives a value only at
 * the start and can't set the text later.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { Currency } from '@quillon/currency/Currency'
import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'
import { StripeCurrencyHelper } from '@quillon/currency/StripeCurrencyHelper'

import { controlRoles } from '@/design-system/accessibility/controlRoles'
import { TextField, type TextFieldProps } from '@/design-system/fields/TextField'
import { TagButton } from '@/design-system/selection/TagButton'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { formatPreset, readBalance, writeBalance } from '../rules/balanceText'

type Props = Omit<TextFieldProps, 'onChange' | 'value' | 'forcedValue' | 'type'> & {
  currency: Currency
  /** Amounts to pick instead of typing, in minor units as all amounts here. */
  presets?: readonly number[]
  /**
   * Read once, when the field mounts. onChange isn't called for it, so the parent has to start
   * from the same amount. Left out, the field is empty.
   */
  initialValue?: number
  onChange: (amount: number) => void
  variant?: 'small' | 'large'
  containerStyle?: StyleProp<ViewStyle>
}

/** Takes an amount of money. It always reports what the field shows. */
export function BalanceInput({
  currency,
  presets = [],
  initialValue,
  onChange,
  variant = 'small',
  containerStyle,
  ...field
}: Props) {
  const [text, setText] = useState(() =>
    initialValue === undefined ? '' : writeBalance(initialValue, currency).text,
  )
  // The preset that was tapped, not one that happens to match: typing 10 doesn't mark the $10
  // preset.
  const [picked, setPicked] = useState<number>()
  const isLarge = variant === 'large'

  function type(typed: string) {
    const balance = readBalance(typed, currency)
    // A refused change leaves the text, the picked preset and the parent as they were. In usd,
    // "12.34" with a further 5 makes "12.345", which has too many decimals, so the field keeps
    // "12.34".
    if (!balance) return
    setPicked(undefined)
    setText(balance.text)
    onChange(balance.amount)
  }
  function pick(preset: number) {
    // A second tap takes the preset back. With 1000 picked, tapping it again reports 0 and unmarks
    // it, while tapping 2000 reports 2000 and moves the mark there.
    const isPicked = preset === picked
    const { text: shown, amount } = writeBalance(isPicked ? 0 : preset, currency)
    setPicked(isPicked ? undefined : preset)
    setText(shown)
    onChange(amount)
  }

  return (
    <View style={[styles.column, containerStyle]}>
      <TextField
        testID="balance"
        {...field}
        type="number"
        inputMode={StripeCurrencyHelper.isZeroDecimal(currency) ? 'numeric' : 'decimal'}
        forcedValue={text}
        onChange={type}
        leftSlot={
          <Text pointerEvents="none" variant={isLarge ? 'headingLarge' : 'bodyMedium'}>
            {CurrencyHelper.getCurrencySymbol(currency)}
          </Text>
        }
        inputStyle={isLarge && styles.large}
      />
      {presets.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.strip}
          contentContainerStyle={styles.presets}
        >
          {presets.map((preset) => (
            <TagButton
              key={preset}
              {...controlRoles.toggleButton(preset === picked)}
              text={formatPreset(preset, currency)}
              active={preset === picked}
              onPress={() => pick(preset)}
              tagStyle={styles.preset}
            />
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  large: { fontSize: 32, fontFamily: 'Inter-700' },
  strip: { marginHorizontal: -8 },
  // Room for the ring of a keyboard's focus.
  presets: { gap: 8, padding: 8 },
  preset: { paddingHorizontal: 16, backgroundColor: ThemeColors.backgroundPrimary },
})
