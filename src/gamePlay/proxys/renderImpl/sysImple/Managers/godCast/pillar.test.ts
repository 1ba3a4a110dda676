/*
 * Plays the pillar through its panels and checks what they show and send: choosing a buff, winning
 * a floor, sweeping with the privilege, and resting those who have fought. Most tests tap through
 * the real panels; one feeds in a ready-made state, and the last calls buffStrips directly.
 */
import { SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { growHeroes } from '#test/growHeroes';
import { GodCastBuff01Tips } from './GodCastBuff01Tips';
import { GodCastBuffTips } from './GodCastBuffTips';
import { buffStrips } from './pillarRules';
import { SG_GodCastWipePanel } from './SG_GodCastWipePanel';

const LONG_PRIVILEGE = 64614013;
const DAY = 24 * 3_600_000;

/** Saves the best line-up of those who may still come, and wins with it. */
const win = (game: Game): void => {
  // The editor must be on screen already, so a buff has to be chosen before this is called.
  const editor = game.shown(SysRef.godCastSupportFormatManager);
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  game.endBattle();
  game.wait(600);
};

test('a buff is chosen before each battle, and a floor that is won leads to the next', (game) => {
  growHeroes(game.player, 400);
  const pillar = SysRef.sg_godCastManager;
  const panel = game.open(pillar);
  expect([panel.labStage.text, panel.labCount.text, panel.listModel.array.length]).toEqual(['1', '3/3', 1]);
  game.tap(panel.btnCha);
  const offer = game.shown(GodCastBuff01Tips.getMe());
  expect(offer.listBuff.array).toHaveLength(3);
  game.tap(offer.listBuff.cells[1], 'btn');
  // The index counts from 0, so the second cell sends 1; opt 3 is PillarOpt.BUFF.
  expect(game.sent('30.17')).toMatchObject([{ opt: 3, floor: 1, buffindex: 1 }]);
  win(game);
  game.shown(pillar);
  // The win takes one of three challenges. Floor 1 has a single battle, so it also leads to floor
  // 2, where a new choice of buffs is waiting.
  expect([panel.labStage.text, panel.labCount.text, pillar.isSelBuff()]).toEqual(['2', '2/3', true]);
});

test('who lets the time pass gets the first buff', (game) => {
  const panel = game.open(SysRef.sg_godCastManager);
  game.tap(panel.listModel.cells[0], 'chlg');
  game.shown(GodCastBuff01Tips.getMe());
  // Nothing is tapped in the meantime: the request that follows must come from the time running
  // out, and carries index 0.
  game.wait(31_000);
  expect(game.sent('30.17')).toMatchObject([{ opt: 3, buffindex: 0 }]);
  game.shown(SysRef.godCastSupportFormatManager);
});

test('a tap on a buff explains it, and an empty place tells nothing', (game) => {
  const panel = game.open(SysRef.sg_godCastManager);
  const { listEnemyBuff, listOwnBuff } = panel;
  // One battle to come gives each strip 1 + 1 = 2 places. The own strip is reversed, so its empty
  // place comes first, while that of the foes comes last.
  expect([listOwnBuff.array, listEnemyBuff.array]).toEqual([
    ['0', '1103_1'],
    ['1107_1', '0'],
  ]);
  game.tap(listOwnBuff.cells[0]);
  expect(GodCastBuffTips.getMe().isOpen).toBe(false);
  game.tap(listEnemyBuff.cells[0]);
  expect(game.shown(GodCastBuffTips.getMe()).listBuffs.array.map(({ templateInfo }) => templateInfo?.id)).toEqual([
    1107,
  ]);
});

test('sweeps come with the privilege, once a day', (game) => {
  const panel = game.open(SysRef.sg_godCastManager);
  const sweeps = SG_GodCastWipePanel.getMe();
  game.tap(panel.btnWipe);
  const { btnSweep, labCnt } = game.shown(sweeps);
  // The panel opens without the privilege too, but with no sweep to use.
  expect([labCnt.text, btnSweep.disabled]).toEqual(['0', true]);
  game.player.paid(LONG_PRIVILEGE);
  game.wait(2000);
  // The open panel must catch up by itself. The privilege brings one sweep and two more
  // challenges, from 3/3 to 5/5.
  expect([labCnt.text, btnSweep.disabled, panel.labCount.text]).toEqual(['1', false, '5/5']);
  game.closeRewards();
  game.tap(btnSweep);
  game.wait(300);
  expect([labCnt.text, btnSweep.disabled]).toEqual(['0', true]);
  game.wait(DAY);
  // The new day sets the used sweeps back to 0, so the one from the privilege is there again.
  expect([SysRef.sg_godCastManager.isOpen, SysRef.sg_godCastManager.Swept]).toEqual([false, 1]);
});

test('who has won a battle of the floor rests until the next one', (game) => {
  const { sg_godCastManager: pillar } = SysRef;
  game.open(pillar);
  const [hero, other] = SysRef.godCastSupport.getHireArr([]);
  // Floor 4 has two battles and only one is listed as won, so the floor is still open while its
  // first hero already rests.
  const state = { floor: 4, ins: [67950141], challenge: 3, swept: 0, cards: [hero.OnlyID] };
  game.receive('30.16', { ...state, godweapon: [7], guardianIds: [2], buff: [], buffed: [], hired: [] });
  expect([hero, other].map((card) => pillar.isNotForbid(card))).toEqual([false, true]);
  expect([pillar.isCanWearDaoFa(7), pillar.isCanWearDaoFa(8), pillar.getGuardianIds()]).toEqual([false, true, [2]]);
  const { btnCha, listModel, tabPage } = game.shown(pillar);
  expect([btnCha.disabled, listModel.array.map(({ pass }) => pass), tabPage.visible]).toEqual([
    true,
    [true, false],
    true,
  ]);
});

test('buffs stand around the middle, and places wait for those to come', () => {
  const floor = { own: '1105_2', foe: '1102_2' };
  // Two battles give three places a side. The own side is built as floor buff, chosen buff, empty
  // place, and then reversed. "1009_1_2_5" has side 2, which is neither side, so it is left out
  // and the foes keep two empty places.
  expect(buffStrips(floor, ['1103_1_0_20', '1009_1_2_5'], 2)).toEqual({
    own: ['0', '1103_1_0_20', '1105_2'],
    foe: ['1102_2', '0', '0'],
  });
});
