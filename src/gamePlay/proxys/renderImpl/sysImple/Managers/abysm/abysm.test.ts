/*
 * Plays the corridor through its real panels: the tests tap lamps, end battles, let days pass and
 * then read what the panels show. Some go round the panels and send or receive messages directly,
 * to check the server's answer or the client's reaction alone. `sendBest` and `invite` prepare
 * line-ups and have to run before the stage is opened. Durations given to `game.wait` are
 * milliseconds, while the times in the corridor's data are seconds.
 */
import type { Sprite } from '#engine';
import { MonsCardPanel, StrTools, SysRef } from '#game';
import { guildsOf } from '#sample';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { growHeroes } from '#test/growHeroes';
import { lineUp, strongest } from '#test/lineUp';
import { AbysmStagePanel } from './AbysmStagePanel';

/**
 * Compared with the job column of a hero's card; the stage behind the first left lamp bars it.
 */
const FIGHTER = 1;
const JOB = '职业|d';
/** The line-up of the left side. */
const LEFT = 28;
/** Of "30.18". */
const LEND = 0;
const HIRE = 1;

/** The strongest go everywhere, without those whose job the first stage bars. */
const sendBest = ({ player }: Game, withFighters = false) => {
  const jobOf = (cardid: number) => player.row('mydb_cardobj_tbl', cardid)![JOB];
  const mayGo = (id: number) => withFighters || jobOf(player.heroes.get(id)!.cardid) !== FIGHTER;
  // The filter comes before the cut to six, so barred heroes are replaced by the next strongest
  // instead of leaving gaps.
  lineUp(player, strongest(player, player.heroes.size).filter(mayGo).slice(0, 6));
};

test('a lamp that is lit opens the next one on its side', (game) => {
  growHeroes(game.player);
  sendBest(game);
  const { abysmManager, abysmMonPanel } = SysRef;
  const panel = game.open(abysmManager);
  const current = () => [panel.nodeLeft0, panel.nodeLeft1, panel.nodeRight0].map(({ dataSource }) => dataSource?.cur);
  // At first the front lamp on both sides is current, and the second one on the left is not.
  expect(current()).toEqual([true, false, true]);
  game.tap(panel.nodeLeft0);
  const stage = game.shown(abysmMonPanel);
  // The list may hold places without a foe, so the first one with a `tpl` is looked up before
  // tapping.
  game.tap(stage.listCard.getCell(stage.listCard.array.findIndex(({ tpl }) => tpl))!);
  expect(game.shown(MonsCardPanel.getMe()).labName.text).not.toBe('');
  MonsCardPanel.getMe().closeMe();
  game.tap(stage.btnCha);
  game.endBattle();
  game.shown(abysmManager);
  expect(current()).toEqual([false, true, true]);
});

test('beyond the first boss the lamps left behind can be lit in a row', (game) => {
  growHeroes(game.player, 300);
  sendBest(game);
  const { abysmManager, abysmMonPanel, abysmcardCamp } = SysRef;
  const panel = game.open(abysmManager);
  const fight = (stage: Sprite): string => {
    game.tap(stage);
    game.tap(game.shown(abysmMonPanel).btnCha);
    // The camp may open in place of the battle. Filling the line-up and saving it there leads on
    // to the fight.
    if (abysmcardCamp.isOpen) {
      game.tap(game.shown(abysmcardCamp).btnAuto);
      game.tap(game.shown(abysmcardCamp).btnSave);
    }
    game.endBattle();
    game.shown(abysmManager);
    return panel.labFloor.text;
  };
  const { nodeLeft0, nodeLeft1, nodeLeft2, nodeLeft3, nodeRight0 } = panel;
  // The order matters, since a lamp can be fought only after one that leads to it. The fourth
  // opens the way to the boss.
  for (const lamp of [nodeLeft0, nodeLeft1, nodeLeft2, nodeLeft3]) fight(lamp);
  // Beating the boss adds floor 2, and the panel moves there by itself.
  expect(fight(panel.bossModel)).toBe('第2层');
  // Going back to floor 1 shows that its right side is still open, and that a win there doesn't
  // move the panel forward.
  abysmManager.lev = 1;
  expect(fight(nodeRight0)).toBe('第1层');
});

test('a corridor ends after seven days, and another one opens', (game) => {
  const { abysmManager } = SysRef;
  game.open(abysmManager);
  const first = abysmManager.abysmData!;
  expect(first.endtime - first.starttime).toBe(7 * 86_400);
  abysmManager.openStagePanel();
  game.shown(AbysmStagePanel.getMe());
  // The same seven days in milliseconds: 604,800,000 against the 604,800 seconds above.
  game.wait(7 * 86_400_000);
  expect(abysmManager.abysmData!.starttime).toBeGreaterThanOrEqual(first.endtime);
  expect(AbysmStagePanel.getMe().isOpen).toBe(false);
});

test('whoever stands deep in the corridor when it ends begins the next one at its first floor', (game) => {
  const { abysmManager } = SysRef;
  const { labFloor } = game.open(abysmManager);
  const data = abysmManager.abysmData!;
  // `levels(3)` makes floors 1 and 2 beaten and leaves the boss of floor 3 alive.
  const levels = (count: number) =>
    Array.from({ length: count }, (_, i) => ({ level: i + 1, isbossclear: i + 1 < count, monsterbuff: [] }));
  game.receive('7.35', { ...data, maxfightlevel: 3, levelinfo: levels(3) });
  abysmManager.lev = 3;
  const before = labFloor.text;
  // The later `starttime` marks another corridor, so the panel has to leave floor 3, which the new
  // data doesn't have.
  game.receive('7.35', { ...data, starttime: data.endtime, maxfightlevel: 1, levelinfo: levels(1) });
  expect([before, labFloor.text]).toEqual(['第3层', '第1层']);
});

