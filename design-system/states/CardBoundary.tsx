import { Component, type ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { Logger } from '@/app-core/logging/Logger'
import { st } from '@/locales'

import { Text } from '../text/Text'

type Props = {
  /** What the card shows. Once it has changed, the card is tried again. */
  record: unknown
  children: ReactNode
}
type State = { hasFailed: boolean; record?: unknown }

/** A record that its card or row can't draw costs that one, and neither the others nor their page. */
export class CardBoundary extends Component<Props, State> {
  state: State = { hasFailed: false }

  static getDerivedStateFromProps = ({ record }: Props, state: State) =>
    record === state.record ? null : { record, hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    Logger.error('Failed to draw a card', { error })
  }

  render() {
    if (!this.state.hasFailed) return this.props.children
    // No alert: a screen reader comes by it as by the other cards.
    return (
      <Text variant="bodyMedium" color="contentSecondary" style={styles.stand}>
        {st.helpers.errorHelpers.generalAlertTitle()}
      </Text>
    )
  }
}

export type DrawRow = (row: { item: unknown }) => ReactNode

const Row = ({ draw, row }: { draw: DrawRow; row: { item: unknown } }) => draw(row)

/** Gives each row of a list a boundary of its own. */
export const withBoundary = (draw: DrawRow) =>
  function drawInBoundary(row: { item: unknown }) {
    return (
      <CardBoundary record={row.item}>
        <Row draw={draw} row={row} />
      </CardBoundary>
    )
  }

const styles = StyleSheet.create({ stand: { padding: 16 } })
