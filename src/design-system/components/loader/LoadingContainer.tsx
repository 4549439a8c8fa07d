import type { ReactNode } from 'react';

import { Loader } from './Loader';

interface LoadingContainerProps {
  /** Shows a loader in place of the content. */
  isLoading: boolean;
  children?: ReactNode;
}

export function LoadingContainer({ isLoading, children }: LoadingContainerProps) {
  return isLoading ? <Loader loaderSize="medium" /> : children;
}
