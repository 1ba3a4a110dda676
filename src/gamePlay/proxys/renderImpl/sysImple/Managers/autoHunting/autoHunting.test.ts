/*
 * Plays the hunt as a player would: tests tap buttons or let messages arrive, let game time pass,
 * then compare what the player owns, what was sent and what is on screen. Sums of gold rest on the
 * first stage, which brings 55 for each full minute. To stand at a later stage, a test receives
 * '7.16' with the current and the finished index; the battle of a stage has the number 1000 plus
 * its index.
 */
import { vi } from 'vitest';
import { stage } from '#engine';
import { ChlgFailPanel, GameAction, ItemGetPanel, MessageBox, SysRef, WealthType } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { Game } from '#test';
import { expect, test } from '#test';
import { lineUp } from '#test/lineUp';
import { AdventureOptType } from './AdventureOptType';
import { HuntRstPanel } from './HuntRstPanel';
import { StageSucPanel } from './StageSucPanel';

const HOUR = 3_600_000;
const have = (game: Game, ...items: number[]) => items.map((item) => game.player.count(item));

test('what has gathered is claimed once', (game) => {
  const { adventureManager } = SysRef;
  const [gold] = have(game, 701001);
  game.wait(HOUR);
  adventureManager.checkEnergy2Battle();
  game.wait(1000);
  const { array } = game.shown(HuntRstPanel.getMe()).listItem;
  // The rewards must stay on screen through a lost line, and the claim must not be paid a second
  // time.
  game.loseLine();
  game.receive('28.29');
  game.wait(8000);
  expect(HuntRstPanel.getMe().isOpen).toBe(true);
  // Also what events hide on the way: a token for five minutes.
  expect(array.find(({ dwBaseId }) => dwBaseId === 701121)?.dwCount).toBe(12);
  // An hour is 60 periods. The second claim comes about 9 seconds later, less than a period, and
  // changes nothing.
  expect(have(game, 701001)).toEqual([gold + 60 * 55]);
  adventureManager.checkEnergy2Battle();
  game.wait(100);
  expect(game.messages()).toContain('还没有可以领取的收益');
  expect(have(game, 701001)).toEqual([gold + 60 * 55]);
});

test('who claims often loses no minute that has begun', (game) => {
  const before = game.player.count(701001);
  for (let times = 0; times < 4; times++) {
    game.sleep(90_000);
    SysRef.sendRpcNotice('7.14', { opttype: AdventureOptType.AOT_GETPRIZENOMAL });
    game.wait(100);
  }
  // Four times 90 seconds are 6 minutes. The claims pay 1, 2, 1 and 2 periods, because the odd 30
  // seconds are carried over; dropping them would leave 4.
  expect(game.player.count(701001) - before).toBe(6 * 55);
});

test('a task that leads to the hunt leaves the city', (game) => {
  GameAction.doAction(901);
  game.shown(SysRef.autoHuntingManager);
  expect(SysRef.funEntranceManager.HomeMode).toBe(false);
});

test('its landscape fills also the highest screen, from edge to edge', (game) => {
  GameAction.doAction(901);
  const { boxField0 } = game.shown(SysRef.autoHuntingManager);
  // On the lower screen the picture is 1625 high and reaches beyond the edge; on one of 1800 it
  // grows to fit, while the width stays at 750.
  const sizes = [1334, 1800].map((height) => {
    stage.fit(750, height, 1);
    game.wait(200);
    const [{ width, height: high, scaleX, scaleY }] = boxField0.children;
    return [width * scaleX, high * scaleY].map(Math.round);
  });
  expect(sizes).toEqual([
    [750, 1625],
    [750, 1800],
  ]);
});

test('quick hunts are free, then bought, then gone; a card brings more', (game) => {
  const panel = game.open(SysRef.quickHuntManager);
  const [jade, cards] = have(game, 701002, 209001);
  const hunt = () => {
    game.tap(panel.btnFreeCombat);
    if (HuntRstPanel.getMe().isOpen) HuntRstPanel.getMe().closeMe();
    game.wait(1000);
  };
  hunt();
  // The first hunt is free and the label then names the price of the next, which the second hunt
  // pays.
  expect([have(game, 701002), panel.labCost.text]).toEqual([[jade], '50']);
  hunt();
  expect(have(game, 701002)).toEqual([jade - 50]);
  expect(panel.btnFreeCombat.label).toBe('提升特权');
  game.tap(panel.cUseItem);
  hunt();
  // Almost as much energy as there can be.
  game.player.gain('701009_680');
  // One tap on cUseItem serves both hunts by card. This second one would bring more energy than
  // fits, so it waits for a confirmation.
  game.tap(panel.btnFreeCombat);
  game.confirm();
  // The selection holds after the first card and is gone after the second.
  expect([have(game, 209001), panel.cUseItem.selected]).toEqual([[cards - 2], false]);
  expect(game.sent('7.14').map(({ param }) => param)).toEqual([0, 0, 1, 1]);
  game.receive('28.29');
  // '28.29' gives the day's chances back: one free hunt and ten by card.
  expect([SysRef.quickHuntManager.restFreeChance, SysRef.quickHuntManager.itemLeftChance]).toEqual([1, 10]);
  expect(panel.btnFreeCombat.label).not.toBe('提升特权');
});

