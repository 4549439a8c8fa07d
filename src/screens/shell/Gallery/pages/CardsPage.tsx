/*
 * Gathers cards and rows from several screens on one tinted background, filled with fixed sample
 * data. Many come twice, once with short English texts and once with long German ones, so that
 * wrapping and cut-off texts can be judged together. The components are the ones the real screens
 * import, so a change to one of them shows here as well.
 */
import { View } from 'react-native';

import { KeepTrackOfReservation } from '@/components/KeepTrackOfReservation';
import { InfoRow, PressableCardWithRightIcon } from '@/design-system';
import { Colors, IconSize, Spacing } from '@/design-system/theme';
import { LocationListCard } from '@/screens/location/LocationList/LocationListCard';
import { AddToWallet } from '@/screens/loyalty/RewardsAndBenefits/AddToWallet';
import { PastTripCard } from '@/screens/rentals/shared/PastTripCard';
import { RentalFooterCtas } from '@/screens/rentals/shared/RentalFooterCtas';
import { Section } from '../Section';

/**
 * Shared by both pressable cards, so that they differ only in their texts and the checkedIn state.
 * The const assertion keeps the icon name a literal type.
 */
const chevron = { name: 'chevronRight', size: IconSize.large, color: Colors.primary1 } as const;
/**
 * Stands in wherever a card wants a handler; the checkbox of the reservation card therefore stays
 * checked when pressed.
 */
const press = () => undefined;

/**
 * The three location cards differ in more than their texts: the first leaves the button look to
 * its default and has no handler for its text, the second is outlined, the third dark and
 * disabled. The last Section is given onColor because the footer buttons are shown on green.
 */
export function CardsPage() {
  return (
    <View style={{ gap: Spacing.nano, backgroundColor: Colors.secondary3 }}>
      <PressableCardWithRightIcon
        checkedIn
        title="Heathrow Airport"
        subtitle="Tue, 10 Jun, 09:00"
        subtitleTextVariant="bodySm"
        iconProps={chevron}
      />
      <PressableCardWithRightIcon
        title="Flughafen Frankfurt am Main, Terminal 2, Ankunftsebene"
        titleTextColor={Colors.primary1}
        iconProps={chevron}
      />
      <PastTripCard
        title="10 JUN - 14 JUN 2025"
        subtitle="Heathrow Airport"
        rentalAgreementNumber="7F2K9Q"
        vehicleModel="Kovara Mini"
        onPress={press}
      />
      <PastTripCard
        title="DONNERSTAG, 25. SEPTEMBER – MITTWOCH, 1. OKTOBER 2025"
        subtitle="Flughafen Frankfurt am Main, Terminal 2"
        rentalAgreementNumber="7F2K9Q"
        vehicleModel="Kovara Grand Touring Kombi Allrad"
        onPress={press}
      />
      <View>
        <LocationListCard name="Heathrow Airport" address="Northern Perimeter Road" onPress={press} />
        <LocationListCard
          name="Frankfurt Flughafen Terminal 2"
          address="Hugo-Eckener-Ring, Ankunftsebene, 60549 Frankfurt am Main, Deutschland"
          buttonLook="outlined"
          onPress={press}
          onTextPress={press}
        />
        <LocationListCard
          name="Northport"
          address="1 Main Road"
          buttonLook="dark"
          disabled
          onPress={press}
          onTextPress={press}
        />
      </View>
      <KeepTrackOfReservation
        title="Behalten Sie Ihre Reservierung im Blick"
        label="Diese Reservierung in der App speichern"
        checkBoxStatus="checked"
        handleSwitchCheckBoxStatus={press}
        onIconPressed={press}
      />
      <Section title="Rows">
        <InfoRow leftText="Rental agreement" rightText="7F2K9Q" />
        <InfoRow
          leftText="Total"
          rightText="£120.40"
          leftTextVariant="bodyBold"
          rightTextVariant="bodyBold"
        />
      </Section>
      <AddToWallet onPress={press} />
      <Section title="Below a list" onColor>
        <RentalFooterCtas
          firstCtaLabel="Ich finde meine Anmietung nicht"
          secondCtaLabel="Reservierung starten"
          thirdCtaLabel="Kundenservice unter der Nummer Ihrer Region anrufen"
        />
      </Section>
    </View>
  );
}
