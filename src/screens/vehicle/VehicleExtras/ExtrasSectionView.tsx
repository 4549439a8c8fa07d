/*
 * Draws one section of the extras screen: its header, then either a summary of what is chosen or
 * the list to choose from. The key 'optional_products' adds a banner above that content and a
 * footer below it. The section itself comes in through props, while the smaller components read
 * what else they need from the store, so those subscriptions exist only where the components are
 * mounted. Taps leave through onPressHeader, onModify and handlers; nothing here changes the
 * selection itself.
 */
import { Pressable, View } from 'react-native';

import type { Extra } from '@/client-library/records';
import { Text } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { latinAmericaCountryCodes } from '@/foundation/locale';
import { policyCategories } from '@/foundation/constants';
import { tx } from '@/localization';
import { BookingCountryCodes } from '@/state/constants/booking';
import { ExtraStatus } from '@/state/constants/extras';
import type { ExtrasSection, SectionItem } from '@/state/formatters/extras-sections';
import { selectReservationPolicies } from '@/state/selectors/content';
import { selectReservationPolicyText } from '@/state/selectors/profile-session';
import {
  selectExtras,
  selectIsPageLevelAcknowledgement,
  selectPickupLocationRegion,
} from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';
import { getCoverageText } from '../region-coverage';
import { getDisclosures } from './disclosures';
import { ExtrasFooterCard } from './ExtrasFooterCard';
import { ExtrasListSection } from './ExtrasListSection';
import { ExtraVehicleItem } from './ExtraVehicleItem';
import { RecommendedProtectionsBanner } from './RecommendedProtectionsBanner';
import { styles, VehicleExtrasTestIDs } from './styles';
import type { ExtraHandlers } from './useExtraVehicleItem';
import { YourSelectionsItem } from './YourSelectionsItem';

interface ExtrasSectionViewProps {
  section: ExtrasSection;
  isExpanded: boolean;
  onPressHeader: () => void;
  /** Leads back to the choice that the section sums up. */
  onModify: () => void;
  /**
   * Spread onto each item in the list, so the names in it have to match the props of
   * ExtraVehicleItem.
   */
  handlers: ExtraHandlers;
}

/** A group of extras with its title and what follows them. */
export function ExtrasSectionView({
  section,
  isExpanded,
  onPressHeader,
  onModify,
  handlers,
}: ExtrasSectionViewProps) {
  // React keeps key for itself: spread with the rest, it would set the element's key and not reach
  // the component as a prop. The heading still carries fields such as data, which
  // ExtrasListSection doesn't read.
  const { key, ...heading } = section;
  const { title, data, selectedSection } = section;
  // isExpanded hides the choice alone. A summary, the banner and the footer stay visible when the
  // section is closed.
  return (
    <View>
      <ExtrasListSection {...heading} isExpanded={isExpanded} onPress={onPressHeader} />
      {key === 'optional_products' && <MissingProtections />}
      {selectedSection ? (
        <Summary section={section} onModify={onModify} />
      ) : (
        isExpanded && <Choice sectionTitle={title} extras={data.filter(isExtra)} handlers={handlers} />
      )}
      {key === 'optional_products' && <ProtectionsFooter protections={data} />}
    </View>
  );
}

/** Not a line of text in the place of one. */
const isExtra = (item: SectionItem): item is Extra => item.code !== undefined;

function Summary({ section, onModify }: Pick<ExtrasSectionViewProps, 'section' | 'onModify'>) {
  // showModify governs the title and the link together; without it a spacer stands where the link
  // would be. Lines without a code use their name as React key, so such names have to differ
  // within a section.
  const { data, showModify, isOnlyMandatoryOrIncludedPP } = section;
  return (
    <>
      {showModify && (
        <Text variant="bodyBold" flexStyle={styles.summaryTitle}>
          {tx('extras_protections_selections_title')}
        </Text>
      )}
      {data.map(item => (
        <YourSelectionsItem key={item.code ?? item.name} extraItem={item} />
      ))}
      {showModify ? (
        <Pressable
          accessibilityRole="button"
          onPress={onModify}
          style={styles.modifyLink}
          testID={VehicleExtrasTestIDs.modifyLink}
        >
          <Text variant="bodyLink" color={Colors.primary1} textDecorationLine="underline">
            {tx(isOnlyMandatoryOrIncludedPP ? 'standard_view_cta' : 'extras_protections_modify_link')}
          </Text>
        </Pressable>
      ) : (
        <View style={styles.spacer} />
      )}
    </>
  );
}

