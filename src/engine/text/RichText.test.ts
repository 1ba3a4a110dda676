/*
 * Checks the layout of rich text by its size, its links by taps, and what it refuses to load or
 * draw. The sizes rest on a Chinese letter being as wide as its font size.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { Rectangle } from '../core/Rectangle';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import { stage } from '../display/Stage';
import { pointer } from '../input/Pointer';
import { loader } from '../load/Loader';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { RichText } from './RichText';
import { visible } from './visible';

afterEach(resetEngine);

it('has the size of its text at once, and grows down when its width is set', () => {
  const text = create(RichText, { fontSize: 10, innerHTML: "一二<span style='font-size:20px'>三</span>" });
  expect([text.width, text.height]).toEqual([40, 20]);
  const resized = vi.fn();
  text.on('resize', text, resized);
  text.width = 30;
  expect([text.width, text.height, text.textWidth]).toEqual([30, 30, 30]);
  expect(resized).toHaveBeenCalled();
});

it('tells which link was tapped', () => {
  const text = create(RichText, {
    x: 100,
    y: 100,
    width: 200,
    fontSize: 20,
    innerHTML: '去<span href="9?1">这里</span>吧',
  });
  stage.addChild(text);
  const targets: string[] = [];
  text.on('link', targets, targets.push);
  // At 20 a letter from x = 100, the link covers 120 to 160. 130 hits it; 190 lies behind the
  // text, yet inside the sprite's width.
  for (const x of [130, 190]) {
    pointer.down(x, 110);
    pointer.up(x, 110);
  }
  expect(targets).toEqual(['9?1']);
});

it('makes room for a picture once it is loaded, and shows none from elsewhere', () => {
  loader.set('icon/1.png', 'image', new Texture(new Page(null, 40, 40), new Rectangle(0, 0, 40, 40)));
  const asked: string[] = [];
  loader.fetcher = (url) => {
    asked.push(url);
    return () => {};
  };
  const text = stage.addChild(create(RichText, { fontSize: 10 }));
  text.innerHTML =
    "一<img src='icon/1.png'></img><img src='https://a.example/x.png'></img><img src='//a.example/x'></img>";
  // 10 for the letter and 40 for the loaded picture: the two foreign ones take no room.
  expect([text.width, text.height]).toEqual([50, 40]);
  stage.addChild(text);
  expect(asked).toEqual([]);
});

it('draws no signs that would turn or leave its line, whoever wrote them, and all others', () => {
  const widthOf = (innerHTML: string) => create(RichText, { fontSize: 10, innerHTML }).width;
  // Four signs beside the two letters add no width: one that turns the direction, two accents and
  // a blank of zero width.
  expect(widthOf('\u202E一\u0301\u0301二\u200B')).toBe(20);
  expect(widthOf('1.\t一·')).toBe(widthOf('1. 一·'));
  // Some keyboards write an accent as a sign of its own.
  expect(visible('Cafe\u0301')).toBe('Caf\u00e9');
});
