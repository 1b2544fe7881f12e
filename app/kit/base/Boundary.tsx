import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportError } from '@/device/crashReports';

interface Props {
  children: ReactNode;
  /** Without it, what has thrown just goes. */
  renderFailure?: (retry: () => void) => ReactNode;
  onFailure?: () => void;
}

/** What throws while it is drawn takes only itself down. */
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
