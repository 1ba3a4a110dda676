import { SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import type { zhujiemianxiaUI } from '#views';
import { HuntRstPanel } from './HuntRstPanel';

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
  game.wait(1000);
  expect(imgAfkTip.visible).toBe(false);
});
