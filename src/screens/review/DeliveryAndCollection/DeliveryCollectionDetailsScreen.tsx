/*
 * Shows a section for each side that the account allows, with a checkbox and, once that is ticked,
 * the matching body: agreed sites with a phone, or a free address. State and rules live in the
 * hook; this component only turns its choices into layout and sends presses back. Save is enabled
 * by the hook's isValid, and a press while it is disabled makes the form show its errors instead.
 * The collection can also take over the delivery address, in which case its own form is left out.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button, Checkbox, Icon, Screen, Text } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { AddressFormSection } from './AddressFormSection';
import { isRestricted } from './logistics-form';
import { RestrictedSiteSelector } from './RestrictedSiteSelector';
import { StopPhone } from './StopField';
import { styles, TestIds } from './styles';
import { useDeliveryCollectionDetails } from './useDeliveryCollectionDetails';

/** Where the branch shall bring the car, and where it shall fetch it. */
export function DeliveryCollectionDetailsScreen() {
  const details = useDeliveryCollectionDetails();
  // The choices that decide the layout here also decide in the hook what is required. A field that
  // isn't shown therefore can't hold up Save.
  const { delivery, collection } = details.choices;
  // Both sides share one form. The prefix alone keeps them apart: with 'delivery', the city field
  // is bound to delivery.address.city.
  const fields = (prefix: 'delivery' | 'collection') => ({
    control: details.control,
    prefix,
    onSubmitEditingHandler: details.onSubmitEditingHandler,
  });

  // The body of a side that is tied to agreed sites. The address comes from the site, so the phone
  // is the only thing left to type, and findMissing asks for nothing else there.
  const sites = (prefix: 'delivery' | 'collection', testID: string) => (
    <View style={styles.fields} testID={testID}>
      <RestrictedSiteSelector
        siteDetails={details.choices[prefix].details?.restricted_site_details}
        selectedId={details.choices[prefix].siteId}
        onSelect={id => details.selectSite(prefix, id)}
        prefix={prefix}
      />
      <StopPhone {...fields(prefix)} />
    </View>
  );

  // A side that isn't allowed is left out even if it is still ticked from an earlier entry;
  // isWanted treats it as unwanted too, so nothing is stored for it. The checkbox for the same
  // address needs a wanted delivery and two sides without agreed sites. If the delivery is
  // unticked, the option goes and the collection shows its own address form.
  return (
    <Screen
      footer={
        <Button
          label={tx('associated_reservation_ok')}
          width="100%"
          disabled={!details.isValid}
          onPress={details.handleSave}
          onDisabledPress={details.showErrors}
        />
      }
    >
      <View style={styles.header}>
        <View style={styles.title}>
          <Text variant="headingMdBold" flexStyle={styles.fill}>
            {tx('delivery_collection_header_title')}
          </Text>
          <Icon name="carWithDots" size={IconSize.xxxLarge} />
        </View>
        <Text>{tx('delivery_collection_header_details_title')}</Text>
        <Text variant="bodySm">{tx('delivery_collection_header_charges_title')}</Text>
      </View>
      {delivery.isAllowed && (
        <Side
          title={tx('delivery_collection_row_delivery_details_title')}
          wish={tx('delivery_collection_i_want_delivered_title')}
          isChecked={delivery.isChecked}
          onToggle={() => details.toggleSide('delivery')}
          checkboxTestID={TestIds.deliveryCheckbox}
        >
          {isRestricted(delivery) ? (
            sites('delivery', TestIds.deliveryRestrictedSites)
          ) : (
            <AddressFormSection
              {...fields('delivery')}
              title={tx('delivery_collection_delivery_address_section_title')}
              disclaimer={tx('gdpr_res_flow')}
            />
          )}
        </Side>
      )}
      {collection.isAllowed && (
        <Side
          title={tx('delivery_collection_row_collection_details_title')}
          wish={tx('delivery_collection_i_want_collected_title')}
          isChecked={collection.isChecked}
          onToggle={() => details.toggleSide('collection')}
          checkboxTestID={TestIds.collectionCheckbox}
        >
          {isRestricted(collection) ? (
            sites('collection', TestIds.collectionRestrictedSites)
          ) : (
            <>
              <Text variant="bodyBold">{tx('delivery_collection_collection_address_section_title')}</Text>
              {details.hasSameOption && (
                <Checkbox
                  title={tx('delivery_collection_address_same_title')}
                  status={details.isSame ? 'checked' : 'unchecked'}
                  onPress={details.toggleSameAsDelivery}
                />
              )}
              {!details.isSame && <AddressFormSection {...fields('collection')} />}
            </>
          )}
        </Side>
      )}
    </Screen>
  );
}

interface SideProps {
  title: string;
  /**
   * Label of the checkbox, while `title` heads the section.
   */
  wish: string;
  isChecked: boolean;
  onToggle: () => void;
  checkboxTestID: string;
  /** Shows while the wish is ticked. */
  children: ReactNode;
}

/**
 * The caller builds the children on every render, but they are mounted only while the box is
 * ticked, so an unticked side has no inputs on screen.
 */
const Side = ({ title, wish, isChecked, onToggle, checkboxTestID, children }: SideProps) => (
  <ReservationSection title={title}>
    <View style={styles.side}>
      <Checkbox
        title={wish}
        status={isChecked ? 'checked' : 'unchecked'}
        onPress={onToggle}
        testID={checkboxTestID}
      />
      {isChecked && children}
    </View>
  </ReservationSection>
);
