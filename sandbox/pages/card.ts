/*
 * Draws the form of a card session and turns its submission into the addresses that the browser
 * visits next. The script in the page posts the pressed button and the named fields as JSON to the
 * page's own path, then goes to each address in the answer or shows the error. One table of
 * results serves both directions: it draws the extra buttons and lists the ids that a submission
 * may name. The accepted card is left on the session object that the caller passes in, where other
 * code can read it.
 */
import type { CardType } from '../../src/client-library/records';
import { oneOf, optional, read, text } from '../core/body';
import { refusal } from '../core/call';
import type { AcceptedCard, CardSession, WorldState } from '../data/state';
import type { Markup } from './document';
import { html, page } from './document';

/** What pressing a button of the card page leads to. */
interface Result {
  label: string;
  /**
   * Leads to the session's failure address alone, and no card is stored.
   */
  declined?: boolean;
  /** Stands in the card, besides what was typed. */
  card?: Partial<AcceptedCard>;
  /** The browser reports the same address as often as this. */
  reports?: number;
  /** Follows the address, which is then another one. */
  addressEnding?: string;
}

/**
 * Kept out of the table below because the page draws it by itself, as the main button in front of
 * the fieldset. As the first submit button of the form it is also the one that the Enter key
 * presses.
 */
const accept: Result = { label: 'Accept' };

/**
 * A key is the button's value, its test id and the id that a submission may carry, so a new entry
 * is drawn and taken without further changes. With `satisfies` the entries are checked while the
 * exact keys survive for `ButtonId`.
 */
const results = {
  'accept-twice': { label: 'Accept, reported twice', reports: 2 },
  'accept-query': { label: 'Accept, other address', addressEnding: '?x=1' },
  debit: { label: 'Debit card', card: { paymentType: 'DEBIT_CARD' } },
  'debit-failed': {
    label: 'Debit card, check failed',
    card: { paymentType: 'DEBIT_CARD', vriFailed: true },
  },
  'no-transaction': {
    label: 'Accept, but the payment fails',
    card: { refuseCommitWith: 'TARQ_PREPAY_TRANSACTION_FAILED' },
  },
  'no-reservation': {
    label: 'Accept, but the booking fails',
    card: { refuseCommitWith: 'TARQ_PREPAY_RESERVATION_FAILED' },
  },
  'not-eligible': {
    label: 'Accept, but paying now is not allowed',
    card: { refuseCommitWith: 'TARQ_DNR_USER_PREPAY_INELIGIBLE' },
  },
  decline: { label: 'Decline', declined: true },
} satisfies Record<string, Result>;

type ButtonId = 'accept' | keyof typeof results;

/**
 * Looked up by the first digit of the number. A digit without an entry gives undefined, which
 * `typedCard` turns into a refusal.
 */
const cardTypes: Record<string, CardType> = {
  4: 'VISA',
  5: 'MASTERCARD',
  3: 'AMERICAN_EXPRESS',
  6: 'DISCOVER',
};

/** The page on which a card is entered; of a stored card only the security code is asked. */
export function cardPage({ renterName, instrumentId }: CardSession): string {
  // For a stored card the empty list renders as nothing, so the number, the expiry date and the
  // name are left out. The input for the security code has no name, so `FormData` skips it and it
  // is not sent.
  return page(
    'Your card',
    html`<body id="hpp-body">
      <main class="content">
        <h1>Your card</h1>
        <form id="profileBody">
          ${instrumentId ? [] : numberFields(renterName)}
          <label>Security code <input inputmode="numeric" autocomplete="off" maxlength="4" /></label>
          <output></output>
          <button class="main" name="button" value="accept" data-testid="accept">${accept.label}</button>
          <fieldset>
            <legend>Try what else can happen</legend>
            ${Object.entries(results).map(
              ([id, { label }]) =>
                html`<button name="button" value="${id}" data-testid="${id}">${label}</button>`,
            )}
            <button type="button" data-testid="reload">Reload</button>
            <a class="button" href="/web/files/terms.pdf" data-testid="pdf">Document</a>
          </fieldset>
        </form>
      </main>
      ${script}
    </body>`,
  );
}

