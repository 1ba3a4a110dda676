/*
 * Plays the arrival event through its windows on a test game: the wish and its guaranteed hero,
 * the gifts for stars, the way back from another window, and the tasks. Each test opens its tab
 * through the manager, acts by taps or by changing the player, lets game time pass with waits, and
 * then checks what the window shows or what was sent. The tests share only constants and two small
 * helpers.
 */
import { CardTableRwd, CretType, GetWayTip, SysRef, TICKET, UIStage } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { HuangZuJiangLinBagPanel } from './HuangZuJiangLinBagPanel';

const TYPE = 70;
const HERO = 511011;
const OTHER = 512010;
const SIGN = 1011;
/** The last of the heroes, with five stars. */
const LAST = 601105;
const KNOCK = 187;
const TASKS = 189;
const GROWTH = 190;
const SIX_YUAN = 1;
/** A soul that heroes rise by, and the shop that sells some. */
const SOUL = 206070;
const SHOP = 1006;

/**
 * The tab is read from the manager only after the jump and a wait, so that the jump has had time
 * to take effect.
 */
const open = <K extends 'hjjlGrowthGift' | 'hjjlMuBiao' | 'hjjlTask'>(game: Game, subType: number, tab: K) => {
  SysRef.huangZuJiangLinManager.jumpToBottomView(TYPE, subType);
  game.wait(100);
  return SysRef.huangZuJiangLinManager[tab];
};
/**
 * Dropping the last two digits of a card id leaves the hero: 101105 gives 1011, so cards of SIGN
 * count whatever those digits are.
 */
const heroes = ({ player }: Game): number =>
  [...player.heroes.values()].filter(({ cardid }) => Math.floor(cardid / 100) === SIGN).length;

test('a hero is asked for by name and comes at the latest after some knocks', (game) => {
  const { player } = game;
  const gate = game.shown(open(game, KNOCK, 'hjjlMuBiao'));
  game.tap(gate.btnOne);
  expect([game.messages(), game.sent('3.62')]).toEqual([['请先选择心愿英雄'], []]);
  const { btnSure, listFmt } = game.shown(HuangZuJiangLinBagPanel.getMe());
  game.tap(btnSure);
  expect(game.messages()).toEqual(['请先选择心愿英雄']);
  const name = CretType.getCardTpl(HERO)!.name;
  game.tap(listFmt.getCell(listFmt.array.findIndex((card) => (card as { Name: string }).Name === name))!);
  game.tap(btnSure);
  game.wait(600);
  expect([gate.labName.text, gate.labTime1.text]).toEqual([name, '80']);

  player.heroPlaces.size = 500;
  // With every ticket gone, the first knock can only be the free one, and the ten after it must be
  // refused.
  player.pay(`${TICKET}_${player.count(TICKET)}`);
  game.wait(100);
  const knock = (times: 'btnOne' | 'btnTen'): void => {
    game.tap(gate[times]);
    game.wait(300);
    SysRef.cardAniPanel.closeMe();
    game.closeRewards();
    game.wait(900);
  };
  // The first knock of the day is free, the next one isn't.
  knock('btnOne');
  // Reading the messages also empties them, so the check below sees only what the refused tap
  // said.
  game.messages();
  game.tap(gate.btnTen);
  expect([game.messages(), game.sent('3.62')]).toEqual([
    ['鸣钟道具不足'],
    [{ choukatype: 50, counttype: 0, herocardid: HERO }],
  ]);
  GetWayTip.getMe().closeMe();
  // Who wishes for somebody else keeps what was knocked.
  const guaranteed = gate.labTime1.text;
  for (const selectid of [OTHER, HERO]) {
    SysRef.sendRpcNotice('3.221', { choukatype: 50, selectid });
    game.wait(100);
  }
  expect(gate.labTime1.text).toBe(guaranteed);
  const before = heroes(game);
  player.gain(`${TICKET}_80`);
  game.wait(100);
  // Eight times ten uses up the 80 tickets and, with the free knock, makes 81 of 110. The
  // guarantee stood at 80 before the first knock, so this many must bring the hero at least once.
  for (let i = 0; i < 8; i++) knock('btnTen');
  expect([heroes(game) > before, player.count(TICKET), gate.labPro.text]).toEqual([true, 0, '81/110']);
  game.tap(gate.imgItem);
  game.tap(game.shown(CardTableRwd.getMe()).listRwd.getCell(0)!);
  expect(game.sent('3.81')).toEqual([{ type: 50, lev: 10 }]);
  const { huangZuKaoShang } = SysRef.huangZuJiangLinManager;
  expect(huangZuKaoShang.score).toBe(81);
  // Whoever pays for its pass has it as long as the event runs: a week.
  const left = huangZuKaoShang.getBackInfoByType(24)!.ntime - player.now;
  expect([left > 0, left <= 7 * 86_400]).toEqual([true, true]);
});

