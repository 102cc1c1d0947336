import { Component, type ReactNode } from 'react'

interface Props {
  visible: boolean
  onBroken: () => void
  children: ReactNode
}

/** Closes a modal that can't be drawn, and leaves whatever is below as it was. */
export class ModalBoundary extends Component<Props, { broken: boolean }> {
  state = { broken: false }

  static getDerivedStateFromError = () => ({ broken: true })

  /** The next one is tried anew. */
  static getDerivedStateFromProps = ({ visible }: Props) => (visible ? null : { broken: false })

  componentDidCatch() {
    this.props.onBroken()
  }

  render() {
    return this.state.broken ? null : this.props.children
  }
}
