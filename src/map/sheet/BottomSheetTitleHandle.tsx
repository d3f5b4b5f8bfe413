import { StyleSheet, View } from 'react-native'

import { Heading } from '@/design-system/text/Heading'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import type { SheetHandleProps } from '@/device/bottom-sheet/types'

import { BottomSheetHandleWithoutLabel } from './BottomSheetHandleWithoutLabel'

type Props = Partial<SheetHandleProps> & { title?: string }

/** The sheet's handle over the title of what the sheet holds. */
export const BottomSheetTitleHandle = ({ title, style, ...rest }: Props) => (
  <View {...rest} style={[style, title ? styles.titled : null]}>
    <BottomSheetHandleWithoutLabel />
    {title ? (
      <Heading variant="headingXXSmall" style={styles.title}>
        {title}
      </Heading>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  titled: {
    paddingHorizontal: 16,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.borderPrimary,
  },
  title: { textAlign: 'center' },
})
