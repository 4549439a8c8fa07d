/*
 * Chooses between nothing, a prompt with a button, and the list of answers. The hook supplies the
 * fields, their label, whether required ones are missing and what a press does, and the component
 * passes these on to the view it picks. The prompt needs both editing and a missing answer.
 */
import { StyleSheet, View } from 'react-native';

import { Button, Text } from '@/design-system';
import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';

import { ReviewSection } from './ReviewSection';
import { useAdditionalInformationFields } from './useAdditionalInformationFields';

export const AdditionalInformationSectionTestIds = { containerId: 'containerId' } as const;

/** What the renter's account asks at each booking. Without `enableEdition` the answers only show. */
export function AdditionalInformationSection({ enableEdition = true }: { enableEdition?: boolean }) {
  const { additionalInformationFields, fieldsLabel, requiresAdditionalFields, onPress } =
    useAdditionalInformationFields();
  // Only the view without editing vanishes when it is empty. With editing on, no fields and
  // nothing required, the title still shows and can be pressed. The check stays below the hook,
  // which has to run on each render.
  if (!enableEdition && additionalInformationFields.length === 0) return null;

  return (
    <View style={styles.container} testID={AdditionalInformationSectionTestIds.containerId}>
      {enableEdition && requiresAdditionalFields ? (
        <View style={styles.prompt}>
          <Text variant="allCaps">{tx('reservation_confirmation_assistance_section_title')}</Text>
          <Text>{`${tx('additional_info_add_your_prefix_text')} ${fieldsLabel}`}</Text>
          <Button label={tx('additional_info_add_information_button')} width="100%" onPress={onPress} />
        </View>
      ) : (
        <ReviewSection
          title={tx('additional_info_section_title')}
          fields={additionalInformationFields}
          enabledButton={enableEdition}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    backgroundColor: Colors.primaryWhite,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary3,
  },
  prompt: { gap: Spacing.nano, padding: Padding.xxSmall },
});
