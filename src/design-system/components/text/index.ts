export { FirstLine } from './FirstLine';
export { Text, TextID } from './Text';
export type { TextProps } from './Text';