test('a job that a stage bars stays behind, also in the main line-up', (game) => {
  sendBest(game, true);
  const { abysmManager, abysmMonPanel, abysmcardCamp } = SysRef;
  game.tap(game.open(abysmManager).nodeLeft0);
  const stage = game.shown(abysmMonPanel);
  expect(stage.labMyCP.text).not.toBe(StrTools.getCurrencyStr(SysRef.cardFormatManager.getCP(0)));
  game.tap(stage.btnCha);
  game.shown(abysmcardCamp);
  // The client stops by itself: the message appears and no '7.36' goes out.
  expect([game.messages(), game.sent('7.36')]).toEqual([['本关禁止该职业上阵'], []]);
  // Sent past the panel, the same fight has to be refused by the server as well, so no battle
  // begins.
  SysRef.sendRpcNotice('7.36', { operate: 0, stageid: 1101 });
  game.wait(1000);
  expect(SysRef.abysmField.combating).toBe(false);
  // The automatic line-up leaves the barred job out, and saving it starts the battle.
  game.tap(game.shown(abysmcardCamp).btnAuto);
  game.tap(game.shown(abysmcardCamp).btnSave);
  game.wait(1000);
  expect(SysRef.abysmField.combating).toBe(true);
});

/** A guild mate's hero stands on the left side, beside one of the player's own. */
function invite(game: Game, isFighter: boolean): void {
  const { player } = game;
  const mate = join(game, '夜行人');
  const guilds = guildsOf(player);
  guilds.admit(guilds.found(player, '听雨楼', ''), mate.player);
  // `not` keeps out cards that share everything but their last two digits, such as 4101 and 4102,
  // so the player's own hero isn't of the same kind as the guest.
  const find = ({ heroes }: typeof player, fights: boolean, not = 0) =>
    [...heroes.values()].find(
      ({ cardid }) =>
        (player.row('mydb_cardobj_tbl', cardid)![JOB] === FIGHTER) === fights && Math.floor(cardid / 100) !== not,
    )!;
  const { cardid, cardonlyid } = find(mate.player, isFighter);
  const playerid = mate.player.id;
  // The mate has to lend the hero before the player can hire it.
  mate.ask('30.18', { operate: LEND, type: 1, cardonlyid });
  SysRef.sendRpcNotice('30.18', { operate: HIRE, type: 1, playerid, cardonlyid });
  const own = find(player, false, Math.floor(cardid / 100)).cardonlyid;
  // `fromonlyid` tells the guest from the player's own hero: the mate's id for the one, 0 for the
  // other.
  const cardids = [
    { cardonlyid, postype: 0, belongtype: LEFT, fromonlyid: playerid },
    { cardonlyid: own, postype: 1, belongtype: LEFT, fromonlyid: 0 },
  ];
  SysRef.sendRpcNotice('7.2', { ftype: LEFT, cardids });
  game.wait(500);
}

test('a guest whose job a stage bars stays behind, too', (game) => {
  invite(game, true);
  const { abysmManager, abysmMonPanel, abysmcardCamp } = SysRef;
  game.tap(game.open(abysmManager).nodeLeft0);
  game.tap(game.shown(abysmMonPanel).btnCha);
  game.shown(abysmcardCamp);
  expect(game.messages()).toContain('本关禁止该职业上阵');
});

test('whoever had a guest yesterday sees the free place before the next fight', (game) => {
  invite(game, false);
  // A full day ends the loan, though the saved line-up still names the guest.
  game.wait(86_400_000);
  const { abysmField, abysmManager, abysmMonPanel, abysmcardCamp } = SysRef;
  game.tap(game.open(abysmManager).nodeLeft0);
  game.tap(game.shown(abysmMonPanel).btnCha);
  const { btnSave } = game.shown(abysmcardCamp);
  expect(abysmcardCamp.nowHeroNum).toBe(1);
  game.tap(btnSave);
  game.wait(1000);
  expect([abysmField.combating, game.player.teams[LEFT].infos.length]).toEqual([true, 1]);
});

test('points won in the corridor lead on in its pass, which ends with it', (game) => {
  sendBest(game);
  const { abysmManager, abysmReward } = SysRef;
  const POINTS = 701066;
  const { endtime } = abysmManager.abysmData!;
  game.player.gain(`${POINTS}_60`);
  game.wait(1000);
  const panel = game.open(abysmReward);
  // The points become the score of the pass and don't stay among the items, hence the count of 0.
  expect([abysmReward.score, abysmReward.tip, game.player.count(POINTS)]).toEqual([60, true, 0]);
  // A precision of -4 allows a difference of less than 5,000 ms, which covers the time that passes
  // in the test.
  expect(abysmReward.lastTime).toBeCloseTo(1000 * (endtime - game.player.now), -4);
  expect(panel.labTime.visible).toBe(true);
  game.wait(7 * 86_400_000);
  expect(abysmReward.score).toBe(0);
});

test('harder corridors have stronger foes', (game) => {
  const [, eighth] = [1, 8].map((dif) => game.player.table('mydb_shenyuannandu_tbl')[dif - 1]['难度属性加成|s']);
  const lifeOf = (foeAttrs: string) =>
    Number(game.player.battle({ insid: 65_258_001, foeAttrs }).record.carobjs!.find((who) => !who.isplayerteam)!.maxhp);
  // The same foe is measured with and without the attributes of difficulty 8, so the ratio shows
  // their effect alone: 35 % more life.
  expect(lifeOf(eighth) / lifeOf('')).toBeCloseTo(1.35, 2);
});
