/*
 * Serves the drawings as PNG files under four kinds of address. Each route turns its part of the
 * address into a code and a size in pixels, and replaces sizes it can't use instead of refusing
 * them. One shared handler keeps finished pictures by their whole address, query included, so a
 * repeated request needn't draw again.
 */
import type { Request, RequestHandler } from 'express';
import { Router } from 'express';
import { findCountry } from '../data/countries';
import { dealTitle } from '../data/deals';
import { drawCar } from './cars';
import { drawDeal } from './deals';
import { drawFlag } from './flags';
import { drawMap } from './map';

/** Draws each picture that an answer leads to, and any other of its kind: no width or code is unknown. */
export function pictures(): Router {
  const router = Router();
  const drawn = new Map<string, Buffer>();

  const serve = (path: string, draw: (request: PictureRequest) => Buffer) => {
    const answer: RequestHandler<Record<string, string>> = ({ url, params, query }, response) => {
      const picture = drawn.get(url) ?? draw({ params, query });
      // Emptying comes before storing, so there are never more than 500. A picture just found is
      // put back right after.
      if (drawn.size >= MAX_KEPT) drawn.clear();
      drawn.set(url, picture);
      response.type('png').set('Cache-Control', 'public, max-age=3600').send(picture);
    };
    router.get(path, answer);
  };

  serve('/images/cars/:width/:quality/:code.png', ({ params }) =>
    drawCar(shortCode(params.code), pixels(params.width, 768)),
  );
  serve('/images/deals/:name.png', ({ params: { name = '' } }) => {
    // The last dash counts, as an id may have dashes itself: DEAL1-480 gives DEAL1 and 480.
    const dash = name.lastIndexOf('-');
    const cid = name.slice(0, dash);
    return drawDeal(cid, dealTitle(cid) ?? cid, pixels(name.slice(dash + 1), 640));
  });
  // The app asks for flags with two slashes.
  serve('/images/flags{/}/png/{:country}.png', ({ params }) => {
    const code = shortCode(params.country);
    return drawFlag(findCountry(code)?.country_code ?? code);
  });
  serve('/maps/api/staticmap', ({ query }) => {
    const [width, height] = String(query.size).split('x');
    return drawMap(String(query.center), pixels(width, 600), pixels(height, 300));
  });
  return router;
}

type PictureRequest = Pick<Request<Record<string, string>>, 'params' | 'query'>;

const MAX_KEPT = 500;
const MAX_PIXELS = 1280;

function pixels(asked: string | undefined, usual: number): number {
  const number = Math.round(Number(asked));
  // NaN fails the comparison too, so text and missing values get the usual size. 5 becomes 16, and
  // 1000000 becomes 1280.
  return number > 0 ? Math.min(MAX_PIXELS, Math.max(16, number)) : usual;
}

function shortCode(text = ''): string {
  return text.toUpperCase().slice(0, 8);
}
