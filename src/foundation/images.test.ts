/*
 * Checks which picture is chosen for a width and how its address is filled in, including what
 * comes back when the server's description is empty or lacks a part.
 */
import {
  formatCarClassImageUrl,
  formattedCarImage,
  formattedImage,
  getCarClassImageWidth,
  getCreditCardImage,
  getImageUrl,
} from './images';

const image = {
  path: 'https://cars/{quality}/{width}.png',
  supported_widths: [480, 1024],
  supported_qualities: ['low', 'medium'],
};

// 1024 is 256 away and 480 is 288. 640 and 896 are both 128 away, so the first wins. Without
// widths it is 768.
test.each([
  [[480, 1024], 1024],
  [[640, 896], 640],
  [[], 768],
  [null, 768],
])('of the widths %j the nearest to 768 is %i', (widths, expected) => {
  expect(getCarClassImageWidth(widths, 768)).toBe(expected);
});

test('fills the address of a vehicle picture', () => {
  expect(formattedImage({ SideProfile: image })).toBe('https://cars/medium/1024.png');
  expect(formatCarClassImageUrl(300, 'Front', { Front: image })).toBe('https://cars/medium/480.png');
  // Widths that come as texts are turned into numbers first.
  expect(formattedCarImage({ ...image, supported_widths: ['640', '1280'] as never })).toBe(
    'https://cars/medium/640.png',
  );
});

test('has no address for what the server describes only in part', () => {
  expect([formattedImage({}), formattedImage(null), formattedCarImage(undefined)]).toEqual(['', '', '']);
  expect(formattedCarImage({ ...image, supported_widths: [] })).toBe('');
  expect(formattedCarImage({ ...image, supported_qualities: undefined as never })).toBe('');
});

test('takes the smallest picture of a deal that is wide enough', () => {
  const images = { 1280: 'large', 480: 'small', 768: 'medium' };
  // No picture reaches 1500, so the one for 480 is taken.
  expect([700, 768, 1500].map(width => getImageUrl(images, width))).toEqual(['medium', 'medium', 'small']);
  expect([getImageUrl(null, 700), getImageUrl({}, 700)]).toEqual(['', undefined]);
});

test('knows the icons of cards', () => {
  // "toString" exists on every plain object, so only own keys may count as cards.
  expect(['AMERICAN_EXPRESS', 'DINERS', 'toString', null].map(getCreditCardImage)).toEqual([
    'cardAmex',
    'billingCard',
    'billingCard',
    'billingCard',
  ]);
});
