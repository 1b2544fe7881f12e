import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportError } from '@/device/crashReports';

interface Props {
  children: ReactNode;
  /** Without it, the children that threw simply disappear. */
  renderFailure?: (retry: () => void) => ReactNode;
  onFailure?: () => void;
}

/** If its children throw while they are drawn, only they fail and not the whole app. */
export class Boundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  private readonly retry = () => this.setState({ failed: false });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    reportError(error, { componentStack });
    this.props.onFailure?.();
  }

  override render() {
    return this.state.failed ? this.props.renderFailure?.(this.retry) : this.props.children;
  }
}
