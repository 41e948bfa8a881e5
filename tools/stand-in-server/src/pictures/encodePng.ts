/*
 * Writes the smallest useful PNG: a signature followed by a header, one compressed block of pixels
 * and an end mark. Each of these three parts goes through the same framing with length and
 * checksum.
 */
import { crc32, deflateSync } from 'node:zlib';

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  body.copy(frame, 4);
  // The checksum covers the type and the data but not the length before them.
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

/** Packs RGB pixels, row by row, into a PNG file. */
export function encodePng(width: number, height: number, pixels: Buffer): Buffer {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  // Eight bits for each channel, colour type 2 for RGB without transparency, then the standard
  // compression and filtering, not interlaced.
  header.set([8, 2, 0, 0, 0], 8);
  // Each row has one extra byte in front for its filter type. It stays 0, for no filter, which is
  // why the copy below starts at offset 1.
  const rows = Buffer.alloc(height * (width * 3 + 1));
  for (let row = 0; row < height; row += 1) {
    pixels.copy(rows, row * (width * 3 + 1) + 1, row * width * 3, (row + 1) * width * 3);
  }
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