test('a full chest lights the way to the hunt, until the player has seen it', (game) => {
  const { imgAfkTip } = SysRef.funEntranceManager.uiLoader!.view!;
  // The chest is full after 8 hours: one minute earlier the light is still off.
  game.wait(8 * HOUR - 60_000);
  expect(imgAfkTip.visible).toBe(false);
  game.wait(60_000);
  expect(imgAfkTip.visible).toBe(true);
  // A night's energy fits: nobody is asked.
  SysRef.adventureManager.checkEnergy2Battle();
  game.wait(1000);
  expect(imgAfkTip.visible).toBe(false);
});

test('the chest shines also in a display that was built anew', (game) => {
  const { combatInfoManager, funEntranceManager } = SysRef;
  const countLights = (): number => {
    funEntranceManager.changeUI2CombatMode();
    game.wait(1000);
    const { length } = game.shown(combatInfoManager).miao.children;
    funEntranceManager.changeUI2HomeMode(true);
    return length;
  };
  // The list is worked out from left to right, so the display is let go between the two counts.
  // Exactly one light each time shows that none is missing and none doubled.
  expect([countLights(), combatInfoManager.letGo(), countLights()]).toEqual([1, true, 1]);
});

/** The player's first heroes, without those of which there are two. */
const lineUpFirst = ({ player }: Game, count: number) => {
  // Dividing by 100 leaves the kind, as 101110 gives 1011. Of two heroes of a kind the later id is
  // kept, in the place of the first.
  const kinds = new Map([...player.heroes].map(([id, { cardid }]) => [Math.floor(cardid / 100), id]));
  lineUp(player, [...kinds.values()].slice(0, count));
};

test('heroes of the line-up beat monster after monster, four at most', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  const ui = game.shown(SysRef.autoHuntingManager);
  const places = [2, 0, 1, 5] as const;
  const stand = () => [
    places.filter((i) => ui[`boxSelfStage${i}`].visible),
    places.filter((i) => ui[`boxTarStage${i}`].visible),
  ];
  const beaten = () => places.filter((i) => ui[`boxTarStage${i}`].cret?.curHP === 0).length;
  lineUpFirst(game, 5);
  game.wait(100);
  // Five heroes leave one without a place, and the monsters take as many places as the heroes.
  expect(stand()).toEqual([places, places]);
  lineUpFirst(game, 1);
  game.wait(100);
  expect(stand()).toEqual([[2], [2]]);
  let falls = 0;
  for (let i = 0; i < 600; i++) {
    const before = beaten();
    game.wait(100);
    // Counts rises alone: a monster that lies beaten for several steps counts once. With one hero
    // against one monster for a minute, more than 8 falls need new monsters to keep coming.
    if (beaten() > before) falls++;
  }
  expect(falls).toBeGreaterThan(8);
  SysRef.funEntranceManager.changeUI2HomeMode();
  expect(stand()).toEqual([[], []]);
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
  // btnConfirm leads straight into the next battle, btnClose back to the hunt, which then stands
  // at stage 3.
  game.tap(victory.btnConfirm);
  skip(game);
  const again = game.shown(StageSucPanel.getMe());
  game.wait(3000);
  game.tap(again.btnClose);
  expect([SysRef.autoHuntingManager.isOpen, SysRef.stageField.isOpen]).toEqual([true, false]);
  expect(game.shown(SysRef.huntHeadManager).labStage.text).toBe('第3关·浅滩');
});

test('some bosses are fought once the line-up has been looked at', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  game.receive('7.16', { curroundindex: 10, finishedroundindex: 9, starttick: game.player.now });
  game.tap(game.shown(SysRef.combatInfoManager).btnChlg);
  const editor = game.shown(SysRef.cardFormatManager);
  // The challenge must not be sent before the line-up is saved.
  expect(game.sent('7.14')).toEqual([]);
  game.tap(editor.btnSave);
  game.shown(SysRef.stageField);
  expect(game.sent('7.14')).toEqual([{ opttype: 2 }]);
});

