import { Text } from '@/design-system';
import { tx } from '@/localization';
import { EnrollmentRequiredTextTestID, styles } from './styles';

/** What the star behind a label means. */
export const EnrollmentRequiredText = () => (
  <Text variant="bodySm" flexStyle={styles.required} testID={EnrollmentRequiredTextTestID}>
    {`* ${tx('enrollment_required')}`}
  </Text>
);
