import type { FlagRecord, PhoneRecord } from '../../src/platform/simulated-phone/record';
import type { WorldState } from '../data/state';
import { createState } from '../data/state';
import { mergePhone } from '../phone/merge';
import { startFlags, startPhone } from '../phone/start';
import { Clock } from './clock';
import type { SandboxEvent } from './events';
import { EventStream } from './events';
import type { LogEntry } from './log';
import type { Plan } from './plans';

/** Everything that one browser context sees: its data, its phone, its time. */
export class World {
  readonly clock = new Clock();
  readonly events = new EventStream();
  log: LogEntry[] = [];
  plans: Plan[] = [];
  phone: PhoneRecord = startPhone;
  flags: FlagRecord = startFlags;

  private made?: { state: WorldState; start: Date };

  /** What calls work on. Made when it is first needed, so that a clock set before moves all dates along. */
  get data(): { state: WorldState; start: Date } {
    if (!this.made) {
      const start = this.clock.now();
      this.made = { state: createState(start), start };
    }
    return this.made;
  }

  /** The state, if any call has needed it yet. */
  get state(): WorldState | undefined {
    return this.made?.state;
  }

  reset(): void {
    this.made = undefined;
    this.log = [];
    this.plans = [];
    this.events.forget();
    this.clock.set(null);
    this.phone = startPhone;
    this.events.send(this.phoneEvent());
    this.changeFlags(Object.fromEntries(Object.keys(this.flags).map(key => [key, null])));
  }

  changePhone(change: Record<string, unknown>): void {
    this.phone = mergePhone(this.phone, change);
    if ('now' in change) this.clock.set(this.phone.now);
    this.events.send(this.phoneEvent());
  }

  /** Null gives a flag its start value back. */
  changeFlags(change: FlagRecord): void {
    const values = Object.entries(change).map(([key, value]) => [key, value ?? startFlags[key]]);
    const before = this.flags;
    this.flags = { ...before, ...Object.fromEntries(values) };
    const changed = Object.keys(change).filter(
      key => JSON.stringify(this.flags[key]) !== JSON.stringify(before[key]),
    );
    this.events.send(this.flagsEvent(changed));
  }

  /** Notes in the log what was asked of the phone or of an outside service. */
  note(facility: string, call: string, args: Record<string, unknown>): void {
    this.log.push({ kind: 'platform', at: this.clock.now().toISOString(), facility, call, args });
  }

  phoneEvent(): SandboxEvent {
    return { name: 'phone', data: () => ({ phone: this.phone, time: this.clock.now() }) };
  }

  flagsEvent(changed: string[] = []): SandboxEvent {
    return { name: 'flags', data: () => ({ flags: this.flags, changed }) };
  }
}
