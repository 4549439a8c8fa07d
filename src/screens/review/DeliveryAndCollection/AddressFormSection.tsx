/*
 * Lays out the inputs for one stop, from the street down to the comments. It holds nothing that is
 * typed: `side` carries the form's control, the prefix and the return-key handler to each field,
 * and the prefix decides whether a value lands under delivery or collection.
 */
import { View } from 'react-native';

import { Text } from '@/design-system';
import { tx } from '@/localization';
import { StopField, StopPhone, type StopFieldsProps } from './StopField';
import { styles } from './styles';

interface AddressFormSectionProps extends StopFieldsProps {
  /**
   * The delivery side passes both texts. The collection side passes neither, since its heading has
   * to stand above the checkbox for the same address.
   */
  title?: string;
  disclaimer?: string;
}

/** Any address to bring the car to, or to fetch it from. */
export function AddressFormSection({ title, disclaimer, ...side }: AddressFormSectionProps) {
  // Used twice: as the visible label of the first line and, followed by a 2, as the spoken name of
  // the second, which has no label on screen.
  const street = tx('delivery_collection_street_field_title');
  return (
    <View style={styles.fields}>
      {title && <Text variant="bodyBold">{title}</Text>}
      {disclaimer && <Text variant="bodySm">{disclaimer}</Text>}
      <View style={styles.street}>
        <StopField {...side} name="address.street_addresses.0" label={street} autoComplete="address-line1" />
        <StopField
          {...side}
          name="address.street_addresses.1"
          autoComplete="address-line2"
          accessibilityLabel={`${street} 2`}
        />
      </View>
      <StopField
        {...side}
        name="address.city"
        label={tx('delivery_collection_city_field_title')}
        autoComplete="postal-address-locality"
      />
      <StopField
        {...side}
        name="address.postal"
        label={tx('delivery_collection_postal_field_title')}
        autoComplete="postal-code"
      />
      <StopPhone {...side} />
      <StopField
        {...side}
        name="comments"
        label={tx('delivery_collection_comment_field_title')}
        placeholder={tx('delivery_collection_comments_field_placeholder')}
        multiline
        height={120}
        maxLength={200}
        // There the return key begins a new line.
        returnKeyType="default"
        onSubmitEditing={undefined}
        blurOnSubmit={false}
      />
    </View>
  );
}
