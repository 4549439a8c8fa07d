import { CONFIG } from '../config/config';
import type { DictionaryAnswer } from '../records';
import type { ServiceArgs, ServiceDescriptor } from '../request/types';

export const tovoDynamicContentServices = {
  /** The texts of the configured locale, the last part of the path. */
  getDynamicContent: ({ params }: ServiceArgs = {}): ServiceDescriptor<DictionaryAnswer> => ({
    method: 'GET',
    origin: CONFIG.DYNAMIC_CONTENT_ORIGIN_URL,
    endpoint: `${CONFIG.CHANNEL.toLowerCase()}/dictionary/${CONFIG.LOCALE}`,
    params: { ...params },
    headers: { domain_country_of_residence: CONFIG.COUNTRY },
  }),
};
