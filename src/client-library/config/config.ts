import type {
  HttpFailure,
  HttpRequest,
  HttpResponse,
  ServiceDescriptor,
  SessionGate,
  Sign,
} from '../request/types';

/** How dates are written in a language. Patterns are those of the date library. */
export interface DateTimeFormat {
  /** Patterns by name: L "DD/MM/YYYY", LT "HH:mm". */
  longDateFormat?: Partial<Record<LongDateName, string>>;
  months?: string[];
  monthsShort?: string[];
  /** Sunday first. */
  weekdays?: string[];
  weekdaysShort?: string[];
  weekdaysMin?: string[];
  /** `dow`: the first day of the week, 0 for Sunday. `doy`: 7 + `dow` - the January day that is always in week 1. */
  week?: { dow: number; doy: number };
}

export type LongDateName = 'L' | 'LL' | 'LLL' | 'LLLL' | 'LT' | 'LTS' | 'l' | 'll' | 'lll' | 'llll';

export interface Config {
  /** The car-and-driver service. With one, the store also keeps its state. */
  CDA_ORIGIN_URL: string;
  /** The mobile API. Like every origin it ends in "/". */
  TOVO_ORIGIN_URL: string;
  /** Extra headers of every mobile-API call. */
  TOVO_HEADERS: Record<string, string>;
  CDA_HEADERS: Record<string, string>;
  /** The location search. */
  SOLR_ORIGIN_URL: string;
  /** Asked whether the network works after a call got no answer. */
  HEALTH_CHECK_URL: string;
  /** A whole request instead of `HEALTH_CHECK_URL`. */
  HEALTH_CHECK_REQ: Partial<ServiceDescriptor>;
  SOLR_API_KEY: string;
  BRAND: string;
  CHANNEL: string;
  /** Where the user lives. */
  COUNTRY: string;
  /** How the server writes dates with times. */
  PRAX_TIME_FORMAT: string;
  /** Where dictionaries come from. */
  DYNAMIC_CONTENT_ORIGIN_URL: string;
  DATE_TIME_FORMAT: DateTimeFormat;
  /** The text of failures that have no better one. */
  ERROR_DEFAULT: string;
  /** Texts by HTTP status or server code. */
  ERROR_STATUS: Record<string, string>;
  /** Texts by the HTTP client's failure code. */
  ERROR_MESSAGES: Record<string, string>;
  /** Take the texts of messages marked "STATUS_I18N_CODE" from `ERROR_STATUS`. */
  STATUS_I18N_CODE: boolean;
  /** Tell a web page its language. */
  SET_HTML_LANG: boolean;
  LANGUAGE: string;
  /** "en_GB" */
  LOCALE: string;
  SOLR_DTO: boolean;
  RECAPTCHA_SITE_KEY: string;
  /** Run around every HTTP call. */
  HTTP_INTERCEPTORS: {
    request?: (request: HttpRequest) => HttpRequest | Promise<HttpRequest>;
    response?: (response: HttpResponse) => HttpResponse | Promise<HttpResponse>;
    responseError?: (failure: HttpFailure) => unknown;
  };
  /** Called when a call of the mobile API starts. An answer can be older than what the app knows by now. */
  SESSION_GATE?: (endpoint: string, signs?: Sign) => SessionGate;
  /** Ask nobody about the network after a failure. */
  ERROR_HANDLING_AVOID_STATUS_CALL: boolean;
  HTTP_ENABLE_RETRY: boolean;
  /** In milliseconds. */
  HTTP_RETRY_DELAY: number;
  HTTP_RETRY_COUNT: number;
  /** Called before each retry. */
  HTTP_RETRY_CALLBACK: { callback?: () => void };
  /** Decides whether a failed call is tried again. */
  HTTP_RETRY_CONDITION_CALLBACK?: { callback?: (failure: HttpFailure) => boolean | Promise<boolean> };
  /** The time limit of every call, in milliseconds. */
  SERVICE_REQUEST_TIMEOUT?: number;
}

/** One record for the whole process. Read each key when it is needed: it may change between two calls. */
export const CONFIG: Config = {
  CDA_ORIGIN_URL: '',
  TOVO_ORIGIN_URL: '',
  TOVO_HEADERS: {},
  CDA_HEADERS: {},
  SOLR_ORIGIN_URL: '',
  HEALTH_CHECK_URL: '',
  HEALTH_CHECK_REQ: {},
  SOLR_API_KEY: '',
  BRAND: '',
  CHANNEL: '',
  COUNTRY: '',
  PRAX_TIME_FORMAT: 'YYYY-MM-DDTHH:mm',
  DYNAMIC_CONTENT_ORIGIN_URL: '',
  DATE_TIME_FORMAT: {},
  ERROR_DEFAULT: "We're sorry. Please try again later.",
  ERROR_STATUS: {},
  ERROR_MESSAGES: {},
  STATUS_I18N_CODE: false,
  SET_HTML_LANG: true,
  LANGUAGE: '',
  LOCALE: '',
  SOLR_DTO: false,
  RECAPTCHA_SITE_KEY: '',
  HTTP_INTERCEPTORS: {},
  ERROR_HANDLING_AVOID_STATUS_CALL: false,
  HTTP_ENABLE_RETRY: false,
  HTTP_RETRY_DELAY: 0,
  HTTP_RETRY_COUNT: 3,
  HTTP_RETRY_CALLBACK: {},
};
