/*
 * Runs the statistics panel on a made-up record and checks the damage it lists for the own side.
 */
import { expect, test } from '#test';
import { CombatStatisticsPanel } from './CombatStatisticsPanel';

const POISON = 1001;

test('the harm of a curse that somebody came with is none of their blows', (game) => {
  // Ids below 10 are the own side: 1 is ours, 11 is the foe.
  const fighter = (tmpid: number) => ({
    tmpid,
    isplayerteam: tmpid < 10,
    cardid: 100105,
    cardlev: 1,
    nowhp: 100,
    feature: [1001, 0, 0, 0],
  });
  // Fighter 1 gives the poison to themselves, then loses 40 by it.
  const changeInfo = [
    { statusid: POISON, changetype: 1, changehp: 0, givertmpid: 1 },
    { statusid: POISON, changetype: 0, changehp: -40, givertmpid: 0 },
  ];
  const maineffect = { tmpid: 11, changehp: -25, attackertmpid: 1, effecttype: 0 };
  const action = { tmpid: 1, castskills: { targets: [{ maineffect, specialeffects: [] }] } };
  const rounds = [
    { statuseffects: [{ tmpid: 1, selfstatuschange: { changeInfo } }], allaction: { actions: [action] } },
  ];
  const panel = CombatStatisticsPanel.getMe();
  panel.showStatistics({
    carobjs: [1, 11].map(fighter),
    backobjs: [],
    beautys: [],
    leftgs: [],
    rightgs: [],
    rounds,
  } as never);
  // The blow of 25 alone counts; with the poison it would be 65.
  expect(game.shown(panel).listSelf.array.map(({ value }) => value)).toEqual([25]);
});
