import { isRecord } from './body';

/** What the app sent and what it asked of the phone, in one time line. */
export type LogEntry = ApiEntry | PlatformEntry;

export interface ApiEntry {
  kind: 'api';
  at: string;
  method: string;
  /** The endpoint as it was sent, without what all endpoints of its family begin with. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, unknown>;
  body: unknown;
  /** What the back end holds otherwise since then, by the parts of its state: "reservations", "session.checkIn". */
  changed?: string[];
  /** How it ended; absent while it is under way. */
  answer?: string;
}

export interface PlatformEntry {
  kind: 'platform';
  at: string;
  facility: string;
  call: string;
  args: Record<string, unknown>;
}

/** "ok", or what kept the answer from being that. */
export function outcomeOf(status: number, answer: unknown): string {
  if (status !== 200) return `status ${status}`;
  const { messages, go_to: goTo } = (isRecord(answer) ? answer : {}) as {
    messages?: { code: string }[];
    go_to?: { children?: string[] };
  };
  if (goTo?.children?.includes('TIMEDOUT')) return 'TIMEDOUT';
  return messages?.[0]?.code ?? 'ok';
}
