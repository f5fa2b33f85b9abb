import { Component, type ReactNode } from 'react';

interface Props {
  /** Replaces content that cannot be drawn; `retry` draws the content again. */
  instead: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** An error boundary: an error in its content does not affect the views around it. */
export class Frame extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });

  override render() {
    const { instead, children } = this.props;
    return this.state.isBroken ? instead(() => this.setState({ isBroken: false })) : children;
  }
}
