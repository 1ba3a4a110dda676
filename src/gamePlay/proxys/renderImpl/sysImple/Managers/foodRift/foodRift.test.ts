import { vi } from 'vitest';
import { SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { growHeroes } from '#test/growHeroes';
import { fingerResult, KEY } from './crawlRules';
import { FRiftBoxPanel } from './FRiftBoxPanel';
import { FRiftChlgPanel } from './FRiftChlgPanel';
import { FRiftFloorRwdPanel } from './FRiftFloorRwdPanel';
import { FRiftHealPanel } from './FRiftHealPanel';
import { FRiftKillingRwdPanel } from './FRiftKillingRwdPanel';
import { FRiftMerchantPanel } from './FRiftMerchantPanel';
import { FRiftMythEventPanel } from './FRiftMythEventPanel';

/** Pays for a wonder. */
const LAMP = 206014;
const DAY = 24 * 3_600_000;

/** Chooses a team in the editor, and stands on the first floor. */
function setOut(game: Game, lev?: number) {
  const { advFmtManager, fRiftManager } = SysRef;
  growHeroes(game.player, lev);
  game.wait(100);
  fRiftManager.openMe();
  const editor = game.shown(advFmtManager);
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
  return game.shown(fRiftManager);
}

test('a chosen team wakes guards one by one, and a battle asked for twice is fought once', (game) => {
  const panel = setOut(game);
  expect(panel.listFellows.array.length).toBeGreaterThan(3);
  game.tap(panel.btnBoss);
  expect(game.messages()).toContain('请先击败其他守卫');
  game.tap(panel.btnSub1);
  game.tap(game.shown(FRiftChlgPanel.getMe()).btnChlg);
  const [asked] = game.sent('9.26');
  SysRef.fRiftManager.sendRpcNotice('9.26', asked);
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.shown(SysRef.fRiftManager);
  expect(panel.boxCard1.dataSource?.life).toBe(0);
  expect(panel.labKilledNum.text).toBe('唤醒 1/5');
  // One hero went, and with it the arts of the line-up.
  const side = game.player.lastFights[0].record.carobjs!.filter(({ isplayerteam }) => isplayerteam);
  const arts = side.filter(({ cardpos = 0 }) => cardpos < 0);
  expect([side.length - arts.length, arts.length > 0]).toEqual([1, true]);
  expect(panel.boxDistrict1_1.nodes.slab.visible).toBe(false);
});

test('a team that was chosen enters, whatever the server tells first', (game) => {
  game.turnAnswers();
  expect(setOut(game).listFellows.array.length).toBeGreaterThan(0);
});

test('one hero wakes a whole floor; what that gives is taken once, and the way leads down', (game) => {
  const panel = setOut(game);
  const { fRiftManager } = SysRef;
  game.tap(panel.btnBattleAll);
  expect(panel.btnBattleAll.disabled).toBe(true);
  game.wait(8000);
  expect([panel.boxCard5.dataSource?.life, panel.btnBattleAll.disabled]).toEqual([0, false]);
  game.tap(game.shown(FRiftFloorRwdPanel.getMe()).btnConfirm);

  const gifts = FRiftKillingRwdPanel.getMe();
  game.tap(panel.btnKillingRwd);
  game.tap(game.shown(gifts).listRwds.getCell(0)!, 'get');
  game.wait(100);
  const jade = game.player.count(701002);
  fRiftManager.sendRpcNotice('9.35', { index: 1 });
  game.wait(100);
  expect([gifts.canGetRwd(), gifts.getCurShowReqNum(), game.player.count(701002)]).toEqual([false, 10, jade]);
  game.closeRewards();
  gifts.closeMe();

  game.tap(panel.btnBoss);
  game.confirm();
  game.wait(100);
  expect([panel.labFloor.text, panel.boxCard1.dataSource?.life]).toEqual(['第2层', 1]);
});

test('who leaves while a hero visits all is not taken into a battle', (game) => {
  const panel = setOut(game);
  const { fRiftField, fRiftManager } = SysRef;
  // It takes a while until the server hears of it.
  const send = vi.spyOn(SysRef, 'sendRpcNotice').mockReturnValueOnce();
  game.tap(panel.btnBattleAll);
  const [[cmd, asked]] = send.mock.calls;
  send.mockRestore();
  fRiftManager.closeMe();
  fRiftManager.sendRpcNotice(cmd, asked);
  game.wait(1000);
  expect([cmd, fRiftField.isOpen]).toEqual(['9.26', false]);
});

test('who has fallen is out; potions heal others, so often in a round', (game) => {
  const panel = setOut(game, 20);
  const { fRiftManager } = SysRef;
  const lives = () => panel.listFellows.array.map(({ life }) => life);
  for (let i = 0; i < 60 && lives().every((life) => life === 1); i++) {
    const hero = panel.listFellows.array.at(-1)!.card.OnlyID;
    // The strongest wakes last.
    const guards = [panel.boxCard5, panel.boxCard1, panel.boxCard2, panel.boxCard3, panel.boxCard4];
    const guard = guards.findLast(({ dataSource }) => dataSource.life > 0)!;
    fRiftManager.sendRpcNotice('9.26', { cardOnlyId: hero, monsterId: guard.dataSource.tpl.id });
    game.wait(3000);
    SysRef.combatChlgManager.checkFinishChlg();
    game.shown(fRiftManager);
  }
  // What lay there has come along.
  game.wait(3000);
  const potions = FRiftHealPanel.getMe().getRestPotNum();
  const hurt = lives().findIndex((life) => life < 1);
  game.tap(panel.btnHealPot);
  const heal = game.shown(FRiftHealPanel.getMe());
  game.tap(heal.listTroops.getCell(hurt)!);
  game.tap(heal.btnConfirm);
  game.wait(100);
  const isDead = game.messages().includes('这位英雄已经倒下，无法治疗');
  const used = potions - FRiftHealPanel.getMe().getRestPotNum();
  expect([lives()[hurt] === 1, used]).toEqual(isDead ? [false, 0] : [true, 1]);
});

test('the time until the realm sinks goes on while the panel is closed', (game) => {
  const hoursLeft = ({ labResetT }: ReturnType<typeof setOut>) => Number.parseInt(labResetT.plainText, 10);
  const before = hoursLeft(setOut(game));
  SysRef.fRiftManager.closeMe();
  game.wait(2 * 3_600_000);
  expect(hoursLeft(game.open(SysRef.fRiftManager))).toBe(before - 2);
});

test('potions that would help nobody are neither used nor sold', (game) => {
  const panel = setOut(game);
  const { fRiftManager } = SysRef;
  game.player.gain('701002_9000');
  const [hero] = panel.listFellows.array;
  fRiftManager.sendRpcNotice('9.27', { cardOnlyId: hero.card.OnlyID });
  game.wait(100);
  expect([game.messages().at(-1), panel.labHealPotNum.text]).toEqual(['这位英雄毫发无伤，药剂先留着', '1']);
  const jade = game.player.count(701002);
  for (let i = 0; i < 5; i++) fRiftManager.sendRpcNotice('9.29');
  game.wait(100);
  // One is given, three can be used.
  expect([panel.labExpelPotNum.text, jade - game.player.count(701002)]).toEqual(['3', 200]);
});

test('a new team can set out only when the old one is gone, and finds the floor as it was', (game) => {
  const panel = setOut(game);
  const { fRiftManager } = SysRef;
  const team = panel.listFellows.array.map(({ card }) => card.OnlyID);
  fRiftManager.sendRpcNotice('9.28', { monsterId: panel.boxCard1.dataSource.tpl.id });
  const other = [...game.player.heroes.keys()].find((id) => !team.includes(id));
  const set = () => {
    game.messages();
    const setinfos = [{ playeronlyid: game.player.id, cardonlyid: other, cardpos: 0 }];
    fRiftManager.sendRpcNotice('7.4', { formationtype: 2, setinfos });
    game.wait(100);
    return game.messages();
  };
  const shown = () => game.open(fRiftManager).listFellows.array.map(({ card }) => card.OnlyID);
  expect([set(), shown()]).toEqual([['阵容已经确定，无法再次调整'], team]);
  // Who only holds land comes back.
  const work = vi.spyOn(game.player, 'workOf').mockReturnValue('land');
  expect(set()).toEqual(['出发的英雄都在驻守领地或担任副将，请回一位就能继续']);
  work.mockRestore();
  game.wait(100);
  expect(shown()).toEqual(team);
  game.player.removeHeroes(team);
  expect([set(), shown()]).toEqual([['阵容已保存'], [other]]);
  expect(panel.boxCard1.dataSource?.life).toBe(0);
});

test('a merchant sells each of his things once, and all begins anew every other day', (game) => {
  const panel = setOut(game);
  const { fRiftManager } = SysRef;
  game.player.gain('701001_900000|701002_9000');
  game.tap(panel.btnMerchant);
  const merchant = game.shown(FRiftMerchantPanel.getMe());
  const [{ cost, insData }] = merchant.listGoods.array;
  const before = game.player.count(cost.type);
  game.tap(merchant.listGoods.getCell(0)!, 'btn');
  game.confirm();
  fRiftManager.sendRpcNotice('4.39', { nType: 1, i64Id: insData.i64Id });
  game.wait(100);
  expect([merchant.listGoods.array[0].bought, game.player.count(cost.type)]).toEqual([1, before - cost.value]);
  game.wait(2 * DAY);
  expect([FRiftMerchantPanel.getMe().isOpen, fRiftManager.isOpen, fRiftManager.hasTeam]).toEqual([false, false, false]);
});

test('who lacks the price of a wonder is told only that, and may choose something else', (game) => {
  const { player } = game;
  setOut(game);
  player.pay(`${LAMP}_${player.count(LAMP)}`);
  game.wait(100);
  const wonder = FRiftMythEventPanel.getMe();
  wonder.showEvent(1, 0, 7);
  const { listAction } = game.shown(wonder);
  game.tap(listAction.cells[1]);
  expect([game.messages().at(-1), game.sent('9.31')]).toEqual(['不够付，先攒一攒', []]);
  game.tap(listAction.cells[0]);
  expect(game.sent('9.31')).toHaveLength(1);
});

test('a chest without a key stays open, and one that the last key has opened asks for no other', (game) => {
  const { player } = game;
  setOut(game);
  player.pay(`${KEY}_${player.count(KEY)}`);
  const chest = FRiftBoxPanel.getMe();
  chest.showBox(1, 0);
  const { btnOpen } = game.shown(chest);
  const open = () => {
    game.messages();
    game.tap(btnOpen);
    return [game.messages(), game.sent('9.31').length];
  };
  const barred = ['缺一把铜钥匙，别的地方也许有'];
  expect(open()).toEqual([barred, 0]);
  player.gain(`${KEY}_1`);
  game.wait(100);
  expect(open()[1]).toBe(1);
  player.pay(`${KEY}_1`);
  game.wait(100);
  expect(open()).toEqual([[], 0]);
});

test('cloth wraps stone, a bell goes through cloth, stone breaks a bell', () => {
  const results = [0, 1, 2].map((own) => [0, 1, 2].map((other) => fingerResult(own, other)));
  expect(results).toEqual([
    [0, 2, 1],
    [1, 0, 2],
    [2, 1, 0],
  ]);
});
