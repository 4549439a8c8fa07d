import { setDateTimeConfig } from '../utils/dates';
import { types } from '../utils/types';
import type { Config } from './config';
import { CONFIG } from './config';

/** Changes the given keys, each as a whole, from the next call on. Anything but a record changes nothing. */
export function setAppConfig(partial: Partial<Config>): void {
  if (!types(partial).isObject) return;
  Object.assign(CONFIG, partial);
  setDateTimeConfig();
}
