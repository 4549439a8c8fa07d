/*
 * Builds the list card of one branch from what the search knows of it. Being sold out, closed or
 * unfit for a one-way trip decides the look of the button, whether it can be pressed, and which
 * notices stand under it. The presses go back to the caller together with the branch, so the card
 * itself keeps no state. The notices share one arrow position, worked out from the middle of the
 * card's button.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { AlertBanner, arrowSize } from '@/components/AlertBanner/AlertBanner';
import { Icon, Text, TextButton } from '@/design-system';
import { Colors, IconSize, Padding, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';
import { TripTypesList } from '@/state/constants/action-keys';
import { selectReservationTripType } from '@/state/selectors/app-ui';
import type { FoundBranch } from '@/state/selectors/filtered-locations';
import { useAppSelector } from '@/state/use-app-selector';
import { AfterHoursReturn } from '../AfterHoursModal/AfterHoursReturn';
import { LocationIndicator } from '../LocationIndicator/LocationIndicator';
import { BUTTON_MIDDLE, LocationListCard } from './LocationListCard';

export const SoldOutTestIds = {
  icon: 'iconId',
  text: 'textId',
} as const;

interface FoundBranchCardProps {
  branch: FoundBranch;
  /** It is the branch of the pressed pin. */
  isSelected?: boolean;
  /** The map looks for the return branch of a one-way trip. */
  isOneWayReturn: boolean;
  /** Takes the branch for the booking. */
  onPress: (branch: FoundBranch) => void;
  onLocationDetailsPress: (branch: FoundBranch) => void;
  /** Explains returns to a closed branch. */
  onPressAfterHoursAbout: (branch: FoundBranch) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A branch of the map, with what stands in the way of booking it. */
export function FoundBranchCard({
  branch,
  isSelected = false,
  isOneWayReturn,
  onPress,
  onLocationDetailsPress,
  onPressAfterHoursAbout,
  onLayout,
}: FoundBranchCardProps) {
  // Whether the car would be returned to this branch: on a round trip it is the pick-up branch
  // too, on a one-way trip just while the return branch is looked for. Otherwise returns after
  // hours are of no interest here.
  const endsHere = useAppSelector(selectReservationTripType) === TripTypesList.ROUND_TRIP || isOneWayReturn;
  const { name, address, additional_data, isSoldOut = false } = branch;
  // The empty object lets a branch without `additional_data` through; both parts are then
  // undefined.
  const { pickup_validity, dropoff_validity } = additional_data ?? {};
  // One of the two is enough. An empty object counts as well, since only its presence is tested.
  const hasValidity = Boolean(pickup_validity ?? dropoff_validity);
  const isClosed = Boolean(branch.isClosedAtPickup || branch.isClosedAtReturn);
  // The branch of the pressed pin is exempt: it gets neither the disabled button nor the one-way
  // notice.
  const isInvalidOneWay = Boolean(branch.isInvalidOneWay) && !isSelected;
  const take = () => onPress(branch);

  // Takes the branch just as the main button does, after a report of its own.
  const takeFlexibly = () => {
    trackActionForAdobe({ action: AnalyticsAction.locResultsFlexibleTravel });
    take();
  };

  // Being sold out goes before the one-way look, but `disabled` hangs on the one-way check alone.
  // So a branch that is merely sold out has an outlined button that still works. Of the notices,
  // closed shuts out the other two, even if it has no validity data and shows nothing itself; sold
  // out and one-way can appear together.
  return (
    <LocationListCard
      name={name}
      address={address?.street_addresses?.[0] ?? ''}
      buttonLook={isSoldOut ? 'outlined' : isInvalidOneWay ? 'dark' : 'filled'}
      disabled={isInvalidOneWay}
      onPress={take}
      onTextPress={() => onLocationDetailsPress(branch)}
      onLayout={onLayout}
      belowAddress={
        endsHere &&
        dropoff_validity?.validityType === 'VALID_AFTER_HOURS' && (
          <AfterHoursReturn onPress={() => onPressAfterHoursAbout(branch)} style={styles.afterHours} />
        )
      }
      belowButton={
        (isSoldOut || (isSelected && hasValidity)) && (
          <TextButton
            title={tx('locations_map_flexible_travel_button')}
            textSize="small"
            style={styles.flexibleTravel}
            onPress={takeFlexibly}
            testID="flexibleTravelBtn"
          />
        )
      }
    >
      {isClosed && hasValidity && (
        <View style={styles.closed}>
          <LocationIndicator location={branch} arrowRightPosition={ARROW_FROM_RIGHT} />
        </View>
      )}
      {!isClosed && isSoldOut && <SoldOut />}
      {!isClosed && isInvalidOneWay && <InvalidOneWay isOneWayReturn={isOneWayReturn} />}
    </LocationListCard>
  );
}

/**
 * `styles` and `ARROW_FROM_RIGHT` are declared further down. That works because they are read when
 * the notice is drawn, after the whole module has loaded; reading them at the top level here would
 * throw.
 */
const SoldOut = () => (
  <AlertBanner
    backgroundColor={Colors.secondary4}
    arrowRightPosition={ARROW_FROM_RIGHT}
    containerStyle={styles.notice}
  >
    <View style={styles.noticeRow}>
      <Icon name="soldOut" size={IconSize.small} testID={SoldOutTestIds.icon} />
      <Text variant="bodySmBold" flexStyle={styles.text} testID={SoldOutTestIds.text}>
        {tx('locations_map_sold_out')}
      </Text>
    </View>
  </AlertBanner>
);

const InvalidOneWay = ({ isOneWayReturn }: { isOneWayReturn: boolean }) => {
  // Title and reason are chosen as a pair, so that they speak of the same end of the trip. `as
  // const` keeps the exact text keys, which would otherwise widen to plain strings.
  const [title, reason] = isOneWayReturn
    ? ([
        'mapview_one_way_return_not_supported_yellow_tooltip',
        'mapview_return_location_not_supported_yellow_tooltip',
      ] as const)
    : ([
        'mapview_one_way_not_supported_yellow_tooltip',
        'mapview_pickup_location_not_supported_yellow_tooltip',
      ] as const);
  // The inner text sits within the outer one, so the bold title and the reason wrap as one
  // paragraph.
  return (
    <AlertBanner
      backgroundColor={Colors.utilityAlert}
      arrowRightPosition={ARROW_FROM_RIGHT}
      containerStyle={styles.notice}
    >
      <Text variant="bodySm" flexStyle={styles.noticeRow}>
        <Text variant="bodySmBold">{tx(title)}</Text> {tx(reason)}
      </Text>
    </AlertBanner>
  );
};

/** The notices point at the button of the card. */
const ARROW_FROM_RIGHT = BUTTON_MIDDLE - Spacing.nano - arrowSize;

/**
 * The side margin `Spacing.nano` of `notice` and `closed` is also taken off in `ARROW_FROM_RIGHT`,
 * which counts from the edge of the notice and not of the card. Change them together, or the
 * arrows miss the button.
 */
const styles = StyleSheet.create({
  flexibleTravel: { marginTop: Spacing.quark },
  afterHours: { marginTop: -Spacing.nano, paddingBottom: Padding.xxSmall },
  text: { flex: 1 },
  notice: { marginTop: 0, marginHorizontal: Spacing.nano, marginBottom: Spacing.nano },
  // The notice brings the room for its arrow.
  closed: { marginTop: -arrowSize, marginHorizontal: Spacing.nano, marginBottom: Spacing.nano },
  noticeRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingHorizontal: Padding.nano,
    paddingVertical: Padding.nano,
  },
});
