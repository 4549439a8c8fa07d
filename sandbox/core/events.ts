import type { Response } from 'express';

export interface SandboxEvent {
  name: 'phone' | 'flags' | 'event';
  /** Read when it is sent: a page that comes back gets the present values, not those that it missed. */
  data: () => object;
}

/** Server-sent events for the open pages of a world. */
export class EventStream {
  private readonly pages = new Set<Response>();
  private sent: { id: number; event: SandboxEvent }[] = [];
  private lastId = 0;

  get isHeard(): boolean {
    return this.pages.size > 0;
  }

  /** Tells all open pages, and those that lost their connection as soon as they are back. */
  send(event: SandboxEvent): void {
    const id = ++this.lastId;
    this.sent.push({ id, event });
    for (const page of this.pages) write(page, id, event);
  }

  /** Opens the stream of a page. One that comes back names the last event that it got. */
  open(page: Response, greeting: SandboxEvent[], lastSeen = this.lastId): void {
    page.writeHead(200, {
      'Content-Type': 'text/event-stream',
      // The bundler compresses what it may, and a compressed stream waits until there is enough of it.
      'Cache-Control': 'no-store, no-transform',
    });
    // After a restart of the sandbox, pages know numbers that are still to come.
    const seen = Math.min(lastSeen, this.lastId);
    for (const event of greeting) write(page, seen, event);
    for (const { id, event } of this.sent) if (id > seen) write(page, id, event);
    this.pages.add(page);
    page.once('close', () => this.pages.delete(page));
  }

  /** Pages that come back hear nothing of what was before. */
  forget(): void {
    this.sent = [];
  }
}

function write(page: Response, id: number, { name, data }: SandboxEvent): void {
  page.write(`id: ${id}\nevent: ${name}\ndata: ${JSON.stringify(data())}\n\n`);
}
