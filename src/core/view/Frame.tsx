import { Component, type ReactNode } from 'react';

interface Props {
  /** In place of what cannot be drawn; `retry` draws it again. */
  instead: (retry: () => void) => ReactNode;
  /** Another value draws it again, too. */
  of?: unknown;
  children: ReactNode;
}

/** Keeps a fault in drawing to what it holds. */
export class Frame extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidUpdate({ of }: Props) {
    if (this.state.isBroken && of !== this.props.of) this.retry();
  }

  retry = () => this.setState({ isBroken: false });

  override render() {
    return this.state.isBroken ? this.props.instead(this.retry) : this.props.children;
  }
}