test('each star of theirs brings a gift, and a pack that says why it is closed', (game) => {
  const { player } = game;
  player.gain(`${LAST}_1`);
  game.wait(200);
  const panel = game.shown(open(game, GROWTH, 'hjjlGrowthGift'));
  game.wait(300);
  expect(panel.iconList.array.map(({ herotype }) => herotype)).toEqual([1011, 2010, 3030, 4010, 5003, 6011]);
  const steps = () => panel.list.array.map(({ canGet, freeGot, lastNum }) => [canGet, freeGot, lastNum]);
  panel.iconList.selectedIndex = 5;
  game.wait(100);
  // The one card of LAST opens the first row only, so the first closed row is at index 1 and its
  // pack must be refused.
  const next = panel.list.array.findIndex(({ canGet }) => !canGet);
  expect([next, steps()[0]]).toEqual([1, [true, false, 1]]);
  game.tap(panel.list.getCell(next)!, 'btnCost');
  expect(game.messages()).toEqual(['英雄星级不足，暂时无法购买']);
  game.tap(panel.list.getCell(0)!, 'btnFree');
  game.wait(300);
  game.closeRewards();
  // The free gift and the paid pack are separate halves of a row: the first sets freeGot, the
  // second takes lastNum from 1 to 0.
  player.paid(panel.list.array[0].tpl.nrechargeid);
  game.wait(300);
  game.closeRewards();
  expect(steps()[0]).toEqual([true, true, 0]);
  game.tap(panel.list.getCell(0)!, 'btnCost');
  expect(game.messages()).toEqual(['已售罄']);
});

test('whoever comes back from another window finds the hero whom they have left', (game) => {
  game.player.gain(`${LAST}_1`);
  const { iconList } = game.shown(open(game, GROWTH, 'hjjlGrowthGift'));
  game.wait(300);
  // This lands on one of the first three and never on the selected one: 0 gives 1, 2 gives 0, 5
  // gives 0.
  const other = (iconList.selectedIndex + 1) % 3;
  game.tap(iconList.getCell(other)!);
  GetWayTip.getMe().openID(SOUL);
  const { listWay } = game.shown(GetWayTip.getMe());
  game.tap(listWay.cells.find(({ dataSource }) => dataSource.way.id === SHOP)!, 'btnGoto');
  game.shown(SysRef.shopManager);
  UIStage.getMe().closeUIInStack();
  game.wait(1000);
  game.shown(SysRef.huangZuJiangLinManager.hjjlGrowthGift);
  expect(iconList.selectedIndex).toBe(other);
});

test('knocking counts as one of its tasks', (game) => {
  const panel = game.shown(open(game, TASKS, 'hjjlTask'));
  game.player.did('summonTimes', 10);
  game.wait(300);
  const [first] = panel.listRwd.array;
  expect([first.canGet, panel.itemCount.nodes.count.text]).toEqual([true, `${game.player.count(TICKET)}`]);
  // Goals speak of money, and so do their numbers.
  game.player.paid(SIX_YUAN);
  game.wait(300);
  // The single payment moves the goal by its amount, to 6 of 30, and not by 1.
  expect(panel.listRwd.array.find(({ tpl }) => tpl.desc === '累计充值30元')).toMatchObject({ count: 6, need: 30 });
});
