/*
 * Lets one player attack another and checks that the briefing made from the attacker's stored
 * fight holds the levels of both and the defender's line-up type.
 */
import { expect, test } from 'vitest';
import { TestRealm } from '#test/TestRealm';
import { briefingOf } from './briefing';
import { contestField } from './Contest';

test('a report tells how both players stood, not only who has attacked', () => {
  const [attacker, defender] = new TestRealm([]).join('甲守', '乙守');
  for (const player of [attacker, defender]) {
    const [cardonlyid] = player.heroes.keys();
    // Type 2 is set before the battle, so that the report can show it.
    player.updateTeam(0, { infos: [{ cardonlyid, postype: 0, belongtype: 0, fromonlyid: 0 }], zhenfatype: 2 });
  }
  attacker.battle({ insid: contestField(1), against: defender });
  const { leftPlayer, rightPlayer } = briefingOf(attacker.lastFights[0]);
  expect([leftPlayer?.level, rightPlayer?.level]).toEqual([attacker.level, defender.level]);
  expect(rightPlayer?.zhenfatype).toBe(2);
});
