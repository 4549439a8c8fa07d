const HIDDEN = '•••••';

/** All but the last four characters hidden: "•••••0123". */
export function mask(text: string): string {
  return `${HIDDEN}${text.slice(-4)}`;
}

/** "a•••@example.com" */
export function maskEmail(email: string): string {
  return email.replace(/^(.).*@/, '$1•••@');
}

/** Nothing but the length of the words: "•••". */
export function maskWords(text: string): string {
  return text.replace(/\w/g, '•');
}

export function isMasked(text: string): boolean {
  return text.includes('•');
}
