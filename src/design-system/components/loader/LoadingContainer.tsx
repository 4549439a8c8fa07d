// Filled next.
import type { ReactNode } from 'react';

export interface LoadingContainerProps {
  /** Shows a loader in place of the content. */
  isLoading: boolean;
  children?: ReactNode;
}

export function LoadingContainer({ children }: LoadingContainerProps) {
  return children;
}
