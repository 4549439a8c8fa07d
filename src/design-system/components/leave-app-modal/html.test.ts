/*
 * Checks that encoded text comes back unchanged and that styles and fragment land in their places.
 */
import { addStylesToHtml, decodeString, encodeString } from './html';

it.each(['', '(a) 10% off', 'no marks', '%28 and (('])('brings %j through a route unchanged', text => {
  const encoded = encodeString(text);
  expect(encoded).not.toMatch(/[(%]/);
  expect(decodeString(encoded)).toBe(text);
});

it('wraps a fragment and its styles into a document', () => {
  expect(addStylesToHtml('<p>Hi</p>', 'p { color: red }')).toBe(
    '<html><head><style>p { color: red }</style></head><body><p>Hi</p></body></html>',
  );
});
