export { TextLink, TextLinkTestIDs } from './TextLink';
export type { TextLinkProps } from './TextLink';
