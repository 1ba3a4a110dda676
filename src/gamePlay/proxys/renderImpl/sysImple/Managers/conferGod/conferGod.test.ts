import { onTestFinished } from 'vitest';
import { CardTool, GameAction, RDBinder, RDType, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { Client } from '#test/Client';
import { ConferBagTip } from './ConferBagTip';
import { ConferGodTips } from './ConferGodTips';
import { ALTAR, bestCopy, CORE, ConferOper, firstUnmet } from './conferRules';

const XIAN = 0;
const open = (game: Game) => {
  SysRef.homelandUpgrade.showView(ALTAR);
  game.wait(100);
  return game.shown(SysRef.conferGodManager);
};
/** Heroes of one camp whom nobody needs. */
const hire = (game: Game, ...forms: number[]): number[] =>
  forms.map((cardid, i) => {
    const cardonlyid = 900_000 + i;
    game.player.updateHero({ cardonlyid, cardid, lev: 80 });
    return cardonlyid;
  });
const place = (game: Game, index: number, onlyid: number): void => {
  SysRef.conferGodManager.reqOn(index, XIAN, onlyid);
  game.wait(100);
};

test('the first unmet condition keeps a place shut, and of copies the best counts', () => {
  const conditions = [
    { type: 4, value: 2 },
    { type: 2, value: 9 },
  ];
  const reached = { share: 1, total: 0, star: 0 };
  expect(firstUnmet(conditions, { ...reached, altar: 1 })).toBe(conditions[0]);
  expect(firstUnmet(conditions, reached)).toBe(conditions[1]);
  expect(firstUnmet(conditions, { ...reached, total: 9, altar: 2 })).toBeNull();
  const copies = [{ star: 9 }, { star: 11 }, { star: 11 }, { star: 10 }];
  expect(bestCopy(copies)).toBe(copies[2]);
});

test('the altar calls nobody before it opens', async () => {
  const isCalling = async (level: number): Promise<boolean> => {
    const client = await Client.start({ start: { level } });
    client.role.updateHero({ cardonlyid: 900_000, cardid: 100109, lev: 60 });
    client.wait(1000);
    return RDBinder.isOn(RDType.CONFER);
  };
  expect([await isCalling(94), await isCalling(95)]).toEqual([false, true]);
});

test('heroes on the altar strengthen their camp as the server counts it, and nobody uses them up', (game) => {
  const { player } = game;
  const { conferGodManager: altar } = SysRef;
  const [first, second, copy] = hire(game, 100109, 100309, 100109);
  game.wait(100);
  const page = open(game);
  const power = (id: number): number => Math.round(CardTool.getCard(id)!.Cp);
  const before = power(second);
  game.tap(page.box0);
  const picker = game.shown(ConferBagTip.getMe());
  picker.listCard.selectedIndex = picker.listCard.array.findIndex((card) => 'OnlyID' in card && card.OnlyID === first);
  game.tap(picker.btnSure);
  game.wait(200);
  const there = altar.at(XIAN, 1)!.onlyid;
  expect([[first, second, copy].includes(there), ConferBagTip.getMe().isOpen, altar.getAllStar(XIAN)]).toEqual([
    ...[true, false, 9],
  ]);
  expect(power(second)).toBeGreaterThan(before);
  expect(power(second)).toBe(Math.round(player.powerOf(second)));
  const card = CardTool.getCard(there)!;
  expect([altar.isUnSet(card), card.disOper(), player.workOf(there)]).toEqual([false, 9, 'altar']);

  // A copy brings stars, and nothing else.
  const rest = [first, second, copy].filter((id) => id !== there);
  const alone = altar.getAttrByCamp(XIAN);
  const twin = rest.find((id) => CardTool.getCard(id)!.Sign === card.Sign);
  if (twin) {
    place(game, 2, twin);
    expect([altar.getAllStar(XIAN), altar.getAttrByCamp(XIAN)]).toEqual([18, alone]);
    expect(power(second)).toBe(Math.round(player.powerOf(second)));
  }

  altar.isUnSet(card, true);
  game.confirm();
  game.wait(100);
  expect(altar.isUnSet(CardTool.getCard(there))).toBe(true);
});

test('who is too young, of another camp or before a shut place stays below', (game) => {
  const [young, stranger, ready] = hire(game, 100105, 200309, 100109);
  place(game, 1, young);
  place(game, 1, stranger);
  place(game, 5, ready);
  expect(SysRef.conferGodManager.heroesOf(XIAN)).toEqual([]);
  expect(game.messages()).toEqual(['这位英雄放不进这个位置', '这位英雄放不进这个位置', '这个位置还没有开放']);
  SysRef.sendRpcNotice('2.130', { mType: ConferOper.TAKE_OFF, index: 1, camp: XIAN, onlyid: ready });
  ConferGodTips.getMe().open(XIAN);
  expect(game.shown(ConferGodTips.getMe()).attributeList.array.length).toBeGreaterThan(5);
});

test('the core counts only as long as its camp has the stars for it', (game) => {
  const { player } = game;
  // The altar would need years for it.
  const row = player.table('mydb_fengshentai_tbl').find((each) => each['种族|d'] === XIAN && each['是否为阵眼|d'])!;
  const before = { ...row };
  onTestFinished(() => void Object.assign(row, before));
  Object.assign(row, { '解锁条件|s': '2_30' });
  const heroes = hire(game, 100111, 100111, 100111, 101111);
  for (const [i, onlyid] of heroes.entries()) place(game, i < 3 ? i + 1 : CORE, onlyid);
  const core = () => SysRef.conferGodManager.at(XIAN, CORE)?.isactive;
  const leave = (index: number): void => {
    const camp = XIAN;
    const onlyid = heroes[index - 1];
    SysRef.sendRpcNotice('2.130', { mType: ConferOper.TAKE_OFF, index, camp, onlyid });
    game.wait(100);
  };
  expect([game.messages(), core()]).toEqual([[], true]);
  leave(1);
  expect(core()).toBe(true);
  leave(2);
  expect(core()).toBe(false);
  expect(Math.round(CardTool.getCard(heroes[0])!.Cp)).toBe(Math.round(player.powerOf(heroes[0])));
  place(game, 1, heroes[0]);
  expect(core()).toBe(true);
});

test('the altar takes heroes who fight in line-ups', (game) => {
  const [hero] = hire(game, 100109);
  game.wait(100);
  game.player.updateTeam(0, { infos: [{ cardonlyid: hero, postype: 0 }] as never });
  game.wait(100);
  expect(CardTool.getCard(hero)!.disOper()).toBe(1);
  const page = open(game);
  game.tap(page.box0);
  const picker = game.shown(ConferBagTip.getMe());
  picker.listCard.selectedIndex = picker.listCard.array.findIndex((card) => 'OnlyID' in card && card.OnlyID === hero);
  game.tap(picker.btnSure);
  game.wait(200);
  expect(SysRef.conferGodManager.at(XIAN, 1)?.onlyid).toBe(hero);
});

test('who stands on the altar strengthens the camp after a new login, too', async (game) => {
  const [hero] = hire(game, 100109);
  place(game, 1, hero);
  await game.changeDevice();
  game.wait(1000);
  expect(Math.round(CardTool.getCard(hero)!.Cp)).toBe(Math.round(game.player.powerOf(hero)));
});

test('news of the altar lead to its building, not to an empty page', (game) => {
  GameAction.doAction(1096);
  game.wait(500);
  expect(game.shown(SysRef.conferGodManager)).toBeTruthy();
  expect([SysRef.homelandUpgrade.openType, SysRef.homelandUpgrade.nowLevelTpl]).toEqual([ALTAR, expect.anything()]);
});
