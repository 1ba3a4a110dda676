import { beforeEach, expect, test } from 'vitest';
import { resetEngine, Sprite, stage } from '#engine';
import type { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { resetSingles } from '#src/kelto/framework/single';
import { playHelperEffects } from './skillEffects';

beforeEach(() => {
  resetSingles();
  resetEngine();
});

test('an effect in the middle of the screen stays there when the other side casts it', () => {
  const middle = stage.designWidth / 2;
  const castEff = `1001_${-middle}_0_1_1`;
  const places = [false, true].map((isFoe) => {
    const layer = new Sprite();
    playHelperEffects({ getLayerOfEff: () => layer }, isFoe, { castEff, foeCastEff: '', skCast: 1 } as SkillTpl);
    const [effect] = layer.children;
    return [effect.scaleX, effect.localToLocal(0, 0, layer).x];
  });
  expect(places).toEqual([
    [1, middle],
    [-1, middle],
  ]);
});
