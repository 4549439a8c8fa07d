export { TextLink, TextLinkTestIDs } from './TextLink';
