import { beforeEach, expect, it, vi } from 'vitest';
import { create, loader, mainLoop, reportTo, resetEngine, Sprite, scenes, stage } from '#engine';
import { EffectComp } from '../customUI/EffectComp';
import { EffectConfigTpl } from '../gamePlay/proxys/avatarImpl/animation/EffectConfigTpl';
import { SkAnimation } from '../gamePlay/proxys/avatarImpl/animation/SkAnimation';
import { resetSingles } from '../kelto/framework/single';
import { EffBox } from './EffBox';
import { EffectPlayFromMiddle } from './EffectPlayFromMiddle';
import { ModelBox } from './ModelBox';
import { RoleBox } from './RoleBox';

/** Motions of all files, in ms. */
const motions = { texiao: 300, open: 200, loop: 100, idle: 100, walk: 100 };
const animation = Object.entries(motions).map(([name, ms]) => ({ name, duration: (ms * 30) / 1000 }));
let box: Sprite;

beforeEach(() => {
  resetEngine();
  resetSingles();
  vi.spyOn(EffectConfigTpl, 'find').mockReturnValue(null);
  reportTo(() => {});
  const bytes = new TextEncoder().encode(JSON.stringify({ frameRate: 30, armature: [{ animation }] })).buffer;
  loader.fetcher = (address, done) => {
    done(address.endsWith('.sk') ? (bytes as ArrayBuffer) : null);
    return () => {};
  };
  box = create(Sprite, { width: 100, height: 60 });
});

/** What plays in the box, by its id and motion, each 100 ms. */
function watch(ms: number, node = box): string[] {
  return Array.from({ length: ms / 100 }, () => {
    mainLoop.step(100);
    const shown = node.children.filter((child) => child instanceof SkAnimation && child.visible);
    return (shown as SkAnimation[]).map(({ resID, motion }) => `${resID} ${motion}`).join(', ');
  });
}

const addEffect = (fields: Partial<EffBox>): EffBox =>
  Object.assign(box.addComponent(EffBox), { _effID: '7', ...fields });

it.each([
  [{ _loop: false }, ['7 texiao', '7 texiao', '7 texiao', '', '']],
  [{}, ['7 texiao', '7 texiao', '7 texiao', '7 texiao', '7 texiao']],
  [{ _openloopEff: true }, ['7 open', '7 loop', '7 loop', '7 loop', '7 loop']],
  [{ _effID: '0' }, ['', '', '', '', '']],
])('an effect with %j', (fields, expected) => {
  addEffect(fields);
  stage.addChild(box);
  // The first frame loads the file.
  mainLoop.step(0);
  expect(watch(500)).toEqual(expected);
});

it('several motions take turns by chance, one at a time', () => {
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  addEffect({ _effMotion: 'open|loop' });
  stage.addChild(box);
  mainLoop.step(0);
  random.mockReturnValue(0.9);
  expect(watch(500)).toEqual(['7 open', '7 loop', '7 loop', '7 loop', '7 loop']);
  random.mockRestore();
});

it('plays all motions, then hides its node; begins again when that comes back', () => {
  const effect = addEffect({ _effMotion: 'loop|open|loop' });
  stage.addChild(box);
  effect.playAllThenDisappear();
  mainLoop.step(0);
  const seen = watch(400);
  expect([seen, box.visible]).toEqual([['7 open', '7 open', '7 loop', '7 loop'], false]);
  box.removeSelf();
  effect._effMotion = 'texiao';
  stage.addChild(box);
  expect(watch(100)).toEqual(['7 texiao']);
});

it('a motion that plays once tells its end, unless something else came first', () => {
  const effect = addEffect({});
  stage.addChild(box);
  const done = vi.fn();
  effect.playOnce('open', null, done);
  mainLoop.step(0);
  watch(200);
  expect(done).toHaveBeenCalledOnce();
  effect.playOnce('open', null, done);
  effect.effId = 8;
  watch(500);
  expect([done.mock.calls.length, effect.playOnce('', null, done), effect.getEffid]).toEqual([1, null, '8']);
});

it('a box with an effect takes all that its scene says before it plays', () => {
  const comps = [{ class: 'EffectPlayFromMiddle', props: { playStart: 200 } }];
  scenes.registerClass('EffectComp', EffectComp);
  scenes.registerClass('EffectPlayFromMiddle', EffectPlayFromMiddle);
  const props = { effID: '7', actionName: 'texiao', loop: true };
  const node = stage.addChild(scenes.build({ type: 'EffectComp', props, comps })) as EffectComp;
  mainLoop.step(0);
  const [first, second] = node.children;
  expect([watch(100, node), first.parent, second.visible]).toEqual([['7 texiao'], null, true]);
  node.effID = '9';
  node.disposeEff();
  expect(node.children).toEqual([]);
  const done = vi.fn();
  node.loop = false;
  node.play(done, 'open');
  watch(300, node);
  expect(done).toHaveBeenCalledOnce();
});

it('a figure stands on the pivot, and changes', () => {
  Object.assign(box, { pivotX: 50, pivotY: 60 });
  const model = Object.assign(box.addComponent(ModelBox), { modelID: '1001', flip: true });
  stage.addChild(box);
  const [unit] = box.children;
  expect([unit.x, unit.y, unit.scaleX]).toEqual([50, 60, -1]);
  model.show('1002-3', 'walk');
  expect([watch(100), box.children]).toEqual([['1002 walk'], [unit]]);
  expect(unit).toMatchObject({ dyeType: 3 });
});

it('a role changes its motion, and is another one for another id', () => {
  const role = box.addComponent(RoleBox);
  stage.addChild(box);
  role.changeMotion('walk');
  expect(watch(100)).toEqual(['']);
  role.setModelId = 1001;
  const [first] = box.children;
  role.changeMotion('idle');
  expect([watch(100), box.children]).toEqual([['1001 idle'], [first]]);
  role.setModelId = 1002;
  expect([watch(100), first.destroyed]).toEqual([['1002 idle'], true]);
  role.setModelId = 0;
  expect(box.children).toEqual([]);
});
