import { Component, type PropsWithChildren } from 'react';
import { errorReporting } from '@corvane/platform/errorReporting';
import { FatalErrorPage } from './FatalErrorPage';

/** The last thing between a rendering failure and an empty screen: reports it and offers a way back. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    errorReporting.captureException(error);
  }

  render() {
    return this.state.hasFailed ? (
      <FatalErrorPage onRetry={() => this.setState({ hasFailed: false })} />
    ) : (
      this.props.children
    );
  }
}
