/*
 * Puts a link inside a translated sentence. The link is built first and handed over under the name
 * terms, so the translation decides where in the sentence it stands.
 */
import { Text, type TextProps } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { tx, txWithComponents } from '@/localization';

/**
 * Children are left out because the line sets its own content; the other text props reach the
 * outer Text.
 */
interface TermsOfUseLineProps extends Omit<TextProps, 'children'> {
  onLinkPress: () => void;
  linkTestID?: string;
}

/** Whoever goes on agrees to the terms of use, which are linked. */
export function TermsOfUseLine({ onLinkPress, linkTestID, ...text }: TermsOfUseLineProps) {
  const link = (
    <TextLink key="terms" text={tx('terms_of_use_link')} onClick={onLinkPress} testID={linkTestID} />
  );
  return <Text {...text}>{txWithComponents('terms_of_use_acknlowedge_message', null, { terms: link })}</Text>;
}
