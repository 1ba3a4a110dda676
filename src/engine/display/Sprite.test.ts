import { describe, expect, it } from 'vitest';
import { Rectangle } from '../core/Rectangle';
import { hitTest } from '../input/hitTest';
import { create } from './create';
import { Sprite } from './Sprite';
import { stage } from './Stage';

const box = (props: Partial<Sprite> = {}, ...children: Sprite[]): Sprite => {
  const sprite = create(Sprite, props);
  for (const child of children) sprite.addChild(child);
  return sprite;
};

describe('edge layout in a parent of 200 x 100', () => {
  it.each([
    ['left', { width: 50, left: 10 }, [10, 0, 50, 0]],
    ['right', { width: 50, right: 10 }, [140, 0, 50, 0]],
    ['right, scaled by 2', { width: 50, right: 10, scaleX: 2 }, [90, 0, 50, 0]],
    ['both edges decide the size', { left: 10, right: 20, scaleX: 0.5 }, [10, 0, 340, 0]],
    ['centre with a shift and a pivot', { width: 50, centerX: 5, pivotX: 25 }, [105, 0, 50, 0]],
    ['centre wins over edges', { height: 20, centerY: 0, top: 5, bottom: 5 }, [0, 40, 0, 20]],
    ['bottom', { height: 20, bottom: 0 }, [0, 80, 0, 20]],
    ['anchor follows the size', { width: 50, anchorX: 0.5, left: 0 }, [25, 0, 50, 0]],
  ])('%s', (_, props, expected) => {
    const child = box(props);
    box({ width: 200, height: 100 }, child);
    expect([child.x, child.y, child.width, child.height]).toEqual(expected);
  });

  it('holds when either size changes', () => {
    const child = box({ width: 50, right: 10 });
    const parent = box({ width: 200, height: 100 }, child);
    parent.width = 300;
    child.width = 100;
    expect(child.x).toBe(190);
  });
});

describe('hit test', () => {
  const hit = (root: Sprite, x: number, y: number): string | null => hitTest(root, x, y)?.name ?? null;
  const area = { width: 100, height: 100, mouseEnabled: true };
  it.each([
    ['the topmost child', box({ ...area, name: 'p' }, box({ ...area, name: 'a' }), box({ ...area, name: 'b' })), 'b'],
    ['not a hidden one', box({ ...area, name: 'p' }, box({ ...area, name: 'a', visible: false })), 'p'],
    ['an invisible one of alpha 0', box({ ...area, name: 'p' }, box({ ...area, name: 'a', alpha: 0 })), 'a'],
    ['no branch that is closed', box({ ...area, name: 'p' }, box({ mouseEnabled: false }, box(area))), 'p'],
    ['beneath what is disabled', box({ ...area, name: 'p' }, box({ ...area, disabled: true })), 'p'],
    ['children of what lets through', box({ ...area, mouseThrough: true }, box({ ...area, name: 'a' })), 'a'],
    ['nothing without listeners', box({ width: 100, height: 100 }), null],
    ['nothing outside the clip', box({ ...area, name: 'p', clip: new Rectangle(60, 0, 40, 100) }), null],
    ['only a set area', box({ ...area, name: 'p' }, box({ ...area, hitArea: new Rectangle() })), 'p'],
    ['a mirrored one', box({}, box({ ...area, name: 'a', x: 100, scaleX: -1 })), 'a'],
  ])('hits %s', (_, root, name) => {
    expect(hit(root, 50, 50)).toBe(name);
  });
});

it('a listener that is added again while the event is told still hears it, once', () => {
  const sprite = box({});
  const told: string[] = [];
  const later = (): unknown => told.push('later');
  sprite.on('resize', sprite, () => sprite.on('resize', told, later));
  sprite.on('resize', told, later);
  sprite.emit('resize');
  expect(told).toEqual(['later']);
});

describe('tree', () => {
  it('knows its children by name, the first of each, as they come, go and change', () => {
    const [first, second, other] = ['a', 'a', 'b'].map((name) => box({ name }));
    const parent = box({}, first, second, other);
    expect(parent.nodes).toEqual({ a: first, b: other });
    first.name = 'c';
    other.removeSelf();
    expect(parent.nodes).toEqual({ a: second, c: first });
  });

  it('stays where its own listener puts it as it is taken away', () => {
    const child = box();
    const next = box();
    const parent = box({}, child);
    child.on('removed', child, () => next.addChild(child));
    child.removeSelf();
    child.offAll();
    expect([child.parent, parent.children, next.children]).toEqual([next, [], [child]]);
  });

  it('turns points between branches that are turned, scaled and scrolled', () => {
    const a = box({ x: 10, y: 20, scaleX: 2, scaleY: 2 });
    const b = box({ x: 100, rotation: 90 });
    box({}, a, b);
    expect(a.localToLocal(5, 5, b)).toEqual({ x: expect.closeTo(30), y: expect.closeTo(80) });
  });

  it('keeps children in z order at once, equal ones as they came', () => {
    const parent = box({}, box({ name: 'a', zOrder: 1 }), box({ name: 'b' }), box({ name: 'c', zOrder: -1 }));
    parent.children[1].zOrder = 1;
    expect(parent.children.map(({ name }) => name).join()).toBe('c,b,a');
  });

  it('gives a subclass the getter that it did not write', () => {
    class Loud extends Sprite {
      override set name(value: string) {
        super.name = value.toUpperCase();
      }
    }
    expect(create(Loud, { name: 'a' }).name).toBe('A');
  });

  it('tells children before parents that they show, and of those that are taken away meanwhile nothing', () => {
    const seen: string[] = [];
    const child = box({ name: 'child' });
    const parent = box({ name: 'parent' }, child, box({ name: 'last' }));
    for (const sprite of [child, ...parent.children.slice(1), parent])
      sprite.on('display', sprite, () => {
        seen.push(sprite.name);
        if (sprite === child) parent.children[1].removeSelf();
      });
    stage.addChild(parent);
    expect(seen).toEqual(['child', 'parent']);
    parent.destroy();
    expect([child.destroyed, child.onStage]).toEqual([true, false]);
  });
});
