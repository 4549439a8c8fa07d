import type { ErrorBoundaryProps } from 'expo-router';
import { Component, useEffect, type ReactNode } from 'react';

import { kmLogError, LogType } from '@/foundation/log';
import { ErrorBoundaryMessage } from '../modals/ErrorBoundaryMessage';

/** The screens that were drawn again by themselves, known by their `retry`: each failure mounts a new boundary. */
const retried = new WeakSet<ErrorBoundaryProps['retry']>();

/** Shows in place of what failed to draw. */
export function ErrorBoundary({ error, retry }: ErrorBoundaryProps) {
  useEffect(() => {
    const text = String(error);
    kmLogError(LogType.General, `Error Boundary Caught: ${text}`);
    // A view that was gone before its animation ended. Drawn again, the screen is whole.
    if (!text.includes('nonExistingValue') || retried.has(retry)) return;
    retried.add(retry);
    void retry();
  }, [error, retry]);

  return <ErrorBoundaryMessage onRetry={() => void retry()} />;
}

/** Keeps the failure of one screen away from the others, and from what stands around them. */
export class ScreenBoundary extends Component<{ children: ReactNode }, { failure?: { error: Error } }> {
  override state: { failure?: { error: Error } } = {};

  static getDerivedStateFromError = (error: Error) => ({ failure: { error } });

  retry = async () => this.setState({ failure: undefined });

  override render() {
    const { failure } = this.state;
    return failure ? <ErrorBoundary error={failure.error} retry={this.retry} /> : this.props.children;
  }
}