interface ChoiceProps {
  sectionTitle: string;
  /**
   * Already filtered by isExtra, so each one has a code to serve as React key and to look up its
   * quantity.
   */
  extras: Extra[];
  handlers: ExtraHandlers;
}

function Choice({ sectionTitle, extras, handlers }: ChoiceProps) {
  // A session without protections gives an empty list, and then no extra is marked as suggested.
  // The match is by exact name, not by code, so a difference in spelling or case is enough to lose
  // the mark.
  const { protections = [], carClassDetails } = useAppSelector(selectReservationSession);
  // Quantities by code. A code that isn't in it counts as 0: with { GPS: 2 }, GPS gets 2 and any
  // other extra 0.
  const selectedExtras = useAppSelector(selectExtras);
  const policies = useAppSelector(selectReservationPolicies);
  const isUSReservation = useAppSelector(selectPickupLocationRegion) === BookingCountryCodes.US;
  // The handlers are spread last and would win over a prop of the same name above them.
  // VehicleExtras passes the whole result of its hook here, so a new field there must not be
  // called quantity or disclosures, for example.
  return extras.map(extra => (
    <ExtraVehicleItem
      key={extra.code}
      extraItem={extra}
      sectionTitle={sectionTitle}
      quantity={selectedExtras[extra.code] ?? 0}
      isSuggested={protections.some(({ protectionName }) => protectionName === extra.name)}
      isUSReservation={isUSReservation}
      disclosures={getDisclosures(extra.code, carClassDetails, policies)}
      {...handlers}
    />
  ));
}

/**
 * One protection with the status OPTIONAL is enough for the disclaimer; a list of only mandatory
 * or included ones doesn't show it.
 */
function ProtectionsFooter({ protections }: { protections: SectionItem[] }) {
  const isPageLevelAcknowledgement = useAppSelector(selectIsPageLevelAcknowledgement);
  const htmlPolicyText = useAppSelector(selectPolicyPPD);
  return (
    <ExtrasFooterCard
      showNotReadyToDecideDisclaimer={protections.some(({ status }) => status === ExtraStatus.OPTIONAL)}
      isPageLevelAcknowledgement={isPageLevelAcknowledgement}
      htmlPolicyText={htmlPolicyText}
    />
  );
}

/**
 * Built once when the module loads, because selectReservationPolicyText returns a selector and a
 * call during render would make a new one each time. ProtectionsFooter can use it from above, as
 * it reads it only when it renders.
 */
const selectPolicyPPD = selectReservationPolicyText(policyCategories.PPD);

/** Above the protections, while one is missing that the country of the branch wants. */
function MissingProtections() {
  const { protections = [], locationDetails } = useAppSelector(selectReservationSession);
  const selectedExtras = useAppSelector(selectExtras);
  const country = locationDetails?.address.country_code;
  // A quantity of 0 counts as missing, just like a code that was never selected. With A and B
  // recommended and { A: 1, B: 0 } selected, only B is left.
  const missing = protections.filter(({ protectionCode }) => !selectedExtras[protectionCode]);
  // No known country, a country outside the list or nothing missing: each of them leaves the
  // banner out. It therefore disappears once the last recommended protection is chosen, and
  // getCoverageText is called only with a country from the list.
  if (!country || !latinAmericaCountryCodes.includes(country) || missing.length === 0) return null;
  return <RecommendedProtectionsBanner description={getCoverageText(country)} protections={missing} />;
}
