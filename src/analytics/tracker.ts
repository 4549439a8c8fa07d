// Filled next.
import type { ModalId } from '@/foundation/constants';

/** A text whose placeholders "#{name}" are filled with `params`. */
export interface ActionTemplate {
  template: string;
  params?: Record<string, string>;
}

export interface TrackActionOptions {
  action: string | ActionTemplate;
  value?: ActionTemplate;
}

/** Reports what the user did, if they allow it. */
export function trackActionForAdobe(_options: TrackActionOptions): void {}

/** Reports that a modal shows, as an action. */
export function trackActionForModal(_id: ModalId): void {}

/** Reports that a modal shows, as a page. */
export function trackStateForModal(_id: ModalId): void {}
