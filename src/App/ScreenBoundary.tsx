import { Component, type ReactNode } from 'react'
import { PlainPage } from './PlainPage'

/** What goes wrong while a screen draws stays on that screen. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { broken: boolean }> {
  state = { broken: false }

  static getDerivedStateFromError = () => ({ broken: true })

  render() {
    if (!this.state.broken) return this.props.children
    return (
      <PlainPage
        title="화면을 보여 드리지 못했어요"
        button={{ text: '다시 시도', onPress: () => this.setState({ broken: false }) }}
      />
    )
  }
}
