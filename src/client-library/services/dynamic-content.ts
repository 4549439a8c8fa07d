// Filled next.
import type { DictionaryAnswer } from '../records';
import type { ServiceArgs } from '../request/types';
import { pending } from './pending';

export const tovoDynamicContentServices = {
  /** The texts of the configured locale, the last part of the path. */
  getDynamicContent: pending<ServiceArgs, DictionaryAnswer>(),
};