/** Takes what was entered, and tells the addresses that the page then goes to. */
export function enterCard(session: CardSession, body: unknown, state: WorldState): string[] {
  // Number and expiry are optional because the form of a stored card has no such fields.
  const entry = read(body, {
    button: oneOf('accept', ...(Object.keys(results) as ButtonId[])),
    number: optional(text),
    expiry: optional(text),
  });
  const result: Result = entry.button === 'accept' ? accept : results[entry.button];
  // Returns before anything is assigned, so a card accepted earlier in this session stays as it
  // was.
  if (result.declined) return [session.failureUrl];

  // The result's own fields come last and win: "debit" replaces the CREDIT_CARD that both sources
  // give with DEBIT_CARD. If no stored card is found, the typed number counts, and a missing one
  // becomes '' and is refused. That refusal is thrown before the assignment, so the session keeps
  // its earlier value.
  session.accepted = {
    ...(storedCard(session, state) ?? typedCard(entry.number ?? '', entry.expiry)),
    ...result.card,
  };
  const address = session.successUrl + (result.addressEnding ?? '');
  // With `reports: 2` the same address stands in the list twice, and the script in the page
  // assigns it twice.
  return Array.from({ length: result.reports ?? 1 }, () => address);
}

/**
 * Searches the payment methods of all members and takes the first card with the session's
 * instrument id. Undefined, for no id or no match, makes the caller fall back on the typed card.
 */
function storedCard({ instrumentId }: CardSession, { members }: WorldState): AcceptedCard | undefined {
  if (!instrumentId) return undefined;
  for (const method of Object.values(members).flatMap(member => member.paymentMethods)) {
    if (method.kind === 'card' && method.instrumentId === instrumentId) {
      const { type, lastFour, expirationDate } = method;
      return { cardType: type, lastFour, expirationDate, paymentType: 'CREDIT_CARD' };
    }
  }
  return undefined;
}

function typedCard(number: string, expirationDate: string | undefined): AcceptedCard {
  // Spaces and dashes drop out: "3782 822463 10005" becomes "378282246310005", which starts with 3
  // for AMERICAN_EXPRESS and ends in "0005".
  const digits = number.replace(/\D/g, '');
  const cardType = cardTypes[digits.charAt(0)];
  // An empty number has no first digit and ends here too. Only the first digit and the length are
  // looked at, no check digit. The message reaches the person through the page's `output` element.
  if (!cardType || digits.length < 12) throw refusal('SANDBOX_REFUSED', 'This is not the number of a card.');
  return { cardType, lastFour: digits.slice(-4), expirationDate, paymentType: 'CREDIT_CARD' };
}

/**
 * The name is passed as a plain string, so `html` escapes it. A month input delivers its value as
 * "2030-05", and that form is stored unchanged.
 */
function numberFields(renterName: string): Markup {
  return html`<p>${renterName}</p>
    <label>Card number <input name="number" inputmode="numeric" value="4111 1111 1111 1111" /></label>
    <label>Expiry date <input name="expiry" type="month" /></label>`;
}

/** The page goes to the result by itself: an app sees that address, but not one that a server redirects to. */
const script = html`<script>
  const form = document.querySelector('form');
  form.addEventListener('submit', async event => {
    event.preventDefault();
    const entry = Object.fromEntries(new FormData(form, event.submitter));
    const answer = await fetch(location.pathname, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(entry),
    });
    const { addresses = [], error = '' } = await answer.json();
    form.querySelector('output').textContent = error;
    for (const address of addresses) location.assign(address);
  });
  document.querySelector('[data-testid=reload]').addEventListener('click', () => location.reload());
</script>`;
