import { useState, type ReactNode } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { Redirect } from '@/navigation';
import { globalState } from '@/state/global-store';
import { selectEnrollmentInfo } from '@/state/selectors/app-ui';

/** The later pages need to know who joins. Whoever comes there by a link or a reload begins with the first one. */
export function AfterStep1({ children }: { children: ReactNode }) {
  const [isKnown] = useState(() => selectEnrollmentInfo(globalState()).drivers_license !== undefined);
  return isKnown ? children : <Redirect pathname={RouteConstants.enrollmentStep1} />;
}
