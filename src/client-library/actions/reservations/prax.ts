import type { PraxSession, SessionAnswer, WholeSessionAnswer } from '../../records';

/** Member and booking of an answer that is the session itself, or has it inside as most answers do. */
export function praxOf(answer: Partial<WholeSessionAnswer & SessionAnswer>): PraxSession | undefined {
  return answer.prax ?? answer.session?.prax;
}
