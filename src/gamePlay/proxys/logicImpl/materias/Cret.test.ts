/*
 * Checks how a real `Cret` takes on states, counts their rounds and loses them. Status rows are
 * stubbed, and a fake figure logs its calls in `told`, so the tests can compare their order.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { StatusTpl } from '../types/tpl/StatusTpl';
import { Cret } from './Cret';
import type { CretModel } from './CretModel';
import type { CretState } from './CretState';
import { StateChange } from './CretState';

const PARALYSIS = 3;
/** What the figure was told. */
let told: unknown[][];
let cret: Cret;

const rows: Record<number, Partial<StatusTpl>> = {
  1: { lastRound: 3, spEffect: PARALYSIS, dyeType: 2, changeModel: '', changeAlpha: -1 },
  2: { lastRound: 0, spEffect: 0, dyeType: 0, changeModel: '9001', changeAlpha: 50 },
};
vi.spyOn(StatusTpl, 'queryByIDNLevel').mockImplementation((id) => (rows[id] as StatusTpl) ?? null);

/**
 * Passes true for `updateDye`, so each call with a known row also tints the figure and pauses or
 * resumes it.
 */
const attach = (dwStatusId: number, more: Partial<CretState> = {}) =>
  cret.attachState({ dwStatusId, dwLevel: 1, changetype: StateChange.SCT_ADD, ...more }, true);
const skill = (castPeriod: number) => ({ castPeriod }) as CretState['tempSkillTpl'];

beforeEach(() => {
  told = [];
  // Looks up `told` at each call, so a test may put a new array there midway.
  const tell =
    (name: string) =>
    (...args: unknown[]) =>
      told.push([name, ...args]);
  cret = new Cret();
  cret.origModels = [1001];
  const doll = { pause: tell('pause'), resume: tell('resume') };
  const model = { doll, dye: tell('dye'), changeModel: tell('model'), addStateEff: () => {}, delStateEff: () => {} };
  cret.sv('model', { ...model, stayAlpha: -1 } as unknown as CretModel);
});

// Row 1 lasts 3 rounds, and a castPeriod of 0 takes one off: 2. Row 2 has 0 and stays at 0, not
// -1.
test.each<[what: string, id: number, more: Partial<CretState>, rounds: number | undefined]>([
  ['its rounds', 1, { tempSkillTpl: skill(1) }, 3],
  ['a round less when its skill has no period', 1, { tempSkillTpl: skill(0) }, 2],
  ['never less than none', 2, { tempSkillTpl: skill(0) }, 0],
  ['what was left, when only its rounds change', 1, { changetype: StateChange.SCT_ROUNDCHANGE }, 3],
])('a state has %s', (_, id, more, rounds) => {
  attach(1);
  // For id 1 this replaces the state just attached, so the list must still hold it once.
  attach(id, more);
  expect([cret.states[id].dwRestRound, cret.stateArr.filter(({ dwStatusId }) => dwStatusId === id).length]).toEqual([
    rounds,
    1,
  ]);
});

test('states hold the figure still and change it, as long as they last', () => {
  attach(1);
  attach(2);
  expect([cret.paralysis, cret.model?.stayAlpha]).toEqual([true, 0.5]);
  // State 2 has no dye of its own, so the tint of state 1 is sent again.
  expect(told).toEqual([['dye', 2], ['pause'], ['model', { type: 0, model: '9001' }], ['dye', 2], ['pause']]);
  told = [];
  // Without `updateDye` this logs just the return to model 1001.
  cret.deleteStatus(2);
  cret.autoDelState = true;
  // State 1 goes from 3 rounds to 2, 1 and 0; `autoDelState` removes it at 0, and the last render
  // logs dye 0 and resume.
  for (let round = 0; round < 3; round++) cret.updateStatesAfterRound();
  expect([cret.paralysis, cret.states, cret.stateArr, told.slice(0, 1), told.slice(-2)]).toEqual([
    ...[false, {}, [], [['model', { type: 0, model: 1001 }]], [['dye', 0], ['resume']]],
  ]);
});
