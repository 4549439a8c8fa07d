/*
 * Renders its title in bold, with a small margin that parts it from what follows in the scrolling
 * body.
 */
import { Spacing } from '../../theme';
import { Text } from '../text';

interface ModalSubHeaderProps {
  title?: string;
  testId?: string;
}

/** A smaller heading in the body. */
export function ModalSubHeader({ title, testId }: ModalSubHeaderProps) {
  return (
    <Text variant="bodyBold" flexStyle={{ marginBottom: Spacing.small }} testID={testId}>
      {title}
    </Text>
  );
}
