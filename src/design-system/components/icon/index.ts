export { Icon, IconTestID } from './Icon';
