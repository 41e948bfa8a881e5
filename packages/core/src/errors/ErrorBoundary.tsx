import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { createTraceRecord } from '../server/traceError';
import type { ErrorScreenProps } from './ErrorScreen';

type ErrorBoundaryProps = {
  errorScreen: ComponentType<ErrorScreenProps>;
  userIdfetcher: () => Promise<number | undefined>;
  putMethod: (request: { additionalURL: string; data: unknown }) => Promise<unknown>;
  /** Finds the path that takes the report; empty when there is none. */
  additionalURL: () => Promise<string>;
  children?: ReactNode;
};

type ErrorBoundaryState = { error: Error | null };

/** Shows a screen in place of a tree that failed to draw, and reports the failure. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  state: ErrorBoundaryState = { error: null };

  static getDerivedStateFromError(error: unknown): ErrorBoundaryState {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }

  componentDidCatch(error: Error, info: ErrorInfo) {
    this.report(error, info).catch((failure) => console.warn('Error report not sent', failure));
  }

  private async report(error: Error, { componentStack }: ErrorInfo) {
    const { userIdfetcher, putMethod } = this.props;
    const additionalURL = await this.props.additionalURL();
    if (!additionalURL) return;

    const userId = await userIdfetcher().catch(() => undefined);
    await putMethod({
      additionalURL,
      data: createTraceRecord({ message: error.message, cause: componentStack, userId }),
    });
  }

  private reload = () => this.setState({ error: null });

  render() {
    const { error } = this.state;
    if (!error) return this.props.children;

    const { errorScreen: Screen } = this.props;
    return <Screen errorMessage={error.message} onReloadPress={this.reload} />;
  }
}
