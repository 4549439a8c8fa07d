/*
 * Routes the requests for web pages: card sessions, the two landing pages, an empty style sheet
 * and a general page for other paths under /web. Card requests find their session through the
 * shared worlds by the id in the path, and a submission changes that session in place.
 */
import type { RequestHandler } from 'express';
import { json, Router } from 'express';
import { Refusal } from '../core/call';
import type { Worlds } from '../core/worlds';
import { cardPage, enterCard } from './card';
import { html, page } from './document';
import { sitePage } from './site';

/**
 * Title and heading of the page for an unknown session, and the error text when a card is
 * submitted to one.
 */
const closed = 'This card page is not open any more.';

/** The web pages that the app shows inside itself. */
export function pages(worlds: Worlds): Router {
  const router = Router();

  const showCardPage: RequestHandler<{ session: string }> = ({ params }, response) => {
    const found = worlds.findCardSession(params.session);
    if (found) response.send(cardPage(found.session));
    else
      response.status(404).send(
        page(
          closed,
          html`<body>
            <main><h1>${closed}</h1></main>
          </body>`,
        ),
      );
  };

  /** Answers with the addresses that the page goes to, or with what is wrong. */
  const takeCard: RequestHandler<{ session: string }> = ({ params, body }, response) => {
    const found = worlds.findCardSession(params.session);
    if (!found) return response.status(404).json({ error: closed });
    try {
      return response.json({ addresses: enterCard(found.session, body, found.world.data.state) });
    } catch (error) {
      // Only a refusal is an answer for the person at the form. Other errors are thrown on and
      // reach Express's error handling.
      if (!(error instanceof Refusal)) throw error;
      return response.status(400).json({ error: error.messages.map(({ message }) => message).join(' ') });
    }
  };

  router.route('/web/card/:session').get(showCardPage).post(json(), takeCard);
  router.get(['/success.html', '/failure.html'], (_request, response) => {
    response.send(page('', html`<body></body>`));
  });
  // Must stay behind the card route, since this pattern also matches /web/card/ paths and would
  // answer them with a general page.
  router.get('/web/{*path}', (request, response) => {
    response.send(sitePage(request.path));
  });
  // Any sheet name gets an empty style sheet, so the request succeeds without changing how a page
  // looks.
  router.get('/content/dam/kovara/functional/mobile-app-support/:sheet', (_request, response) => {
    response.type('css').send('');
  });
  return router;
}
