import type { ViewProps } from 'react-native'

export type GradientViewProps = ViewProps & { colors: readonly string[] }
