/*
 * Draws a placeholder step whose title, close modal and next route come from a table keyed by
 * route name. One component can so serve several routes, and a route without an entry gets the
 * plain start.
 */
import { useRoute } from 'expo-router';

import { Text } from '@/design-system';
import { Padding } from '@/design-system/theme';
import { ModalIds, type ModalId, type RouteName } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { CheckInStep } from '../shared/CheckInStep';

interface Stub {
  title: string;
  step?: number;
  closeModalId: ModalId;
  next: RouteName;
  hasDrawer?: boolean;
}

/** Stands at a step whose screen is still to be built, and leads on and out as that screen will. */
export function StubStep() {
  // The name decides two things: which stub is used and, by its prefix, whether the step belongs
  // to a change after check-in.
  const { name } = useRoute();
  // What remains in frame (step, closeModalId and hasDrawer) goes to CheckInStep as it is, so a
  // new field of Stub lands there too.
  const { title, next, ...frame } = stubs[name] ?? start;
  return (
    <CheckInStep
      {...frame}
      title={title}
      isModify={name.startsWith('postCheckIn')}
      buttons={{ handleOnContinuePress: () => navigateTo({ pathname: next }) }}
      contentStyle={{ padding: Padding.xxSmall }}
    >
      <Text>This step is not ready yet.</Text>
    </CheckInStep>
  );
}

const start: Stub = { title: 'Check-in', closeModalId: ModalIds.checkInCloseStart, next: 'headStart' };
const driver: Stub = {
  title: 'Driver',
  step: 1,
  closeModalId: ModalIds.checkInCloseHeadStart,
  next: 'confirmReservationDetails',
  hasDrawer: true,
};
/**
 * Partial makes a lookup possibly undefined, which is why the component needs its fallback.
 */
const stubs: Partial<Record<string, Stub>> = {
  headStart: driver,
  postCheckInHeadStart: { ...driver, next: 'postCheckInConfirmReservation' },
};
