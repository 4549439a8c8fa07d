/*
 * Draws the block with a branch's name, address and phone number, a star button and the buttons
 * for directions. It works nothing out itself: useLocationDetailsSection turns the branch and the
 * driving callback into texts, flags and press handlers, and the markup places them. Phone number,
 * after-hours entry, star and terminal button each depend on a value from that hook, while the
 * button for driving directions is there for every branch. The text size decides whether the texts
 * and the star stand side by side or one above the other.
 */
import { View } from 'react-native';

import type { Branch } from '@/client-library/records';
import { Button, Text, TextButton } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { useTextSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { AfterHoursReturn } from '../AfterHoursModal/AfterHoursReturn';
import { IconWithTextButton } from './IconWithTextButton';
import { locationDetailsSectionTestIds, styles } from './styles';
import { useLocationDetailsSection } from './useLocationDetailsSection';

interface LocationDetailsSectionProps {
  /**
   * Required, so the caller has to wait until the branch is loaded before it renders this block.
   */
  locationDetails: Branch;
  /**
   * Goes through the hook first: the button calls the handler that the hook returns, not this
   * function directly.
   */
  getDrivingDirections: () => void;
  /** "locationDetailsSectionContainer" when absent. */
  testId?: string;
}

/** Where the branch is, and how to reach it. */
export function LocationDetailsSection({
  locationDetails,
  getDrivingDirections,
  testId = locationDetailsSectionTestIds.locationDetailsSectionContainer,
}: LocationDetailsSectionProps) {
  // The only source of what is shown below, so a new row needs its text, flag and handler there
  // first.
  const section = useLocationDetailsSection({ locationDetails, getDrivingDirections });
  // In a row the texts take four shares of the width and the star one. With large text both flex
  // styles are dropped, because in a column they would divide the height instead.
  const { isTextLarge } = useTextSize();
  // The double negation before the phone matters: an empty string would otherwise become a child
  // of the View itself, and React Native accepts strings only inside a Text.
  return (
    <ReservationSection title={tx('location_details_info_header')} testID={testId}>
      <View style={styles.section}>
        <View style={[styles.branch, isTextLarge && styles.branchInColumn]}>
          <View style={!isTextLarge && styles.branchTexts}>
            <Text variant="headingLg" accessibilityRole="header">
              {section.name}
            </Text>
            <Text>{section.address}</Text>
            {!!section.phone && (
              <TextButton
                title={section.phone}
                textSize="body"
                onPress={section.onPhoneNumberPress}
                style={styles.phone}
                testID={locationDetailsSectionTestIds.locationDetailsSectionPhoneNumber}
              />
            )}
            {section.hasAfterHoursReturn && (
              <AfterHoursReturn
                onPress={section.onAfterHoursReturnPress}
                style={styles.afterHours}
                testID={locationDetailsSectionTestIds.locationDetailsSectionAfterHours}
              />
            )}
          </View>
          {section.canBeFavorite && (
            <IconWithTextButton
              iconName="star1"
              label={tx(
                section.isFavorite
                  ? 'location_details_favorited_title'
                  : 'location_details_not_favorited_title',
              )}
              variant={section.isFavorite ? 'primary' : 'secondary'}
              style={[styles.favorite, !isTextLarge && styles.favoriteInRow]}
              onPress={section.onPressToFavorite}
              testId={locationDetailsSectionTestIds.locationDetailsSectionFavorites}
            />
          )}
        </View>
        <Button
          label={tx('dashboard_upcoming_rental_cell_get_directions_title')}
          variant="secondary"
          width="100%"
          leftIconName="directionSign"
          onPress={section.onDrivingDirectionsPress}
          testID={locationDetailsSectionTestIds.locationDetailsSectionDrivingDirections}
        />
        {section.hasTerminalDirections && (
          <Button
            label={tx('terminal_directions_title')}
            variant="secondary"
            width="100%"
            leftIconName="personLuggage"
            onPress={section.onDirectionsFromTerminalPress}
            testID={locationDetailsSectionTestIds.locationDetailsSectionDirectionsFromTerminal}
          />
        )}
      </View>
    </ReservationSection>
  );
}
