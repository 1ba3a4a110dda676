/*
 * Tests the skeleton classes on a simulated stage: tables are mocked, the loader is fed a small
 * made-up skeleton, and time is moved by stepping the main loop. Engine and fetcher are set up
 * anew before each test, so a test may swap in a fetcher that fails or never answers.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loader, mainLoop, reportTo, resetEngine, stage } from '#engine';
import { ModelConfigTpl } from '#src/game/resource/pattern/resource/templates/ModelConfigTpl';
import { resetSingles } from '#src/kelto/framework/single';
import { EffectConfigTpl } from './EffectConfigTpl';
import { SkLongEff } from './SkLongEff';
import { SkModel } from './SkModel';
import { WarbeamEff } from './WarbeamEff';

const rows: Record<string, unknown> = { texiao: { pivotX: 7, pivotY: 9, cycleTime: 500, addBlend: 1 } };

const names = ['idle', 'attack', 'texiao'];
/**
 * 30 frames at 30 a second make each motion last 1000 ms.
 */
const animation = names.map((name) => ({ name, duration: 30 }));
const file = new TextEncoder().encode(JSON.stringify({ frameRate: 30, armature: [{ animation }] }));
let loads: string[];

beforeEach(() => {
  resetEngine();
  resetSingles();
  vi.spyOn(EffectConfigTpl, 'find').mockImplementation((_, motion) => (rows[motion] ?? null) as EffectConfigTpl | null);
  vi.spyOn(ModelConfigTpl, 'queryByID').mockReturnValue({ attack: 400 } as unknown as ModelConfigTpl);
  loads = [];
  loader.fetcher = (url, done) => {
    loads.push(url);
    done(url.endsWith('.sk') ? (file.buffer as ArrayBuffer) : null);
    return () => {};
  };
});

function wait(ms: number): void {
  for (let time = 0; time < ms; time += 20) mainLoop.step(20);
}

test('a model plays at the pace of its table, then stands', () => {
  const model = stage.addChild(new SkModel());
  model.resID = '1001';
  model.changeMotion('attack', false);
  // The table gives attack 400 ms, so it still plays at 300 and has ended by 600.
  wait(300);
  expect([model.motion, loads[0]]).toEqual(['attack', 'avatar/1001/1001.sk']);
  wait(300);
  expect([model.motion, model.loop, model.parent]).toEqual(['idle', true, stage]);
});

test('a long effect keeps its file while it is away', () => {
  const effect = stage.addChild(new SkLongEff());
  effect.resID = '50001';
  // The row squeezes 1000 ms into 500, a rate of 2, and 15 / 2 rounds up to the 8 checked at the
  // end.
  effect.changeMotion('texiao', true);
  wait(100);
  const { template } = effect;
  effect.removeSelf();
  // Five minutes off the stage. SkLongEff doesn't release its file while it has a template, so no
  // second load follows.
  for (let i = 0; i < 300; i++) mainLoop.step(1000);
  stage.addChild(effect);
  wait(100);
  expect([effect.template === template, template?.parsed, loads.filter((url) => url.endsWith('.sk')).length]).toEqual([
    true,
    true,
    1,
  ]);
  // A second takes half of one.
  expect(effect.frameCacheRate).toBe(8);
});

test('an effect whose file is lost holds up nobody, and one that loops shows when the line is back', () => {
  const { fetcher } = loader;
  loader.fetcher = (_, done) => {
    done(null);
    return () => {};
  };
  reportTo(() => {});
  const once = new SkLongEff();
  const loop = new SkLongEff();
  const ended = vi.fn();
  for (const effect of [once, loop]) {
    stage.addChild(effect).resID = '50001';
    effect.changeMotion('texiao', effect === loop);
    effect.on('stopped', effect, ended);
  }
  wait(1000);
  expect([ended.mock.calls.length, once.parent, loop.parent]).toEqual([1, null, stage]);
  loader.fetcher = fetcher;
  // The retry hangs on a timer set when the load failed, so this has to outlast LoadQueue.REST.
  wait(31_000);
  expect(loop.run?.motion.name).toBe('texiao');
});

test('nobody waits long for an effect whose file is late', () => {
  loader.fetcher = () => () => {};
  const effect = stage.addChild(new SkLongEff());
  const ended = vi.fn();
  effect.resID = '50001';
  effect.changeMotion('texiao', false);
  effect.on('stopped', effect, ended);
  // 2900 ms is short of the 3000 that changeMotion allows a missing file; the next wait goes past
  // it.
  wait(2900);
  expect(ended).not.toHaveBeenCalled();
  wait(200);
  expect(ended).toHaveBeenCalledOnce();
});

test('an aura is measured by its motion, and not lit', () => {
  const aura = new WarbeamEff();
  aura.resID = '50001';
  aura.changeMotion('texiao', true);
  // The row has addBlend 1, but WarbeamEff takes only pivot and time from it.
  expect([aura.pivotX, aura.pivotY, aura.circleT, aura.blendMode]).toEqual([7, 9, 500, 'normal']);
});
