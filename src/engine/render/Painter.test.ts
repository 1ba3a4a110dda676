import type { Container, TextureSource } from 'pixi.js';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Picture } from '../control/Picture';
import { Rectangle } from '../core/Rectangle';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import { Page } from '../load/Page';
import { Texture } from '../load/Texture';
import { mainLoop } from '../time/MainLoop';

// The drawing library asks for it when it is loaded.
vi.stubGlobal('navigator', { userAgent: '' });
const { Painter } = await import('./Painter');
const { pictureUploader } = await import('./PictureSource');

const texture = new Texture(new Page(null, 10, 10));
/** What is drawn, as it lies on the stage: each object with its place and those in it. */
let drawn: () => string;
/** The same, as a picture of the screen has it. */
let photographed: (top?: Sprite) => string;
let restore: () => void;
/** What shows after each frame, while each has time for one look at the clock more than the last. */
let slowly: () => string[];

beforeEach(() => {
  resetEngine();
  let seen = '';
  const tell = ({ constructor: { name }, visible, children }: Container): string =>
    `${visible ? '' : 'hidden '}${name.replace(/^_/, '')}${children.length ? `(${children.map(tell).join(' ')})` : ''}`;
  const render = (what: Container | { container: Container }): void => {
    const root = 'container' in what ? what.container : what;
    seen = tell(root.children[0]);
  };
  const renderer = {
    background: {},
    context: {},
    texture: { initSource: () => {}, resetState: () => {} },
    render,
    clear: () => (seen = ''),
  };
  const painter = new Painter(stage, renderer as never);
  mainLoop.draw = () => painter.draw();
  restore = () => painter.restore();
  drawn = () => {
    mainLoop.step(16);
    return seen;
  };
  slowly = () => {
    const steps: string[] = [];
    let now = 0;
    vi.spyOn(performance, 'now').mockImplementation(() => ++now);
    for (let looks = 2; ; looks++) {
      seen = '';
      const isWhole = painter.draw(now + looks);
      steps.push(seen);
      if (isWhole) return steps;
    }
  };
  photographed = (top) => {
    painter.photograph(top);
    return seen;
  };
});

it('a picture of the screen has only what was seen, unless that is gone', () => {
  const page = new Page({ width: 10, height: 10 } as never, 10, 10);
  stage.addChild(create(Picture, { texture: new Texture(page) }));
  drawn();
  stage.addChild(new Sprite());
  expect(photographed()).toBe('Container(Sprite)');
  page.free?.();
  expect(photographed()).toBe('Container(Sprite Container)');
});

it('a large picture that shows while it goes into graphics memory is there from then on', () => {
  const put = vi.fn();
  const texture = {};
  const gl = { texImage2D: put, texSubImage2D: put, pixelStorei: () => {} };
  const upload = (source: TextureSource): void =>
    pictureUploader.upload(source as never, texture as never, gl as never, 2);
  const known = new Set<object>();
  const initSource = (source: TextureSource): void => {
    if (known.has(source)) return;
    known.add(source);
    source.on('update', upload);
    upload(source);
  };
  const renderer = { background: {}, context: {}, texture: { initSource }, render: () => {} };
  const painter = new Painter(stage, renderer as never);
  const page = new Page({ width: 1000, height: 2000, close: () => {} } as never, 1000, 2000, new ArrayBuffer(8));
  page.retain();
  painter.draw();
  expect([put.mock.calls.length, page.isAway]).toEqual([2, false]);
  stage.addChild(create(Picture, { texture: new Texture(page) }));
  painter.draw();
  // Its room, and both halves.
  expect([put.mock.calls.length, page.isAway, Page.areReturning]).toEqual([3, true, false]);
});

it('a picture of what lies below a layer leaves the layers above out, and only there', () => {
  const [, layer] = [0, 1, 2].map(() => stage.addChild(new Sprite()));
  drawn();
  expect(photographed(layer)).toBe('Container(Container hidden Container hidden Container)');
  expect(photographed()).toBe('Container(Container Container Container)');
});

