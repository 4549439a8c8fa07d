/*
 * Tells the guest that nothing was found and offers three ways on: calling, signing in or
 * searching again. The sentence with the phone number arrives cut into the text before, the number
 * and the text after, so that the number alone can be pressed.
 */
import { View } from 'react-native';

import { Text, TextButton } from '@/design-system';
import { tx } from '@/localization';
import { SignInLink } from './SignInLink';
import { NoResultsFoundTestIDs, styles } from './styles';
import { useNoResultsFound } from './useNoResultsFound';

interface NoResultsFoundProps {
  /**
   * Has to clear the parent's no-results flag, since this view keeps no state and cannot give way
   * to the form by itself.
   */
  onPressReturnToSearch: () => void;
}

export function NoResultsFound({ onPressReturnToSearch }: NoResultsFoundProps) {
  const { prefixKey, phoneLinkKey, suffixKey, contactUs, handleDialNumber } = useNoResultsFound();
  return (
    <>
      <Text variant="bodySm">{tx('get_receipt_error_line_1')}</Text>
      <View style={styles.phoneRow}>
        {Boolean(prefixKey) && <Text variant="bodySm">{prefixKey}</Text>}
        {Boolean(phoneLinkKey) && (
          <TextButton
            title={phoneLinkKey}
            textSize="medium"
            underlined
            onPress={() => void handleDialNumber(contactUs)}
            testID={NoResultsFoundTestIDs.phoneLink}
          />
        )}
        {Boolean(suffixKey) && <Text>{suffixKey}</Text>}
      </View>
      <Text variant="bodySm">{tx('get_receipt_body_line_1')}</Text>
      <SignInLink />
      <TextButton
        title={tx('get_receipt_error_return')}
        textSize="medium"
        underlined
        style={styles.link}
        onPress={onPressReturnToSearch}
        testID={NoResultsFoundTestIDs.link}
      />
    </>
  );
}
