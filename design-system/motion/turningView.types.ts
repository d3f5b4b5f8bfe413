import type { ViewProps } from 'react-native'

/** `duration`: of one turn, in milliseconds. */
export type TurningViewProps = ViewProps & { duration: number }
