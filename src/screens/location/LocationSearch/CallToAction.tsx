/*
 * Renders a wide button that, by its variant, either dials the contact from the store or leads to
 * the map at the current location. Label and icon come from a constant table, the action from a
 * second one with the same keys inside the hook.
 */
import { Button, type IconName } from '@/design-system';
import { dialNumber } from '@/foundation/links';
import { useMyCurrentLocation } from '@/hooks/useMyCurrentLocation';
import { tx, type TextKey } from '@/localization';
import { selectContactUs } from '@/state/selectors/support';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * The keys are the allowed variants; a new one also needs its action in useCallToAction.
 */
const ctaContent = {
  callUs: { title: 'locations_empty_query_call_title', icon: 'phone1' },
  currentLocation: { title: 'locations_empty_query_nearby_title', icon: 'sendLocation' },
} as const satisfies Record<string, { title: TextKey; icon: IconName }>;

interface CallToActionProps {
  variant: keyof typeof ctaContent;
}

/** Another way to a branch when the search finds none. */
export function CallToAction({ variant }: CallToActionProps) {
  const { title, icon, onButtonPress } = useCallToAction(variant);
  return (
    <Button variant="secondary" width="100%" leftIconName={icon} label={tx(title)} onPress={onButtonPress} />
  );
}

function useCallToAction(variant: CallToActionProps['variant']) {
  const contactUs = useAppSelector(selectContactUs);
  const { checkFGLocationPermissionAndGoToMap } = useMyCurrentLocation();
  // Nothing is dialled here: dialNumber hands back a function, which runs on the press.
  const onButtonPress = {
    callUs: dialNumber(contactUs),
    currentLocation: checkFGLocationPermissionAndGoToMap,
  }[variant];
  // The wrapper keeps the press event from the action and drops its result.
  return { ...ctaContent[variant], onButtonPress: () => void onButtonPress() };
}
