import { Router } from 'express';
import type { Worlds } from '../core/worlds';

/** The hosted pages. */
export function pages(_worlds: Worlds): Router {
  return Router();
}
