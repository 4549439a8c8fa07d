export { Toggle, ToggleTestIds } from './Toggle';
