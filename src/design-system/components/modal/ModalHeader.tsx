/*
 * Renders its title in bold; `parseModalChildren` sorts it into the body, so it scrolls.
 */
import { Text } from '../text';

interface ModalHeaderProps {
  title?: string;
  testId?: string;
}

/** A heading in the body. */
export function ModalHeader({ title, testId }: ModalHeaderProps) {
  return (
    <Text variant="bodyLgBold" testID={testId}>
      {title}
    </Text>
  );
}
