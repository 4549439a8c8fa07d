export { BulletText } from './BulletText';
export type { BulletTextProps } from './BulletText';
export { BulletTextIDs, bulletTextStyles } from './styles';
