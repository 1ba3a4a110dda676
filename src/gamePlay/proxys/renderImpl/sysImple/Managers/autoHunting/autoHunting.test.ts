import { ChlgFailPanel, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import type { zhujiemianxiaUI } from '#views';
import { HuntRstPanel } from './HuntRstPanel';
import { StageSucPanel } from './StageSucPanel';

const HOUR = 3_600_000;
const have = (game: Game, ...items: number[]) => items.map((item) => game.player.count(item));
/** The player is strong enough for all that levels open. */
const grow = (game: Game) => game.player.gain('701003_100000');

test('what has gathered is claimed once', (game) => {
  const { adventureManager } = SysRef;
  const [gold] = have(game, 701001);
  game.wait(HOUR);
  adventureManager.checkEnergy2Battle();
  expect(game.shown(HuntRstPanel.getMe()).listItem.array.length).toBeGreaterThan(2);
  expect(have(game, 701001)).toEqual([gold + 60 * 55]);
  adventureManager.checkEnergy2Battle();
  game.wait(100);
  expect(game.messages()).toContain('还没有可以领取的收益');
  expect(have(game, 701001)).toEqual([gold + 60 * 55]);
});

test('quick hunts are free, then bought, then gone; a card brings more', (game) => {
  grow(game);
  const panel = game.open(SysRef.quickHuntManager);
  const [jade, cards] = have(game, 701002, 209001);
  const hunt = () => {
    game.tap(panel.btnFreeCombat);
    if (HuntRstPanel.getMe().isOpen) HuntRstPanel.getMe().closeMe();
    game.wait(1000);
  };
  hunt();
  expect([have(game, 701002), panel.labCost.text]).toEqual([[jade], '50']);
  hunt();
  expect(have(game, 701002)).toEqual([jade - 50]);
  expect(panel.btnFreeCombat.label).toBe('提升特权');
  game.tap(panel.cUseItem);
  hunt();
  game.tap(panel.btnFreeCombat);
  // The player has almost as much energy as there can be.
  game.confirm();
  expect([have(game, 209001), panel.cUseItem.selected]).toEqual([[cards - 2], false]);
  expect(game.sent('7.14').map(({ param }) => param)).toEqual([0, 0, 1, 1]);
});

test('rewards for stages cleared are claimed once', (game) => {
  const milestones = game.open(SysRef.stageRwdManager);
  game.tap(milestones.btnGet);
  expect(game.sent('7.14')).toEqual([]);
  game.receive('7.16', { curroundindex: 4, finishedroundindex: 3, starttick: game.player.now });
  expect(milestones.imgTipGet.visible).toBe(true);
  expect(SysRef.stageRwdManager.stageData(2)).toMatchObject({ got: false, rest: 0 });
  game.receive('7.16', { curroundindex: 4, finishedroundindex: 3, starttick: game.player.now, collectIndex: 2 });
  expect(milestones.imgTipGet.visible).toBe(false);
  expect(SysRef.stageRwdManager.stageData(3)).toMatchObject({ got: false, rest: 2 });
});

test('a full chest lights the way to the hunt, until the player has seen it', (game) => {
  const { imgAfkTip } = SysRef.funEntranceManager.uiLoader!.view as zhujiemianxiaUI;
  game.wait(8 * HOUR - 60_000);
  expect(imgAfkTip.visible).toBe(false);
  game.wait(60_000);
  expect(imgAfkTip.visible).toBe(true);
  SysRef.adventureManager.checkEnergy2Battle();
  game.confirm();
  expect(imgAfkTip.visible).toBe(false);
});

/** Plays a battle to its end. */
const skip = (game: Game) => {
  game.shown(SysRef.stageField);
  game.wait(3000);
  SysRef.stageField.checkFinishChlg(true);
};

test('a boss that is beaten opens the next stage, and that leads to the next boss', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  const display = game.shown(SysRef.combatInfoManager);
  game.tap(display.btnChlg);
  skip(game);
  const victory = game.shown(StageSucPanel.getMe());
  expect(SysRef.autoHuntingManager.stageID).toBe(2);
  game.wait(3000);
  game.tap(victory.btnConfirm);
  skip(game);
  const again = game.shown(StageSucPanel.getMe());
  game.wait(3000);
  game.tap(again.btnClose);
  expect([SysRef.autoHuntingManager.isOpen, SysRef.stageField.isOpen]).toEqual([true, false]);
  expect(game.shown(SysRef.huntHeadManager).labStage.text).toBe('第3关·浅滩');
});

test('a lost battle leaves the stage as it is', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  const weak = [...game.player.heroes.values()].slice(0, 1);
  game.player.updateTeam(0, {
    infos: weak.map(({ cardonlyid }) => ({ cardonlyid, postype: 0, belongtype: 0, fromonlyid: 0 })),
  });
  game.receive('7.11', game.player.fight(1060));
  game.wait(3000);
  game.receive('7.13', { insid: 1060 });
  const defeat = game.shown(ChlgFailPanel.getMe());
  game.wait(3000);
  game.tap(defeat.btnDone);
  expect([SysRef.autoHuntingManager.isOpen, SysRef.autoHuntingManager.stageID]).toEqual([true, 1]);
});
