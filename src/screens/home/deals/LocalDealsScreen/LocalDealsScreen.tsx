/*
 * Shows the deals from useLocalDeals as one list with two sections, cards for local deals and rows
 * for international ones. The title of a section decides both its heading and the kind of its
 * items. While no section has an item, the list gives way to NoDeals, but only once the request is
 * answered; until then the body stays empty. A press on an item runs the handler that goToDetails
 * made for its cid.
 */
import { SectionList, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Screen, Text } from '@/design-system';
import { navigateBack } from '@/navigation';
import { tapsOnList } from '@/platform/taps';
import { DealsStatus, DealsType } from '../deal-entry';
import { DealsHeader } from '../DealsHeader';
import { Deal } from './Deal';
import { InternationalDeal } from './InternationalDeal';
import { NoDeals } from './NoDeals';
import { NoLocalDeals } from './NoLocalDeals';
import { LocalDealsTestIds, styles } from './styles';
import { useLocalDeals, type DealsSection } from './useLocalDeals';

/** The promotions for the user's country. */
export function LocalDealsScreen() {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { sections, goToDetails, startReservation, hasWeekendSpecial, isAnswered } = useLocalDeals();

  // SectionList asks for the header of an empty section too. That is how the notice about missing
  // local deals can stand above the international ones although its own section has no items.
  const header = ({ title, data, messages, displayName }: DealsSection) => {
    if (title === DealsType.LocalDeals) {
      // Both sections carry the same messages of the feed, so the code is looked up under the
      // local deals alone. The weekend special counts as a local deal: with it in the list the
      // notice is left out, even if the feed reports none.
      const hasNone = messages.some(({ code }) => code === DealsStatus.NoLocalDeals);
      return hasNone && !hasWeekendSpecial ? <NoLocalDeals /> : null;
    }
    // Otherwise a heading would stand there with nothing below it.
    if (data.length === 0) return null;
    return (
      <View style={styles.heading}>
        <Text variant="headingLg" accessibilityRole="header">
          {displayName}
        </Text>
      </View>
    );
  };

  return (
    <Screen
      scrolls={false}
      header={<DealsHeader onPressBack={navigateBack} testID={LocalDealsTestIds.header} />}
      testID={LocalDealsTestIds.screen}
    >
      {sections.some(({ data }) => data.length > 0) ? (
        <SectionList
          {...tapsOnList}
          sections={sections}
          keyExtractor={({ cid }, index) => `${cid}${index}`}
          stickySectionHeadersEnabled={false}
          renderSectionHeader={({ section }) => header(section)}
          renderItem={({ item, section }) =>
            section.title === DealsType.LocalDeals ? (
              <Deal
                item={item}
                image={item.image}
                width={width}
                disablePaddingBottom={section.data.length === 1}
                onDealPress={goToDetails(item.cid)}
                testID={LocalDealsTestIds.deal}
              />
            ) : (
              <InternationalDeal
                title={item.short_title}
                onDealPress={goToDetails(item.cid)}
                testID={LocalDealsTestIds.internationalDeal}
              />
            )
          }
          // The deals pass below the phone's own buttons, and end above them.
          style={{ marginBottom: -bottom }}
          contentContainerStyle={{ paddingBottom: bottom }}
          testID={LocalDealsTestIds.list}
        />
      ) : (
        isAnswered && (
          <NoDeals onStartReservationPress={startReservation} testID={LocalDealsTestIds.noDeals} />
        )
      )}
    </Screen>
  );
}
