/** A world's clock: the real time, or one that started at an instant and runs on from there. */
export class Clock {
  private ahead = 0;

  now(): Date {
    return new Date(Date.now() + this.ahead);
  }

  /** Null goes back to the real time. */
  set(instant: string | null): void {
    this.ahead = instant === null ? 0 : Date.parse(instant) - Date.now();
  }
}
