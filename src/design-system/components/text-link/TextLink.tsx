// Filled next.
export const TextLinkTestIDs = { icon: 'textLinkIcon' } as const;

export interface TextLinkProps {
  text: string;
  onClick: () => void;
  /** Tells that the link leaves the app. */
  showIcon?: boolean;
  testID?: string;
}

/** An underlined link that can stand inside a sentence. */
export function TextLink(_props: TextLinkProps) {
  return null;
}
