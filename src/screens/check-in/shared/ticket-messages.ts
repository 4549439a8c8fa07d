import type { ServiceMessage, SessionAnswer } from '@/client-library/records';

/** The first condition with one of these codes. Tickets tell them in answers that succeed: they refuse nothing. */
export const findTicketMessage = (
  { session }: SessionAnswer,
  ...codes: readonly string[]
): ServiceMessage | undefined => session.check_in?.ticket.messages?.find(({ code }) => codes.includes(code));
