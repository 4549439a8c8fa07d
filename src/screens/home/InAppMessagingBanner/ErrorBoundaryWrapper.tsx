import { Component, type ReactNode } from 'react';

import { kmLogError, LogType } from '@/foundation/log';

interface ErrorBoundaryWrapperProps {
  children?: ReactNode;
  /** What takes the children's place once they fail to draw; nothing when absent. */
  fallback?: ReactNode;
}

/** Keeps a part that draws what others write from taking the screen down with it. */
export class ErrorBoundaryWrapper extends Component<ErrorBoundaryWrapperProps, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  override componentDidCatch(error: Error) {
    kmLogError(LogType.General, 'Utility ErrorBoundary caught error', error);
  }

  override render() {
    const { children, fallback = null } = this.props;
    return this.state.hasError ? fallback : children;
  }
}
