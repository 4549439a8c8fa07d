/*
 * Lets the renter pick one of the sites that an account has agreed on. The choice itself is held
 * by the caller: a press reports the id through onSelect, and selectedId comes back to mark the
 * button.
 */
import { View } from 'react-native';

import type { RestrictedSite } from '@/client-library/records';
import { Text } from '@/design-system';
import { RadioButton } from '@/design-system/forms';
import type { LogisticsSide } from './logistics-form';
import { styles } from './styles';

interface RestrictedSiteSelectorProps {
  siteDetails?: RestrictedSite[];
  /**
   * While this is empty or matches no site, no button is marked.
   */
  selectedId: string;
  onSelect: (siteId: string) => void;
  prefix: LogisticsSide;
}

/** The only places that an account has agreed on. A single one needs no choice. */
export function RestrictedSiteSelector({
  siteDetails = [],
  selectedId,
  onSelect,
  prefix,
}: RestrictedSiteSelectorProps) {
  // No site gives no output, and one site is shown as plain text without calling onSelect. That is
  // enough because entryOf takes a single site whatever id is stored.
  const [onlySite, ...otherSites] = siteDetails;
  if (!onlySite) return null;
  if (otherSites.length === 0) {
    return (
      <View>
        <Text variant="bodyBold">{onlySite.restricted_site_description}</Text>
        <Text variant="bodySm">{addressOf(onlySite)}</Text>
      </View>
    );
  }
  return (
    <View accessibilityRole="radiogroup" style={styles.sites}>
      {siteDetails.map(site => {
        const { restricted_site_id: id, restricted_site_description: name } = site;
        const address = addressOf(site);
        // Shared by the button and the address below it, so a press on either selects. The address
        // is part of the button's spoken label and is hidden as an element of its own.
        const select = () => onSelect(id);
        return (
          <View key={id} style={styles.site} testID={`${prefix}_${id}`}>
            <RadioButton
              title={name}
              textVariant="bodyBold"
              status={id === selectedId ? 'selected' : 'unselected'}
              accessibilityLabel={`${name}, ${address}`}
              onPress={select}
            />
            <Text accessible={false} variant="bodySm" flexStyle={styles.siteAddress} onPress={select}>
              {address}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Missing and empty parts are dropped before joining, so no stray commas appear: without a state
 * this gives "2 Dock Road, Northport, NP2".
 */
const addressOf = (site: RestrictedSite): string =>
  [
    site.restricted_site_addresses?.[0],
    site.restricted_site_city,
    site.restricted_site_state,
    site.restricted_site_postal_code,
  ]
    .filter(Boolean)
    .join(', ');
