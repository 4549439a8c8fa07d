export { FirstLine } from './FirstLine';
export type { FirstLineProps } from './FirstLine';
export { Text, TextID } from './Text';
export type { TextProps } from './Text';
