import type { AnalyticsEventId } from './events';

/** What a hit tells, under dotted keys. Only texts are sent: false, null and what is undefined drop out. */
export type AnalyticsContext = Record<string, string | number | boolean | null | undefined>;

/** What a screen hands to the builder of a page's or action's context. */
export type AnalyticsParams = Record<string, unknown>;

/** A text whose placeholders "#{name}" are filled with `params`. */
export interface ActionTemplate {
  template: string;
  params?: Record<string, string | number | boolean | null | undefined>;
}

/** One entry of the products text. */
export interface AnalyticsProductItem {
  category?: string;
  product?: string;
  quantity?: number;
  price?: number | string;
  /** Several are joined by "|". */
  event?: string;
  customVariable?: string;
  /** The entry as it is sent: its six parts joined by ";". */
  readonly stringValue: string;
}

/** An event, alone or with its value. */
export type AnalyticsEventEntry = AnalyticsEventId | { event: AnalyticsEventId; value: string | number };

export interface ProductsAndEvents {
  products?: AnalyticsProductItem[];
  events?: AnalyticsEventEntry[];
}

export interface TrackStateOptions {
  /** The page's name. With "custom" it is `customState`. Without a name nothing is sent. */
  state: string | null | undefined;
  customState?: string;
  params?: AnalyticsParams;
  /** Added last, so it wins. */
  optionalContext?: AnalyticsContext;
  /** Keys that are left out. */
  excludeFromContext?: readonly string[];
  productsAndEvents?: ProductsAndEvents;
}

export interface TrackActionOptions {
  action: string | ActionTemplate;
  /** The action itself when absent. */
  value?: string | ActionTemplate;
  /** Told as the action in place of `action`. */
  customBaseAction?: string;
  /** Puts the name of the page in front of the action. */
  prependStateInAction?: boolean;
  /** Puts the last part of the page's name in front of the action. */
  prependAlternateStateInAction?: boolean;
  params?: AnalyticsParams;
  /** Added last, so it wins. */
  optionalContext?: AnalyticsContext;
  /** Keys that are left out. */
  excludeFromContext?: readonly string[];
  productsAndEvents?: ProductsAndEvents;
}
