import { AdvFmtType, CardTool, SysRef } from '#game';
import { FullLine } from '#sample';
import { expect, test } from '#test';

const RUN = AdvFmtType.GOD_RIFT;

test('heroes keep their wounds in the line-up of a run, and who has fallen leaves it', (game) => {
  const { advFmtManager } = SysRef;
  const line = new FullLine(game.player, RUN);
  const [one, two] = CardTool.getCards().filter(
    ({ Sign }, i, all) => all.findIndex((card) => card.Sign === Sign) === i,
  );
  let saved = 0;
  advFmtManager.open4Fmt(RUN, [one, two], () => saved++, {}, null, true);
  const panel = game.shown(advFmtManager);
  game.tap(panel.btnAuto);
  game.tap(panel.btnSave);
  game.wait(100);
  expect([saved, advFmtManager.isOpen, line.heroes.toSorted()]).toEqual([1, false, [one.OnlyID, two.OnlyID].sort()]);

  line.lives = new Map([
    [one.OnlyID, 0.25],
    [two.OnlyID, 0],
  ]);
  line.tell();
  game.wait(50);
  const wounds = advFmtManager.getCardsOfType(RUN, false, true).map(({ OnlyID, ext }) => [OnlyID, ext?.hprate]);
  expect(new Map(wounds as [number, number][])).toEqual(
    new Map([
      [one.OnlyID, 2500],
      [two.OnlyID, 0],
    ]),
  );
  expect(SysRef.cardFormatManager.getCardsOfType(RUN)).toEqual([]);

  advFmtManager.open4Fmt(RUN, [one, two]);
  game.shown(advFmtManager);
  expect(panel.listCard.array.map(({ life, placed }) => [life, placed])).toContainEqual([0, false]);
  game.tap(panel.listCard.cells.find(({ dataSource }) => dataSource?.card === two)!);
  expect(game.messages()).toContain('倒下的英雄无法上阵');
  game.tap(panel.btnSave);
  game.wait(50);
  expect([line.heroes, line.canFight]).toEqual([[one.OnlyID], true]);
  // A line-up of those who are gone would only lose.
  game.player.removeHeroes([one.OnlyID]);
  expect(line.canFight).toBe(false);
});

test('the server refuses what a run does not allow', (game) => {
  const { player } = game;
  const line = new FullLine(player, RUN, { level: 1000 });
  const [hero] = player.heroes.keys();
  const save = (formationtype: number, cardonlyid: number, cardpos = 0) => {
    SysRef.advFmtManager.sendRpcNotice('7.4', {
      formationtype,
      setinfos: [{ playeronlyid: player.id, cardonlyid, cardpos }],
    });
    game.wait(50);
    return game.messages().at(-1);
  };
  expect([save(5, hero), save(RUN, 999), save(RUN, hero, 9), save(RUN, hero)]).toEqual([
    '阵容类型有误，请重试',
    '英雄不存在，请重新布阵',
    '站位有误，请重新布阵',
    '英雄等级不足',
  ]);
  expect(line.heroes).toEqual([]);
});

test('a hero whom the level crystal lifts is old enough for a run', (game) => {
  const { player } = game;
  const line = new FullLine(player, RUN, { level: 30 });
  const young = [...player.heroes.keys()].at(-1)!;
  player.updateHero({ cardonlyid: young, lev: 1, insqua: 0 });
  player.updateTeam(0, { infos: [] });
  SysRef.sendRpcNotice('58.1', { type: 2, place: 0, hero: young });
  game.wait(100);
  SysRef.advFmtManager.open4Fmt(RUN);
  const panel = game.shown(SysRef.advFmtManager);
  SysRef.advFmtManager.addCard(CardTool.getCard(young)!);
  game.tap(panel.btnSave);
  game.wait(100);
  expect([game.messages(), line.heroes]).toEqual([['阵容已保存'], [young]]);
});

test('beauties accompany the line-up of a run by the plan that was chosen', (game) => {
  const { advFmtManager } = SysRef;
  const line = new FullLine(game.player, RUN);
  advFmtManager.open4Fmt(RUN);
  const panel = game.shown(advFmtManager);
  game.tap(panel.btnAuto);
  advFmtManager.setBeauty(advFmtManager.type_, 2);
  game.tap(panel.btnSave);
  game.wait(100);
  expect([line.terms.line?.beautyplan, advFmtManager.getBeauty(advFmtManager.type_)]).toEqual([2, 2]);
});

test('whoever serves another hero by now sits out the run, and is back when free', (game) => {
  const { player } = game;
  const line = new FullLine(player, RUN);
  const [hero, { cardonlyid: deputy }, { cardonlyid: other }] = player.heroes.values();
  const setinfos = [deputy, other].map((cardonlyid, cardpos) => ({ playeronlyid: player.id, cardonlyid, cardpos }));
  SysRef.advFmtManager.sendRpcNotice('7.4', { formationtype: RUN, setinfos });
  game.wait(50);
  const fighting = () => line.terms.line!.infos.map(({ cardonlyid }) => cardonlyid);
  const before = fighting();
  hero.sisterInfos = [{ itemid: 0, itemcount: deputy }];
  const without = fighting();
  hero.sisterInfos = [];
  expect([before, without, fighting()]).toEqual([[deputy, other], [other], [deputy, other]]);
});