it('a picture of the screen brings no layer back that was hidden meanwhile', () => {
  const page = new Page({ width: 10, height: 10 } as never, 10, 10);
  const layer = stage.addChild(create(Picture, { texture: new Texture(page) }));
  drawn();
  layer.visible = false;
  page.free?.();
  photographed(layer);
  expect(drawn()).toBe('Container(hidden Sprite)');
});

it('shows a picture again after it had none, between those beside it', () => {
  const [first, second] = [1, 2].map(() => stage.addChild(create(Picture, { texture })));
  const third = stage.addChild(new Sprite());
  third.graphics.fillRect(0, 0, 5, 5, '#ffffff');
  expect(drawn()).toBe('Container(Sprite Sprite Graphics)');
  second.texture = null;
  expect(drawn()).toBe('Container(Sprite Container Graphics)');
  second.texture = texture;
  expect(drawn()).toBe('Container(Sprite Sprite Graphics)');
  first.sizeGrid = '1,1,1,1';
  expect(drawn()).toBe('Container(NineSlice Sprite Graphics)');
});

describe.each<[string, (picture: Picture) => void, string]>([
  ['a child', (picture) => picture.addChild(create(Picture, { texture })), 'Container(Sprite Sprite)'],
  ['a clip', (picture) => (picture.clip = new Rectangle(0, 0, 5, 5)), 'Container(Sprite Container Graphics)'],
])('a picture gets %s', (_, change, expected) => {
  it.each([true, false])('while it shows: %s', (visible) => {
    const picture = stage.addChild(create(Picture, { texture, x: 30, width: 20 }));
    drawn();
    picture.visible = visible;
    drawn();
    change(picture);
    picture.visible = true;
    expect(drawn()).toBe(`Container(${expected})`);
  });
});

it('what is hidden is drawn when it shows', () => {
  const picture = stage.addChild(create(Picture, { texture, visible: false }));
  expect(drawn()).toBe('Container(hidden Container)');
  picture.visible = true;
  expect(drawn()).toBe('Container(Sprite)');
  picture.destroy();
  expect(drawn()).toBe('Container');
});

it('a mask that was taken off is not drawn', () => {
  const picture = stage.addChild(create(Picture, { texture }));
  const mask = new Sprite();
  mask.graphics.fillRect(0, 0, 5, 5, '#ffffff');
  picture.mask = mask;
  expect(drawn()).toBe('Container(Container(Sprite Container Graphics))');
  picture.mask = null;
  expect(drawn()).toBe('Container(Sprite)');
});

it('what takes many frames to draw shows at once', () => {
  const panel = create(Picture, { texture });
  const mask = new Sprite();
  mask.graphics.fillRect(0, 0, 5, 5, '#ffffff');
  const row = panel.addChild(create(Picture, { texture, mask }));
  for (let i = 0; i < 3; i++) row.addChild(create(Picture, { texture }));
  const whole = 'Container(Container(Sprite Container(Sprite Container(Sprite Sprite Sprite) Graphics)))';
  stage.addChild(panel);
  const steps = slowly();
  expect(steps.length).toBeGreaterThan(3);
  expect(new Set(steps)).toEqual(new Set(['', whole]));
  expect(drawn()).toBe(whole);
});

it('new graphics memory shows nothing until all pictures are back in it, but not for ever', () => {
  stage.addChild(create(Picture, { texture }));
  const now = vi.spyOn(performance, 'now').mockReturnValue(1000);
  const returning = vi.spyOn(Page, 'areReturning', 'get').mockReturnValue(true);
  restore();
  expect(drawn()).toBe('');
  returning.mockReturnValue(false);
  expect(drawn()).toBe('Container(Sprite)');
  returning.mockReturnValue(true);
  expect(drawn()).toBe('Container(Sprite)');
  restore();
  now.mockReturnValue(5000);
  expect(drawn()).toBe('Container(Sprite)');
});
