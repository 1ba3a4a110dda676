import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { Picture, SceneNode } from '#engine';
import { Box, Button, create, Label, List, mainLoop, Point, resetEngine, Sprite, scenes, stage } from '#engine';
import { UIStateComp } from '#src/script/UIStateComp';
import { UITools } from './UITools';

beforeEach(resetEngine);

/** Nodes by their names: { a: { b: {} } }. */
interface Names {
  readonly [name: string]: Names;
}
function grow(names: Names, root = new Sprite()): Sprite {
  for (const [name, below] of Object.entries(names)) grow(below, root.addChild(create(Sprite, { name })));
  return root;
}

describe('nodes by name', () => {
  it('the nearest one is found', () => {
    const root = grow({ a: { x: { y: {} }, y: {} }, x: {}, b: { z: {} } });
    expect(UITools.getFirstChildByName(root, 'x')).toBe(root.children[1]);
    expect(UITools.getFirstChildByName(root, 'y')).toBe(root.children[0].children[1]);
    expect(UITools.getFirstChildByName(root, 'none')).toBeNull();
    expect(UITools.getFirstChildByName(root, 'x', Label)).toBeNull();
  });

  it('numbered ones are found in order', () => {
    const root = grow({ item2: {}, item: {}, box: { item1: {}, item4b: {} }, itemA: {}, item3: {} });
    const found = UITools.getChildPrefixName(root, 'item');
    expect(found.map(({ name, tag }) => [name, tag])).toEqual([
      ['item1', 1],
      ['item2', 2],
      ['item3', 3],
      ['item4b', 4],
    ]);
    expect(UITools.getChildMatchName(root, /^item/, false).map(({ name }) => name)).toEqual([
      ...['item2', 'item', 'itemA', 'item3'],
    ]);
  });

  it.each([
    [1, true, [false, true, false]],
    [3, false, [false, false, false]],
    [4, false, [true, true, true]],
    [-1, false, [true, true, true]],
  ])('shows the one at %i alone', (index, isAny, visible) => {
    const root = grow({ p1: {}, p2: {}, p3: {} });
    expect(UITools.showChildPrefixName(root, 'p', index)).toBe(isAny);
    expect(root.children.map((child) => child.visible)).toEqual(visible);
  });

  it('shows those that hold a value', () => {
    const root = grow({ p1: {}, p2: {}, p3: {} });
    for (const [i, data] of ['3|12', [2], null].entries()) root.children[i].data = data;
    expect(UITools.showChildPrefixNameByKey(root, 'p', 2, 'data')).toBe(true);
    expect(root.children.map((child) => child.visible)).toEqual([true, true, false]);
    expect(UITools.showChildPrefixNameByKey(root, 'p', 0, 'data')).toBe(false);
  });

  it('parts of scenes are built by their field', () => {
    const part: SceneNode = {
      type: 'Box',
      props: { var: 'limitImg', width: 9 },
      child: [{ type: 'Label', props: {} }],
    };
    scenes.add({ cell: { type: 'Box', props: {}, child: [{ type: 'Box', props: { width: 3 }, child: [part] }] } });
    expect(UITools.createCompFromScene('cell', 'limitImg')?.children).toHaveLength(1);
    expect(UITools.createCompFromScene('cell', 'none')).toBeNull();
    expect(UITools.getPropsByFieldInJSON(scenes.get('cell'), 'width', '3')).toEqual({ width: 3 });
  });
});

describe('lists', () => {
  const cellTemplate: SceneNode = { type: 'Box', props: { width: 50, height: 90 } };
  const build = (count: number, props: Partial<List>): List =>
    stage.addChild(create(List, { cellTemplate, array: Array(count).fill(0), ...props }));

  it.each([
    [7, { repeatX: 2, spaceY: 10 }, [], 390],
    [7, { repeatX: 2, repeatY: 3, spaceY: 10 }, [], 290],
    [0, { spaceY: 10 }, [undefined, 30], 30],
    [9, { spaceY: 10 }, [undefined, 0, 200], 200],
  ])('a list of %i is made as high as its entries', (count, props, limits, height) => {
    const list = build(count, props);
    UITools.shrinkList(list, ...(limits as []));
    expect(list.height).toBe(height);
  });

  it.each([
    [-1, 0],
    [1, 0],
    [3, 200],
    [8, 640],
  ])('a list that opens shows entry %i', (index, place) => {
    const list = build(9, { scroll: 'vertical', width: 50, height: 250, spaceY: 10 });
    UITools.reveal(list, index);
    expect(list.scrollBar.value).toBe(place);
  });

  it('a list that was scrolled shows an entry just before those in sight', () => {
    const list = build(9, { scroll: 'vertical', width: 50, height: 250, spaceY: 10 });
    list.scrollTo(3);
    UITools.reveal(list, 2);
    expect(list.scrollBar.value).toBe(100);
  });

  it('arrows show where the list can scroll', () => {
    const up = new Sprite();
    const down = new Sprite();
    const shown = (): boolean[] => {
      mainLoop.step(16);
      return [up.visible, down.visible];
    };
    const list = build(1, { scroll: 'vertical', width: 50, height: 100 });
    UITools.bindListScrollTip(list, down, up, true);
    expect(shown()).toEqual([false, false]);
    list.array = [1, 2, 3];
    expect(shown()).toEqual([false, true]);
    list.scrollBar.value = 100;
    expect(shown()).toEqual([true, true]);
    list.height = 300;
    expect(shown()).toEqual([false, false]);
    UITools.bindListScrollTip(build(1, {}), up);
    expect(up.visible).toBe(false);
  });
});

