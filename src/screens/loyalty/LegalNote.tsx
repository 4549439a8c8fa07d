import { StyleSheet } from 'react-native';

import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Padding } from '@/design-system/theme';
import { splitOnFirstOccurrence } from '@/foundation/texts';
import { tx } from '@/localization';

const MARK = '$$$';

interface LegalNoteProps {
  openTerms: () => void;
  /** Of the link. */
  testID: string;
}

/** What the stars in the texts stand for, with a link to the terms, also where a text has no place for it. */
export function LegalNote({ openTerms, testID }: LegalNoteProps) {
  const [before, after] = splitOnFirstOccurrence(
    tx('rewards_legal_points_long_info', null, { terms: MARK }),
    MARK,
  );
  return (
    <Text variant="bodyDisclaimer" flexStyle={styles.note}>
      {before}
      <TextLink
        variant="bodyDisclaimerBold"
        text={tx('terms_and_conditions_title', '{Kovara Plus Terms & Conditions}')}
        onClick={openTerms}
        testID={testID}
      />
      {after}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { padding: Padding.xxSmall },
});
