import { StyleSheet, View } from 'react-native'

import { Heading } from '@/design-system/text/Heading'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import type { SheetHandleProps } from '@/device/bottom-sheet/types'

import { BottomSheetHandleWithoutLabel } from './BottomSheetHandleWithoutLabel'

type Props = Partial<SheetHandleProps> & { title?: string }

/** The sheet's handle over the title of what the sheet holds. */
export const BottomSheetTitleHandle = ({ title, ...rest }: Props) => (
  <View {...rest}>
    <BottomSheetHandleWithoutLabel />
    {title ? <SheetTitle>{title}</SheetTitle> : null}
  </View>
)

/** The title by itself, where it scrolls with the content. */
export const SheetTitle = ({ children }: { children: string }) => (
  <View style={styles.titled}>
    <Heading variant="headingXXSmall" textCenter>
      {children}
    </Heading>
  </View>
)

const styles = StyleSheet.create({
  titled: {
    paddingHorizontal: 16,
    paddingBottom: 10,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.borderPrimary,
  },
})
