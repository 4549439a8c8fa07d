import { Router } from 'express';

export function pictures(): Router {
  return Router();
}
