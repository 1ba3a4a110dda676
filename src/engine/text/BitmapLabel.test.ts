/*
 * Checks a label whose letters are pictures, once with its font in the loader and once with a font
 * that can't be fetched.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { resetEngine } from '../core/reset';
import type { Brush } from '../display/Brush';
import { create } from '../display/create';
import { stage } from '../display/Stage';
import { loader } from '../load/Loader';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { mainLoop } from '../time/MainLoop';
import { BitmapLabel } from './BitmapLabel';

afterEach(resetEngine);

/**
 * Size 20 and line height 24 are the base for scaling: a label of font size 40 doubles all numbers
 * here.
 */
const FONT = `info face="num" size=20
common lineHeight=24 base=20 pages=1
page id=0 file="num.png"
char id=49 x=0 y=0 width=8 height=16 xoffset=1 yoffset=2 xadvance=10 page=0
char id=50 x=8 y=0 width=9 height=16 xoffset=0 yoffset=2 xadvance=12 page=0`;

it('sets a number in pictures, larger and in a colour', () => {
  loader.set('bitmapFont/num.fnt', 'text', FONT);
  loader.set('bitmapFont/num.png', 'image', new Texture(new Page(null, 32, 16)));
  const label = create(BitmapLabel, { font: 'num', text: '12?', fontSize: 40, color: '#ff0000' });
  // The font lacks "?", which is left out. The advances make (10 + 12) * 2 = 44, the line height
  // 24 * 2 = 48.
  expect([label.textWidth, label.width, label.height]).toEqual([44, 44, 48]);
  const picture = vi.fn();
  label.paint({ picture } as Partial<Brush> as Brush);
  // The second digit stands at 10 * 2 = 20, the first one's advance. Its own xoffset is 0, while
  // the first is moved by 1 * 2.
  expect(picture.mock.calls.map(([texture, ...place]) => [texture.frame.x, ...place])).toEqual([
    [0, 2, 4, 16, 32, null, false, '#ff0000'],
    [8, 20, 4, 18, 32, null, false, '#ff0000'],
  ]);
});

it('is plain text until its font comes, and asks for a missing one once', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const asked: string[] = [];
  loader.fetcher = (url, done) => {
    asked.push(url);
    done(null, 'not found');
    return () => {};
  };
  for (let i = 0; i < 3; i++) {
    const label = stage.addChild(create(BitmapLabel, { font: 'none', text: '12', fontSize: 20 }));
    for (let frame = 0; frame < 5; frame++) mainLoop.step(16);
    expect(label.textWidth).toBe(22);
  }
  // Three labels over five frames each could ask 15 times; the failure has to be remembered across
  // labels, not within one.
  expect(asked.length).toBe(1);
});
