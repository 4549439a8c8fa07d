import type { ReactNode } from 'react';

import { RouteConstants } from '@/foundation/constants';
import { OnlyWith } from '@/navigation';
import { selectEnrollmentInfo } from '@/state/selectors/app-ui';

/** The later pages need to know who joins, which the first one asks. */
export const AfterStep1 = ({ children }: { children: ReactNode }) => (
  <OnlyWith
    needed={state => selectEnrollmentInfo(state).drivers_license}
    instead={{ pathname: RouteConstants.enrollmentStep1 }}
  >
    {children}
  </OnlyWith>
);
