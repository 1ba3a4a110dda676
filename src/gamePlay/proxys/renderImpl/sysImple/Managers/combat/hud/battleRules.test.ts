/*
 * Checks who may skip a battle or run it faster, by calling the rule functions with plain objects
 * and no running game.
 */
import { expect, test } from 'vitest';
import { openSpeeds, refuseArenaSkip, refuseSkip } from './battleRules';

/**
 * The cases below vary this one set of rules. Its vipLev of 3 turns up in a refusal just when
 * cretLev is 0.
 */
const mode = { priv: 1, cretLev: 20, vipLev: 3, speedPriv: 0 };
const player = { level: 20, isPrivileged: false };

test.each([
  ['a mode without rules', null, { ...player, level: 1 }, null],
  ['from the level on', mode, player, null],
  ['below it', mode, { ...player, level: 19 }, [256, [20]]],
  ['below it, with the privilege', mode, { level: 1, isPrivileged: true }, null],
  ['where only the privilege counts', { ...mode, priv: 0 }, player, [256, [20]]],
  ['without a level to reach', { ...mode, priv: 0, cretLev: 0 }, player, [257, [3]]],
])('skipping: %s', (_, rules, who, refusal) => {
  expect(refuseSkip(rules, who)).toEqual(refusal);
});

test('the arena asks for a level or for some battles', () => {
  const needed = { level: 50, fights: 10 };
  // Level 49 with 9 battles misses both and is refused; level 50 with none passes, and so does
  // level 1 with 10.
  const answers = [refuseArenaSkip(49, 9, needed), refuseArenaSkip(50, 0, needed), refuseArenaSkip(1, 10, needed)];
  expect(answers).toEqual([[1778, [50, 10]], null, null]);
});

test.each([
  [mode, 9, false, [1, 2]],
  [mode, 10, false, [1, 2, 3]],
  [{ ...mode, speedPriv: 1 }, 200, false, [1]],
  [{ ...mode, speedPriv: 1 }, 200, true, [1, 2, 3]],
])('speeds %#', (rules, level, isPrivileged, speeds) => {
  expect(openSpeeds(rules, { level, isPrivileged })).toEqual(speeds);
});
