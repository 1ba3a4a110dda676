import { beforeEach, expect, it } from 'vitest';
import { Box, create, resetEngine, Sprite, stage } from '#engine';
import { AtFoot } from './AtFoot';

beforeEach(resetEngine);

/** A row of buttons 100 above the lower end of something 1000 high, in a layer. */
function show(place: Partial<Box>, share = 1, own: Partial<Sprite> = { y: 900 }): Sprite {
  const layer = stage.addChild(new Sprite());
  const sheet = create(Box, { width: 750, height: 1000, ...place });
  const row = sheet.addChild(create(Sprite, own));
  row.addComponent(AtFoot).share = share;
  layer.addChild(sheet);
  return row;
}

it.each([
  ['stands lower on a sheet that is higher on tall phones', { top: 0, bottom: 0 }, 1191],
  ['goes a part of the way', { top: 0, bottom: 0 }, 1046, 0.5],
  ['stays where it is in a window', {}, 900],
  ['stays where it is in the middle', { centerY: 0 }, 900],
])('%s', (_, place, tall, share = 1) => {
  const row = show(place, share);
  expect(row.y).toBe(900);
  stage.fit(450, 975, 1);
  expect(row.y).toBe(tall);
  // Moved by its panel meanwhile.
  row.y += 10;
  stage.fit(1280, 720, 1);
  expect(row.y).toBe(910);
});

it('moves the upper edge of what is tied to both', () => {
  const list = show({ top: 0, bottom: 0 }, 0.5, { top: 300, bottom: 100 });
  stage.fit(450, 975, 1);
  expect([list.y, list.top, list.bottom]).toEqual([446, 446, 100]);
  stage.fit(450, 800, 1);
  expect(list.y).toBe(300);
});

it('stands lower where a window goes on below the screen', () => {
  expect(show({ top: 0, bottom: -96 }).y).toBe(996);
});
