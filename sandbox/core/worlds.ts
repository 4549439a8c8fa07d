import { randomUUID } from 'node:crypto';
import type { Request, Response } from 'express';
import type { CardSession } from '../data/state';
import { readCookie } from './request';
import { World } from './world';

const COOKIE = 'sandbox_world';
const UNUSED_MS = 24 * 60 * 60 * 1000;

/** One world for each browser context, told apart by a cookie. */
export class Worlds {
  private readonly worlds = new Map<string, { world: World; lastUsed: number }>();

  /** The caller's world. Starts one for a caller without. */
  of(request: Request, response: Response): World {
    const name = readCookie(request, COOKIE);
    if (name && isName(name)) return this.use(name);

    const newName = randomUUID();
    response.cookie(COOKIE, newName, { path: '/', httpOnly: true });
    return this.use(newName);
  }

  /** Finds a card page by its session, for pages that are opened without the world's cookie. */
  findCardSession(id: string): { world: World; session: CardSession } | undefined {
    for (const { world } of this.worlds.values()) {
      const session = world.state?.cardSessions[id];
      if (session) return { world, session };
    }
    return undefined;
  }

  private use(name: string): World {
    this.dropUnused();
    // A name from before a restart starts a world anew, so that all requests of an open page meet in it.
    const world = this.worlds.get(name)?.world ?? new World();
    this.worlds.set(name, { world, lastUsed: Date.now() });
    return world;
  }

  private dropUnused(): void {
    const longAgo = Date.now() - UNUSED_MS;
    for (const [name, { world, lastUsed }] of this.worlds)
      if (lastUsed < longAgo && !world.events.isHeard) this.worlds.delete(name);
  }
}

function isName(text: string): boolean {
  return /^[\da-f-]{36}$/.test(text);
}
