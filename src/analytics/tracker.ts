/*
 * Turns a page view or a user action into one context of texts and hands it to web analytics, the
 * crash breadcrumbs and the survey code. Both entry points check consent and the name first, then
 * update the shared `page` record, then call composeContext, which reads that record through
 * getBaseContext. A rejected hit leaves `page` as it was. Page views move currentState on, while
 * actions read it for their name and facts, so a page has to be reported before the actions on it.
 */
import { kmLog, LogType } from '@/foundation/log';
import { trackAction, trackState } from '@/platform/web-analytics';
import { trackScreenForFirebase } from './app-analytics';
import { getBaseContext, takeOneTimeContext, type PageFacts } from './base-context';
import { hasAllowedDataCollection } from './consent';
import { BaseContext } from './context-keys';
import { crashlyticsLogAction, crashlyticsLogState, crashlyticsSetAttributes } from './crash-breadcrumbs';
import { getGlobalState, mergeContexts, normalizeContext } from './helpers';
import { eventsStringForActions, eventsStringForEvents, productsStringForItems } from './products-and-events';
import { evaluateStateUpdate, updateQualtricsParameter } from './surveys';
import { contextForAction, contextForState } from './tracking-maps';
import type { ActionTemplate, AnalyticsContext, TrackActionOptions, TrackStateOptions } from './types';

/** What the hits sent so far leave behind. */
const page: PageFacts = {};

/** The page reported last. */
export const getAdobeCurrentState = (): string | undefined => page.currentState;

/** The page reported before it. */
export const getAdobePreviousState = (): string | undefined => page.previousState;

/** Reports the page that the user sees, if they allow it. */
export function trackStateForAdobe(options: TrackStateOptions): void {
  if (!mayTrack()) return;
  const { state, customState, params = {}, productsAndEvents } = options;
  if (!state) return log(`invalid state: ${state}`);
  const name = state === 'custom' ? customState : state;
  if (!name) return log('invalid custom state');

  // Has to run before currentState is overwritten: after "home" and then "rentals", previousState
  // is "home". Both are set before composeContext because the base context is built from `page`.
  page.previousState = page.currentState;
  page.currentState = name;
  // Without productsAndEvents this text and the next become undefined, so a page doesn't inherit
  // those of the page before.
  page.productsText = productsAndEvents && productsStringForItems(productsAndEvents.products);
  page.eventsText = productsAndEvents && eventsStringForEvents(productsAndEvents.events);

  // Their values can be the details of a licence or an address.
  log('params: ', Object.keys(params));
  const context = composeContext(options, [
    { [`a.state.${name}`]: name },
    contextForState[name]?.({ globalState: getGlobalState(), params }),
  ]);
  crashlyticsLogState(name);
  void crashlyticsSetAttributes(context);
  trackState(name, context);
  void trackScreenForFirebase(name, page.previousState);
  evaluateStateUpdate(name);
}

/** Reports what the user did, if they allow it. */
export function trackActionForAdobe(options: TrackActionOptions): void {
  if (!mayTrack()) return;
  const { params, value, productsAndEvents } = options;
  const action = textOf(options.action);
  if (!action) return log('invalid action: ', options.action);

  page.eventsText = productsAndEvents?.events && eventsStringForActions(productsAndEvents.events);
  const { currentState } = page;
  // Looked up by the filled text of the action, before nameOnPage puts a page in front, so the
  // keys of the map need no prefix.
  const ownContext = contextForAction[action]?.({ globalState: getGlobalState(), currentState, params });
  const name = nameOnPage(action, options);
  // customBaseAction changes just the text in the context. The breadcrumb, the survey parameter
  // and trackAction still get `name`.
  const context = composeContext(options, [ownContext], {
    [BaseContext.action]: options.customBaseAction ?? name,
    [BaseContext.actionValue]: value === undefined ? name : textOf(value),
  });
  // They tell of the last page, unless the action has its own.
  if (!productsAndEvents?.products) delete context[BaseContext.products];
  if (!productsAndEvents?.events) delete context[BaseContext.events];

  updateQualtricsParameter('link_name', name);
  crashlyticsLogAction(name);
  void crashlyticsSetAttributes(context);
  trackAction(name, context);
}

/** The text with its placeholders filled. */
export function getDynamicActionValue({ template, params }: ActionTemplate): string {
  if (!params) return template;
  // The lazy group ends at the first closing brace, so "#{a}/#{b}" with a = "x" and no b gives
  // "x/".
  return template.replaceAll(/#\{(.*?)\}/g, (_, name: string) => String(params[name] || ''));
}

function mayTrack(): boolean {
  const isAllowed = hasAllowedDataCollection();
  if (!isAllowed) log('Data Collection is disabled');
  return isAllowed;
}

const log = (text: string, data?: unknown): void => kmLog(LogType.Analytics, text, data);

/** The context as it is sent. What comes later in it wins. */
function composeContext(
  { optionalContext, excludeFromContext = [] }: TrackStateOptions | TrackActionOptions,
  ownContexts: (AnalyticsContext | undefined)[],
  lastWords?: AnalyticsContext,
): Record<string, string> {
  const context = normalizeContext(
    mergeContexts({
      target: getBaseContext(page),
      sources: [...ownContexts, takeOneTimeContext(), optionalContext, lastWords],
    }),
  );
  // Runs after the merge, so a key goes whichever source set it.
  for (const key of excludeFromContext) delete context[key];
  return context;
}

const textOf = (text: string | ActionTemplate): string =>
  typeof text === 'string' ? text : getDynamicActionValue(text);

function nameOnPage(action: string, options: TrackActionOptions): string {
  const { currentState = '' } = page;
  // On the page "a/b" the action ":c" becomes "a/b:c" with this flag and "b:c" with the alternate
  // one. Before the first page, neither puts anything in front.
  const name = options.prependStateInAction ? currentState + action : action;
  return options.prependAlternateStateInAction ? currentState.split('/').at(-1) + name : name;
}
