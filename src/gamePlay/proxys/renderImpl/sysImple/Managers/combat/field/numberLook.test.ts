/*
 * Holds the looks of battle numbers against the font files themselves, and checks that their sizes
 * keep the right order.
 */
import { readFileSync } from 'node:fs';
import { pictureHeader } from '#src/engine/load/pictureHeader';
import { expect, test } from '#test';
import { DmgType } from '../DmgType';
import { numberLook, numberSize } from './numberLook';

/** Pixels that every phone takes. */
const WIDEST = 4096;
const fileOf = (font: string, ending: string): Buffer => readFileSync(`.cache/res/bitmapFont/${font}.${ending}`);

test('each number of a battle has a picture for all its letters, which every phone can show', () => {
  const kinds = Object.values(DmgType).filter((value) => typeof value === 'number');
  const looks = kinds.flatMap((kind) =>
    [-12_345_678, 90].flatMap((change) => [true, false].map((rises) => numberLook(kind, change, rises))),
  );
  // Collects what is wrong: the font's name if its picture is unreadable or too wide, otherwise
  // the letters it lacks.
  const missing = looks.flatMap((look) => {
    if (!look) return [];
    const font = `${fileOf(look.font, 'fnt')}`;
    const { width = 0 } = pictureHeader(new Uint8Array(fileOf(look.font, 'png')).buffer) ?? {};
    // The space after the code keeps `id=4` from being found in `id=45`.
    const letters = [...look.text].filter((letter) => !font.includes(`id=${letter.codePointAt(0)} `));
    return width && width <= WIDEST ? letters : [look.font];
  });
  expect([looks.filter(Boolean).length > 20, missing]).toEqual([true, []]);
});

test('what takes much of a life is large, a scratch small even if it is critical', () => {
  const of = (change: number, isCritical = false) => numberSize({ isCritical }, change, 1000);
  // Listed from small to large. Of a life of 1000, a critical 1 gives about 0.91, a plain 80 about
  // 1.02.
  const sizes = [of(-1), of(-1, true), of(-80), of(-300), of(-300, true), of(-900, true)];
  expect(sizes).toEqual([...sizes].sort((a, b) => a - b));
  expect(of(-1, true)).toBeLessThan(of(-80));
});
