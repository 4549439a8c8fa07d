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

/** An underlined link that can stand inside a sentence. */
export function TextLink({ text, onClick, variant = 'bodyLink', showIcon = false, testID }: TextLinkProps) {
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
