import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { column } from '@/design-system/layout/column'
import {
  LargeTitleScrollView,
  type LargeTitleScrollViewProps,
} from '@/design-system/scroll-screens/LargeTitleScrollView'
import { CheckBox } from '@/design-system/selection/CheckBox'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

type Props = Pick<LargeTitleScrollViewProps, 'onDismiss'> & {
  title: string
  /** The fields. */
  children: ReactNode
  disclaimer?: string
  buttonTestId?: string
  buttonText?: string
  onSubmit: () => void
  isLoading?: boolean
  /** Whether the rider may say yes or no to the disclaimer. */
  showCheckbox?: boolean
  checkboxChecked?: boolean
  onCheckboxChange?: (isChecked: boolean) => void
}

/** The frame that the steps of a sign-in share: fields on top, what they mean and the way on below. */
export function LoginInputForm({
  title,
  children,
  disclaimer,
  buttonTestId = 'continueButton',
  buttonText = st.common.buttonContinue(),
  onSubmit,
  isLoading,
  showCheckbox = false,
  checkboxChecked = true,
  onCheckboxChange,
  onDismiss,
}: Props) {
  return (
    <LargeTitleScrollView
      isDismissible
      onDismiss={onDismiss}
      title={title}
      largeTitleStyle={styles.title}
      scrollViewProps={{ contentContainerStyle: styles.content }}
    >
      <View style={styles.fields}>{children}</View>
      <View style={styles.footer}>
        {disclaimer ? (
          <View style={styles.disclaimer}>
            <Text
              variant="bodySmall"
              color="contentSecondary"
              flex1
              // The check box has the same text as its label: a screen reader would say it twice.
              aria-hidden={showCheckbox}
            >
              {disclaimer}
            </Text>
            {showCheckbox && (
              <CheckBox
                accessibilityLabel={disclaimer}
                selected={checkboxChecked}
                onPressed={() => onCheckboxChange?.(!checkboxChecked)}
              />
            )}
          </View>
        ) : null}
        <Button text={buttonText} testID={buttonTestId} isLoading={isLoading} onPress={onSubmit} />
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 0 },
  content: { ...column, gap: 16 },
  fields: { gap: 16 },
  footer: { flexGrow: 1, justifyContent: 'flex-end', gap: 16 },
  disclaimer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
})
