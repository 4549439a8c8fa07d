export { BulletText } from './BulletText';
export { BulletTextIDs, bulletTextStyles } from './styles';
