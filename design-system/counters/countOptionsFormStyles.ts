import { StyleSheet } from 'react-native'

import { ThemeColors } from '../theme/ThemeColors'

/** The form and what stands in its place while it loads are laid out alike. */
export const countOptionsFormStyles = StyleSheet.create({
  contentContainer: { paddingHorizontal: 16 },
  listItem: { paddingHorizontal: 0, marginTop: 8 },
  bar: { borderTopWidth: 0, backgroundColor: ThemeColors.backgroundSecondary },
  button: { marginBottom: 8 },
  subHeader: { marginVertical: 8 },
})
