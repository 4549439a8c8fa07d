// Filled next.
import type { PromotionalModalContent } from './feature-flags';
import { unfilled } from './unfilled';

/** Decides whether the promotion is due, and tells the dashboard. */
export const evaluatePromotionModalStatus: () => void = unfilled();

export const getPromotionalModalDetails: () => Partial<PromotionalModalContent> = unfilled();
/** The name under which analytics knows the promotion. */
export const getPromotionalModalPageName: () => string = unfilled();

/** Remembers that the user answered a promotion now. */
export const updateTimestampForModal: (promotionId: string) => void = unfilled();
/** When the user last answered, in milliseconds as text. */
export const getTimestampForModal: (promotionId: string) => string | undefined = unfilled();