describe('states', () => {
  const parent = { type: 'Box', props: { width: 400, height: 200 } };
  function build(state: Partial<UIStateComp>): Picture {
    const node = { type: 'Picture', props: { x: 5, y: 6, width: 40, height: 20, skin: 'a.png' } };
    const picture = scenes.build({ ...parent, child: [node] }).children[0] as Picture;
    Object.assign(picture.addComponent(UIStateComp), { name: 'big', ...state });
    return picture;
  }

  it.each<[Partial<UIStateComp>, Partial<Picture>]>([
    [
      { CenterX: 10, Bottom: 5 },
      { x: 190, y: 175, width: 40 },
    ],
    [
      { X: 0, Y: 70, Skin: '0' },
      { x: 5, y: 70, skin: 'a.png' },
    ],
    [
      { Width: 9, Skin: 'b.png' },
      { x: 5, width: 9, skin: 'b.png' },
    ],
    [
      { Top: 10, Bottom: 10, X: 90 },
      { x: 5, y: 10, height: 180 },
    ],
  ])('%o', (state, look) => {
    const picture = build(state);
    UITools.showState(picture, 'big');
    expect(picture).toMatchObject(look);
  });

  it('an unknown one is how the scene has it', () => {
    const picture = build({ CenterX: 0, CenterY: 0, Skin: 'b.png' });
    UITools.showState(picture, 'big');
    UITools.showState(picture, '');
    expect(picture).toMatchObject({ x: 5, y: 6, skin: 'a.png' });
  });
});

describe('places and movements', () => {
  it('a node changes its layer where it is', () => {
    const from = create(Sprite, { x: 100, scaleX: 2 });
    const to = create(Sprite, { x: 30, y: 7 });
    for (const layer of [from, to]) stage.addChild(layer);
    const node = from.addChild(create(Sprite, { x: 10, y: 20, width: 8, anchorX: 0.5 }));
    UITools.changeLayer(node, to);
    expect([node.parent, node.x, node.y]).toEqual([to, 90, 13]);
    expect([UITools.isBelong(node, to), UITools.isBelong(node, from)]).toEqual([true, false]);
  });

  it('a coin flies to a button and is gone', () => {
    const coin = create(Sprite, { x: 5 });
    const button = create(Sprite, { x: 100, y: 50 });
    for (const node of [coin, button]) stage.addChild(node);
    const done = vi.fn(() => expect(coin.parent).toBeNull());
    UITools.flyUI(coin, button, { delOnCompleted: true, onCompleted: done, props: { scaleX: 0 } });
    mainLoop.step(250);
    expect([coin.x, coin.y, coin.scaleX]).toEqual([52.5, 25, 0.5]);
    mainLoop.step(250);
    expect(done).toHaveBeenCalledOnce();
  });

  it('flies back to where it came from', () => {
    const dis = create(Sprite, { x: 40 });
    const list = create(Sprite, { x: 100 });
    const layer = new Box();
    for (const node of [dis, list, layer]) stage.addChild(node);
    const done = vi.fn();
    UITools.flyDis2(dis, list, layer, null, new Point(-1, -1), done, true);
    expect([dis.parent, dis.x, dis.y]).toEqual([layer, 99, -1]);
    mainLoop.step(500);
    expect([dis.parent, dis.x, done.mock.calls.length]).toEqual([null, 40, 1]);
  });

  it('a shaken node comes to rest where it was, however often it is shaken', () => {
    const node = stage.addChild(create(Sprite, { x: 40 }));
    const done = vi.fn();
    UITools.shake(node);
    mainLoop.step(50);
    UITools.shake(node, 10, done);
    for (let i = 0; i < 12; i++) mainLoop.step(40);
    expect([node.x, done.mock.calls.length]).toEqual([40, 1]);
  });

  it('a finger points twice', () => {
    const finger = stage.addChild(create(Sprite, { x: 10, visible: false }));
    UITools.tipFinger(finger, { x: 110, y: 0 }, stage);
    mainLoop.step(0);
    const seen = [1000, 500, 500].map((ms) => {
      mainLoop.step(ms);
      return [finger.x, finger.visible];
    });
    expect(seen).toEqual([
      [10, true],
      [60, true],
      [110, false],
    ]);
  });

  it('dots come and go behind a text', () => {
    const button = stage.addChild(new Button());
    UITools.startEllipsis(button, 'wait');
    const texts = Array.from({ length: 5 }, () => {
      mainLoop.step(500);
      return button.label;
    });
    expect(texts).toEqual(['wait.', 'wait..', 'wait...', 'wait', 'wait.']);
    UITools.stopEllipsis(button);
    mainLoop.step(500);
    expect(button.label).toBe('wait.');
  });

  it('a pointer spins, stops short and creeps over the last notch', () => {
    const pointer = stage.addChild(new Sprite());
    const callback = vi.fn();
    UITools.spin(pointer, { targetRotation: 90, pause: true, callback });
    mainLoop.step(1440);
    expect(pointer.rotation).toBe(0);
    mainLoop.step(1500);
    expect(callback).toHaveBeenCalledOnce();
    expect(pointer.rotation).toBeLessThan(448);
    mainLoop.step(200);
    expect(pointer.rotation).toBe(450);
  });

  it('a spin that is stopped goes on to the target', () => {
    const pointer = stage.addChild(new Sprite());
    const spin = UITools.spin(pointer, { targetRotation: 90 });
    mainLoop.step(460);
    spin.stop();
    mainLoop.step(200);
    expect(pointer.rotation).toBe(450);
    spin.stop(0);
    expect(pointer.rotation).toBe(450);
  });
});
