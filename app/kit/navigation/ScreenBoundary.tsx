import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportError } from '@/device/crashReports';
import { ScreenFailure } from './ScreenFailure';

/** A screen that throws takes only itself down. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    reportError(error, { componentStack });
  }

  override render() {
    return this.state.failed ? <ScreenFailure onRetry={() => this.setState({ failed: false })} /> : this.props.children;
  }
}
