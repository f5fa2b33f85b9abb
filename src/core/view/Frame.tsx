import { Component, type ReactNode } from 'react';

interface Props {
  /** In place of what cannot be drawn; `retry` draws it again. */
  instead: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** Keeps a fault in drawing to what it holds. */
export class Frame extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });

  override render() {
    const { instead, children } = this.props;
    return this.state.isBroken ? instead(() => this.setState({ isBroken: false })) : children;
  }
}
