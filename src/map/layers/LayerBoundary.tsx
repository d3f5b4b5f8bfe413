import { Component, type ReactNode } from 'react'

import { Logger } from '@/app-core/logging/Logger'

type Props = {
  /** Names the layer in the report. */
  name: string
  children: ReactNode
}

/** Lets a layer that can't be drawn leave the map and the other layers alone. */
export class LayerBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: unknown) {
    Logger.error('Failed to draw a layer of the map', { error, extra: { layer: this.props.name } })
  }

  render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
