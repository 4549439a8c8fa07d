import express, { Router } from 'express';
import type { Worlds } from './worlds';

/** The exported web build: its files by their path, and the app's page for every page that nobody else has. */
export function webBuild(folder: string, worlds: Worlds): Router {
  const router = Router();
  router.use(express.static(folder, { index: false, redirect: false }));
  router.get('/{*page}', (request, response, next) => {
    if (!isPage(request.path, request.get('Accept'))) return next();
    worlds.of(request, response);
    response.sendFile('index.html', { root: folder });
  });
  return router;
}

/** A missing script or picture must not look like one. Links from e-mails may hold dots. */
function isPage(address: string, accept = ''): boolean {
  return accept.includes('text/html') || /\.html$|\/[^./]*$/.test(address);
}
