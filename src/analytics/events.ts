/** Numbered events that a hit can carry. */
export const AnalyticsEvent = {
  event1: 'event1',
  event2: 'event2',
  event3: 'event3',
  event20: 'event20',
  event29: 'event29',
  event44: 'event44',
  event52: 'event52',
  event69: 'event69',
  event92: 'event92',
  event95: 'event95',
  event96: 'event96',
  event133: 'event133',
  event150: 'event150',
  event151: 'event151',
  event152: 'event152',
  event153: 'event153',
  event167: 'event167',
  event207: 'event207',
  event309: 'event309',
  event311: 'event311',
  event312: 'event312',
  event313: 'event313',
  event314: 'event314',
  event315: 'event315',
} as const;

/**
 * Derived from the table, so an event must be added there before typed code can name it. Each key
 * equals its value, which lets the type stand for the text that is sent.
 */
export type AnalyticsEventId = keyof typeof AnalyticsEvent;
