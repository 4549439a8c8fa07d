import express from 'express';
import { inflateSync } from 'node:zlib';
import { createClient, serve } from '../testing';
import { pictures } from '.';

let server: Awaited<ReturnType<typeof serve>>;

beforeAll(async () => {
  server = await serve(express().use(pictures()));
});
afterAll(() => server.close());

/** Reads a PNG file of the one kind that is drawn here. */
async function fetchPicture(address: string) {
  const response = await createClient(server.origin).send('GET', address);
  const file = Buffer.from(await response.arrayBuffer());
  const [width, height] = [file.readUInt32BE(16), file.readUInt32BE(20)];
  const data = file.subarray(41, 41 + file.readUInt32BE(33));
  const rows = inflateSync(data);
  return {
    type: response.headers.get('content-type'),
    size: [width, height],
    /** The checksum of the empty last part is the same in all PNG files. */
    end: file.subarray(-8).toString('hex'),
    complete: rows.length === height * (width * 4 + 1),
    /** A pixel is stored as the difference from the one to its left. */
    opacityAt(x: number, y: number) {
      const row = rows.subarray(y * (width * 4 + 1) + 1);
      return (
        Array.from({ length: x + 1 }, (_, pixel) => row[pixel * 4 + 3] ?? 0).reduce((a, b) => a + b) % 256
      );
    },
  };
}

test.each([
  ['/images/cars/384/low/ECAR.png', [384, 216]],
  ['/images/cars/any/best/NEWCLASS.png', [768, 432]],
  ['/images/cars/1000000/high/PVAR.png', [1280, 720]],
  ['/images/deals/DEAL1-480.png', [480, 270]],
  ['/images/flags//png/SE.png', [240, 160]],
  ['/maps/api/staticmap?size=412x120&center=51.5,-0.1&zoom=13&key=any', [824, 240]],
])('%s is a picture', async (address, size) => {
  const picture = await fetchPicture(address);
  expect(picture).toMatchObject({ type: 'image/png', size, end: '49454e44ae426082', complete: true });
});

test('a car stands on nothing but its shadow', async () => {
  const car = await fetchPicture('/images/cars/384/low/ECAR.png');
  expect(car.opacityAt(2, 2)).toBe(0);
  expect(car.opacityAt(180, 130)).toBe(255);
});