test('the last boss of a chapter speaks before its battle', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  // Makes each guide count as not yet done, so that the speech of this battle can start.
  vi.spyOn(SysRef.othersManager, 'checkGuide').mockReturnValue(false);
  game.receive('7.16', { curroundindex: 70, finishedroundindex: 69, starttick: game.player.now });
  game.receive('7.11', game.player.fight(1070));
  game.wait(3000);
  expect(SysRef.guideManager.curGuide?.step?.row.speakerName).toBe('旧河眼蛟');
});

test('whoever leaves the speed of battles alone is shown it once', (game) => {
  const FASTER = 1026;
  const { guideManager, othersManager } = SysRef;
  // Here one guide alone counts as not yet done, so no other can come first.
  vi.spyOn(othersManager, 'checkGuide').mockImplementation((id) => id !== FASTER);
  game.receive('7.16', { curroundindex: 3, finishedroundindex: 2, starttick: game.player.now });
  game.receive('7.11', game.player.fight(1003));
  game.wait(5000);
  expect([guideManager.guideId, guideManager.curGuide?.step?.hasShown]).toEqual([FASTER, true]);
  game.receive('7.13', { win: true, insid: 1003 });
  game.wait(1000);
  // The end of the battle reports the guide as done, and just once.
  expect(game.sent('2.143')).toEqual([{ guideid: FASTER }]);
});

test('after the last boss the hunt leads to the tower', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  const { btnChlg, btnTower } = game.shown(SysRef.combatInfoManager);
  expect(btnTower.visible).toBe(false);
  // With nothing left to beat, both indexes are the same; this shuts the challenge and shows the
  // way to the tower.
  game.receive('7.16', { curroundindex: 300, finishedroundindex: 300, starttick: game.player.now });
  expect([btnChlg.disabled, btnTower.visible]).toEqual([true, true]);
  game.tap(btnTower);
  expect(SysRef.practiceTower.isOpen).toBe(true);
});

test('after the last boss the way leads back to the hunt only', (game) => {
  game.receive('7.16', { curroundindex: 300, finishedroundindex: 300, starttick: game.player.now });
  // 1300 is the battle of stage 300, after which there is no next boss to go to.
  StageSucPanel.getMe().showInfo(60, 0, 0, [], 1300);
  const { btnClose, btnConfirm } = game.shown(StageSucPanel.getMe());
  expect([btnClose.visible, btnConfirm.visible]).toEqual([true, false]);
});

test('an advertisement doubles what has gathered, three times a day', (game) => {
  const [gold] = have(game, 701001);
  for (let i = 0; i < 4; i++) {
    game.wait(60_000);
    SysRef.sendRpcNotice('7.14', { opttype: 0, useggtime: true });
    game.wait(100);
  }
  // Each claim covers one minute. Three are doubled and the fourth is not: 2 + 2 + 2 + 1 = 7
  // periods.
  expect([have(game, 701001), SysRef.autoHuntingManager.usedCnt]).toEqual([[gold + 7 * 55], 3]);
});

test('no advertisement is offered for an empty chest', (game) => {
  Object.defineProperty(PfApi.getMe(), 'supportAd', { value: true });
  const { adTipPanel, adventureManager } = SysRef;
  game.wait(60_000);
  // The first claim, with a minute gathered, brings up the offer; the second comes 2 seconds
  // later, finds nothing and must skip the offer.
  adventureManager.checkEnergy2Battle();
  game.tap(game.shown(adTipPanel).btnFree);
  game.wait(1000);
  HuntRstPanel.getMe().closeMe();
  adventureManager.checkEnergy2Battle();
  game.wait(1000);
  expect([adTipPanel.isOpen, game.messages()]).toEqual([false, ['还没有可以领取的收益']]);
});

test('who is full of energy is warned of what a claim would waste, from the first second on', (game) => {
  game.player.gain('701009_9000');
  game.wait(1000);
  SysRef.adventureManager.checkEnergy2Battle();
  game.shown(MessageBox.getMe());
  // The warning comes before the request, so nothing is claimed yet, and one second is enough for
  // it although no full period has gathered.
  expect(game.sent('7.14')).toEqual([]);
});

test('a lost battle leaves the stage as it is', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  lineUpFirst(game, 1);
  game.receive('7.11', game.player.fight(1060));
  game.wait(3000);
  SysRef.stageField.checkFinishChlg();
  game.receive('7.13', { insid: 1060 });
  const defeat = game.shown(ChlgFailPanel.getMe());
  game.wait(3000);
  game.tap(defeat.btnDone);
  expect([SysRef.autoHuntingManager.isOpen, SysRef.autoHuntingManager.stageID]).toEqual([true, 1]);
});

