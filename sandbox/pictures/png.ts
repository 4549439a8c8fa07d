import { deflateSync } from 'node:zlib';

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
const RGBA = 6;
/** Each byte is stored as the difference from the pixel to its left. */
const DIFFERENCE_TO_LEFT = 1;
/** Drawings are flat, so little effort packs them well. */
const COMPRESSION_LEVEL = 2;

/** Packs pixels of four bytes each (red, green, blue, opacity) as a PNG file. */
export function encodePng(width: number, height: number, pixels: Uint8ClampedArray): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, RGBA, 0, 0, 0], 8);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(filterRows(width, height, pixels), { level: COMPRESSION_LEVEL })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}

function filterRows(width: number, height: number, pixels: Uint8ClampedArray): Buffer {
  const rowLength = width * 4;
  const rows = Buffer.allocUnsafe(height * (rowLength + 1));
  for (let y = 0, from = 0, to = 0; y < height; y++) {
    rows[to++] = DIFFERENCE_TO_LEFT;
    for (let x = 0; x < rowLength; x++, from++, to++) {
      const left = x < 4 ? 0 : (pixels[from - 4] ?? 0);
      rows[to] = (pixels[from] ?? 0) - left;
    }
  }
  return rows;
}

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  frame.set(body, 4);
  frame.writeUInt32BE(checksum(body), body.length + 4);
  return frame;
}

/** The remainders of all bytes for the CRC-32 that closes each chunk. */
const remainders = Uint32Array.from({ length: 256 }, (_, byte) => {
  let remainder = byte;
  for (let bit = 0; bit < 8; bit++) {
    remainder = remainder & 1 ? (remainder >>> 1) ^ 0xedb88320 : remainder >>> 1;
  }
  return remainder;
});

function checksum(data: Buffer): number {
  let sum = 0xffffffff;
  for (const byte of data) sum = (remainders[(sum ^ byte) & 0xff] ?? 0) ^ (sum >>> 8);
  return (sum ^ 0xffffffff) >>> 0;
}
