/*
 * Checks the builders that the service tables rest on: how values get into a path, and what
 * description each kind of call yields. The descriptions are compared whole, so a builder that
 * sends too much fails as well as one that sends too little.
 */
import { CONFIG } from '../config/config';
import { get, path, plain, post, postBody, postQuery, segment } from './entry';

// 0 is kept as a value, while undefined leaves its part empty.
test.each([
  ['K1', 'location/K1/hours'],
  [0, 'location/0/hours'],
  ['a/b?c=d#e', 'location/a%2Fb%3Fc%3Dd%23e/hours'],
  ['..', 'location/..%20/hours'],
  ['.', 'location/.%20/hours'],
  ['Zürich %', 'location/Z%C3%BCrich%20%25/hours'],
  [undefined, 'location//hours'],
])('keeps %p inside its part of the path', (value, expected) => {
  const endpoint = path`location/${value}/hours`;
  expect(endpoint).toBe(expected);
  // A URL parser would resolve a bare `..` and drop `location`. The path must come through it
  // unchanged.
  expect(new URL(endpoint, 'https://api.example/').pathname).toBe(`/${expected}`);
});

test('adds a part only when there is one', () => {
  expect([segment('a/b'), segment(''), segment(undefined)]).toEqual(['/a%2Fb', '', '']);
});

test('describes the usual calls with the origin of the moment', () => {
  const args = { params: { a: 1 }, payload: { b: 2 } };
  const entry = post('x', { trimRespProp: 'y' });
  // Set after `entry` was made, so the test fails if a builder reads the origin too early.
  CONFIG.TOVO_ORIGIN_URL = 'https://api.example/';
  const common = { origin: 'https://api.example/', endpoint: 'x' };

  expect(entry(args)).toEqual({
    ...common,
    method: 'POST',
    params: { a: 1 },
    data: { b: 2 },
    trimRespProp: 'y',
  });
  expect(entry()).toEqual({ ...common, method: 'POST', params: {}, data: {}, trimRespProp: 'y' });
  expect(get('x')(args)).toEqual({ ...common, method: 'GET', params: { a: 1 } });
  expect(postQuery('x')(args)).toEqual({ ...common, method: 'POST', params: { a: 1 } });
  // The whole argument becomes the body here, so even `params` ends up in `data`.
  expect(postBody('x')(args)).toEqual({ ...common, method: 'POST', data: args });
  expect(plain('GET', 'x')()).toEqual({ ...common, method: 'GET' });
});
