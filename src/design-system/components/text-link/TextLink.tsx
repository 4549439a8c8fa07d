import { Icon } from '../../icons';
import { Colors, IconSize, type TextVariant } from '../../theme';
import { Text } from '../text';

export const TextLinkTestIDs = { icon: 'textLinkIcon' } as const;

interface TextLinkProps {
  text: string;
  onClick: () => void;
  /** "bodyLink" when absent. */
  variant?: TextVariant;
  /** Tells that the link leaves the app. */
  showIcon?: boolean;
  testID?: string;
}

/** An underlined link that can stand inside a sentence. Without a text, such as the number of a branch, there is none. */
export function TextLink({ text, onClick, variant = 'bodyLink', showIcon = false, testID }: TextLinkProps) {
  if (!text) return null;
  return (
    <Text
      accessibilityRole="link"
      variant={variant}
      color={Colors.primary1}
      textDecorationLine="underline"
      onPress={onClick}
      testID={testID}
    >
      {text}
      {showIcon && ' '}
      {showIcon && (
        <Icon
          name="externalLink"
          size={IconSize.xSmall}
          color={Colors.primary1}
          testID={TextLinkTestIDs.icon}
        />
      )}
    </Text>
  );
}
