// Filled next.
import type { State } from '@/client-library';
import type { ModalId, ToastId } from '@/foundation/constants';
import type { AnalyticsContext, AnalyticsParams, TrackActionOptions } from './types';

/** Facts for a page, read from the state. */
export type StateContextBuilder = (source: {
  globalState?: State;
  params?: AnalyticsParams;
}) => AnalyticsContext;

/** Facts for an action, which can depend on the page where it happened. */
export type ActionContextBuilder = (source: {
  globalState?: State;
  currentState?: string;
  params?: AnalyticsParams;
}) => AnalyticsContext;

export type ModalTrackingEntry = Pick<
  TrackActionOptions,
  'action' | 'value' | 'optionalContext' | 'prependStateInAction' | 'prependAlternateStateInAction'
>;

/** The action that a modal stands for when it shows. */
export const modalTrackingMap: Readonly<Partial<Record<ModalId, ModalTrackingEntry>>> = {};

/** The page that a modal stands for when it shows. */
export const modalStateTrackingMap: Readonly<Partial<Record<ModalId, { state: string }>>> = {};

/** The page that a toast stands for. */
export const toastTrackingMap: Readonly<Partial<Record<ToastId, { state: string }>>> = {};

/** By the name of the page. */
export const contextForState: Readonly<Partial<Record<string, StateContextBuilder>>> = {};

/** By the text of the action. */
export const contextForAction: Readonly<Partial<Record<string, ActionContextBuilder>>> = {};
