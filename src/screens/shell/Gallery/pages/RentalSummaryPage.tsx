/*
 * Shows the rental header, the location rows and the footer buttons with fixed content. Each
 * component appears twice, once with short English text and once with longer German text, so that
 * wrapping can be compared. Nothing here reacts to a press or keeps state.
 */
import { View } from 'react-native';

import { FooterButton, Text } from '@/design-system';
import { LocationDateInfo } from '@/components/LocationDateInfo';
import { RentalInfoWithImage } from '@/components/RentalInfoWithImage';
import { Colors } from '@/design-system/theme';

/** The sandbox draws it. */
const vehicle = '/images/cars/600/high/ECAR.png';

/**
 * The pairs differ in props as well as in language. Just the first header sets checkedIn and a
 * background colour, and just the second location row sets an icon colour. The footer buttons sit
 * in a View of their own: the first draws its top and bottom borders, the second its bottom one,
 * which leaves a single line between them.
 */
export function RentalSummaryPage() {
  return (
    <>
      <RentalInfoWithImage
        checkedIn
        title="See You Soon!"
        subtitle="CONFIRMATION NUMBER"
        confirmationNumberText="1184021965"
        carClass="Kovara Mini or similar*"
        image={vehicle}
        backgroundColor={Colors.secondary3}
      />
      <RentalInfoWithImage
        title="Sie sind eingecheckt!"
        subtitle="BESTÄTIGUNGSNUMMER"
        confirmationNumberText="1184021965"
        carClass="Kovara Grand Touring Kombi oder ähnliches Modell*"
        image={vehicle}
      />
      <LocationDateInfo
        title="Pick-up"
        location="Heathrow Airport"
        locationIcon="location10"
        locationRightIconName="chevronRight"
        date="Tue, 10 Jun, 09:00"
      />
      <LocationDateInfo
        title="Rückgabe"
        location="Flughafen Frankfurt am Main, Terminal 2, Ankunftsebene"
        locationIcon="location10"
        locationRightIconName="chevronRight"
        date="Donnerstag, 25. September 2025, 12:30 Uhr"
        locationIconColor={Colors.primary1}
      />
      <View>
        <FooterButton title="Rental policies" topBorder bottomBorder />
        <FooterButton
          title="Aktuelle oder bevorstehende Anmietung suchen"
          iconName="search"
          underText={<Text variant="bodySm">Mit Nachname und Bestätigungsnummer</Text>}
          bottomBorder
        />
      </View>
    </>
  );
}
