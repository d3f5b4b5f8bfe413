import { StyleSheet } from 'react-native'

import { ThemeColors } from '../theme/ThemeColors'

/** The form and what stands in its place while it loads are laid out alike. */
export const countOptionsFormStyles = StyleSheet.create({
  container: { flex: 1, width: '100%', backgroundColor: ThemeColors.backgroundSecondary },
  contentContainer: { paddingHorizontal: 16 },
  listItem: { paddingHorizontal: 0, marginTop: 8 },
  button: { marginHorizontal: 16, marginTop: 16, marginBottom: 8 },
  subHeader: { marginVertical: 8 },
})