test('after a defeat the next try is a tap away, and both powers show', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  game.receive('7.11', { ...game.player.fight(1060), leftfightscore: 900, rightfightscore: 12_000 });
  game.wait(3000);
  SysRef.stageField.checkFinishChlg();
  game.receive('7.13', { insid: 1060 });
  const defeat = game.shown(ChlgFailPanel.getMe());
  expect([defeat.labMyPower.text, defeat.labFoePower.text]).toEqual(['我方 900', '敌方 12000']);
  game.tap(defeat.btnAgain);
  game.wait(500);
  // The new try is against 1001, the boss of the player's own stage, and not 1060, which was just
  // lost.
  expect([SysRef.stageField.isOpen, SysRef.stageField.combating, SysRef.stageField.insTpl?.id]).toEqual([
    true,
    true,
    1001,
  ]);
});

test('rewards for stages cleared are claimed once', (game) => {
  const milestones = game.open(SysRef.stageRwdManager);
  game.tap(milestones.btnGet);
  expect(game.sent('7.14')).toEqual([]);
  SysRef.funEntranceManager.changeUI2CombatMode();
  game.tap(game.shown(SysRef.combatInfoManager).btnChlg);
  skip(game);
  game.shown(StageSucPanel.getMe());
  StageSucPanel.getMe().closeMe();
  // Counted after the victory, so that the boss's prize does not mix with the 50 of the milestone.
  const [jade] = have(game, 701002);
  game.tap(game.shown(SysRef.huntHeadManager).btnStageRwd);
  game.shown(SysRef.stageRwdManager);
  expect(milestones.imgTipGet.visible).toBe(true);
  game.tap(milestones.btnGet);
  const { array } = game.shown(ItemGetPanel.getMe()).listItem;
  expect(array.map(({ dwBaseId, dwCount }) => [dwBaseId, dwCount])).toContainEqual([701002, 50]);
  game.closeRewards();
  game.wait(600);
  game.tap(milestones.btnGet);
  expect([have(game, 701002), milestones.imgTipGet.visible]).toEqual([[jade + 50], false]);
  expect(SysRef.stageRwdManager.stageData(2)).toMatchObject({ got: false, rest: 2 });
});

test('a skin shows itself in a battle, and the city comes back', (game) => {
  SysRef.sendRpcNotice('7.37', { indexval: 1011001 });
  game.shown(SysRef.previewInsField);
  game.wait(3000);
  // Alone, in the skin.
  const team = SysRef.previewInsField.chlgInfo!.carobjs.filter(({ isplayerteam }) => isplayerteam);
  expect(team.map(({ cardid, fashion }) => [cardid, fashion])).toEqual([[101110, 1011001]]);
  SysRef.previewInsField.checkFinishChlg();
  game.wait(1000);
  expect([SysRef.previewInsField.isOpen, SysRef.funEntranceManager.HomeMode]).toEqual([false, true]);
  // Nobody finds it among the battles that were fought.
  expect([game.sent('7.12'), game.player.lastFights]).toEqual([[], []]);
});

test('who is too weak for a boss sees how long to hunt for the level', (game) => {
  SysRef.funEntranceManager.changeUI2CombatMode();
  const display = game.shown(SysRef.combatInfoManager);
  const reach = (finalValue: number) => game.receive('2.2', { type: WealthType.LEVEL, finalValue });
  reach(1);
  // Stage 4 asks for level 2, so a player of level 1 may not challenge yet.
  game.receive('7.16', { curroundindex: 4, finishedroundindex: 3, starttick: game.player.now });
  expect([display.btnChlg.disabled, display.btnChlg.label, display.boxUpLv.visible]).toEqual([
    true,
    '达到2级开放',
    true,
  ]);
  // So many periods bring what is missing.
  expect(display.labNeedHuntTime.text).toBe('0:10:00');
  game.tap(display.labUpgradeStrategy);
  const { listWay } = game.shown(SysRef.upgradeStrategyPanel);
  game.tap(listWay.cells[0]);
  // The first row is the quick hunt, closed at this level, so a tap leaves the panel as it is.
  expect([SysRef.upgradeStrategyPanel.isOpen, SysRef.quickHuntManager.isOpen]).toEqual([true, false]);
  SysRef.upgradeStrategyPanel.closeMe();
  // One second more than the ten minutes shown: the box with the time gives way to the tip, though
  // no new level has arrived.
  game.wait(601_000);
  expect([display.boxUpLv.visible, display.labUpTip.visible]).toEqual([false, true]);
  reach(2);
  expect([display.btnChlg.disabled, display.imgStrategy.visible]).toEqual([false, false]);
  // At level 15 the quick hunt is open, and the same first row leads to it.
  reach(15);
  game.tap(game.open(SysRef.upgradeStrategyPanel).listWay.cells[0]);
  game.shown(SysRef.quickHuntManager);
});
