/*
 * Writes the name of a chosen extra and, in brackets, why it is there if the customer had no say
 * in it.
 */
import { Text } from '@/design-system';
import { capitalize } from '@/foundation/texts';
import { tx } from '@/localization';
import { ExtraStatus } from '@/state/constants/extras';
import type { SectionItem } from '@/state/formatters/extras-sections';
import { styles } from './styles';

export const YourSelectionsItemTestIds = { container: 'yourSelectionsItem' } as const;

/** A chosen extra in one line: "Third party (Included)". */
export function YourSelectionsItem({ extraItem: { name, status } }: { extraItem: SectionItem }) {
  // Without a note the brackets are left out as well, so an optional extra shows its bare name.
  const note = noteOf(status);
  return (
    <Text flexStyle={styles.summaryItem} testID={YourSelectionsItemTestIds.container}>
      {note ? `${name} (${capitalize(note)})` : name}
    </Text>
  );
}

/**
 * Only MANDATORY and INCLUDED have a note; another status, or none, gives undefined.
 */
function noteOf(status: SectionItem['status']): string | undefined {
  if (status === ExtraStatus.MANDATORY) return tx('standard_mandatory_text');
  return status === ExtraStatus.INCLUDED ? tx('standard_included_text') : undefined;
}
