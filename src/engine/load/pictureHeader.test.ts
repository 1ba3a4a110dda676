import sharp from 'sharp';
import { expect, test } from 'vitest';
import { pictureHeader } from './pictureHeader';

const picture = sharp({ create: { width: 30, height: 20, channels: 4, background: '#f008' } });

test.each([
  ['PNG', picture.clone().png(), 1],
  ['PNG drawn twice as large', picture.clone().withMetadata({ density: 144 }).png(), 2],
  ['JPEG', picture.clone().jpeg(), 1],
  ['WebP', picture.clone().webp(), 1],
  ['plain WebP', picture.clone().removeAlpha().webp(), 1],
  ['lossless WebP', picture.clone().webp({ lossless: true }), 1],
])('reads the size of a %s', async (_, file, resolution) => {
  const bytes = new Uint8Array(await file.toBuffer()).buffer;
  expect(pictureHeader(bytes)).toEqual({ width: 30, height: 20, resolution });
});

test('knows what is no picture', () => {
  expect(pictureHeader(new TextEncoder().encode(`<html>${'x'.repeat(50)}`).buffer as ArrayBuffer)).toBeNull();
});
