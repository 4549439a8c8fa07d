/*
 * Holds the spacing and layout of the delivery and collection screen and its parts, along with the
 * ids by which tests find its elements.
 */
import { StyleSheet } from 'react-native';

import { IconSize, Padding, Sizes, Spacing } from '@/design-system/theme';

/**
 * Shared by the screen and its test, so both use the same id for an element.
 */
export const TestIds = {
  deliveryCheckbox: 'deliveryCheckbox',
  collectionCheckbox: 'collectionCheckbox',
  deliveryRestrictedSites: 'deliveryRestrictedSites',
  collectionRestrictedSites: 'collectionRestrictedSites',
} as const;

export const styles = StyleSheet.create({
  header: { gap: Spacing.nano, padding: Padding.xxSmall },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxxSmall },
  fill: { flex: 1 },
  side: { gap: Spacing.xSmall, padding: Padding.xxSmall },
  fields: { gap: Spacing.xxSmall },
  street: { gap: Spacing.nano },
  sites: { gap: Spacing.xxxSmall },
  site: { minHeight: Sizes.xxLarge },
  /** Below the name, beside the button. */
  siteAddress: { marginLeft: IconSize.large + Spacing.nano },
});
