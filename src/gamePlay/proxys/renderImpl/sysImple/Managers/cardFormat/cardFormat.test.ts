import type { Sprite } from '#engine';
import type { Card } from '#game';
import { CardTool, MyLogicData, SysRef } from '#game';
import type { pbFormationUnitDB } from '#netData';
import type { Game } from '#test';
import { expect, test } from '#test';
import type { yingxiongbuzhenUI } from '#views';
import { CardFormatManager } from './CardFormatManager';
import { MultiFmtSumPanel } from './MultiFmtSumPanel';

const MINUTE = 60_000;
const idOf = (card: Card | null): number => card?.OnlyID ?? 0;
const cards = (): readonly Card[] => CardTool.getCards();
/** Those of different kinds. */
const kinds = (): Card[] => cards().filter((card, i, all) => all.findIndex(({ Sign }) => Sign === card.Sign) === i);
const placed = (units: readonly Partial<pbFormationUnitDB>[] = []): number[][] =>
  units.map(({ postype = 0, cardonlyid = 0 }) => [postype, cardonlyid]);

/** The server has this line-up: a hero for each place, 0 for none. */
function store(game: Game, type: number, ids: readonly number[]): void {
  const infos = ids.flatMap((cardonlyid, postype) =>
    cardonlyid ? [{ cardonlyid, belongtype: type, postype, fromonlyid: 0 }] : [],
  );
  game.player.updateTeam(type, { infos });
  game.wait(50);
}

function edit(game: Game, ...options: Parameters<typeof SysRef.cardFormatManager.openID>): yingxiongbuzhenUI {
  SysRef.cardFormatManager.openID(...options);
  return game.shown(SysRef.cardFormatManager);
}

function cellOf({ listCard }: yingxiongbuzhenUI, hero: Card): Sprite {
  const index = listCard.array.findIndex(({ card }) => card === hero);
  listCard.scrollTo(index);
  return listCard.getCell(index)!;
}

test('knows where heroes stand, and takes its power from the main line-up', (game) => {
  const [first, second] = cards().map(idOf);
  const unit = (cardonlyid: number, belongtype: number, postype: number) => ({ cardonlyid, belongtype, postype });
  const teams = Array.from({ length: 35 }, () => ({}));
  teams[0] = { fightscore: 4321, infos: [unit(second, 0, 4), unit(first, 0, 1)] };
  teams[10] = { infos: [unit(first, 10, 0)] };
  game.receive('7.1', { teams });
  const { cardFormatManager } = SysRef;
  expect(cardFormatManager.getFmtsByID(first)).toEqual([0, 10]);
  expect(cardFormatManager.getCardsOfType(0).map(idOf)).toEqual([first, second]);
  expect(Object.keys(cardFormatManager.getCardsOfType(0, true))).toEqual(['1', '4']);
  expect(cardFormatManager.getRelic(0)).toEqual({ pos1: 0, pos2: 0, pos3: 0 });
  expect(MyLogicData.getCP()).toBe(4321);
});

test('a tap brings a hero in and another takes it out; a line-up is saved once, and only when it changed', (game) => {
  const [one, two] = kinds();
  store(game, 1, [idOf(one)]);
  const panel = edit(game, 1);
  game.tap(cellOf(panel, two));
  expect(panel.box2.dataSource).toBe(two);
  game.tap(panel.box1);
  game.tap(panel.btnSave);
  game.tap(panel.btnSave);
  expect(game.sent('7.2').map(({ ftype, cardids }) => [ftype, placed(cardids)])).toEqual([[1, [[1, idOf(two)]]]]);
  expect(SysRef.cardFormatManager.getCardsOfType(1)).toEqual([two]);
});

test('a line-up whose save was lost with the line is saved when the player is back', (game) => {
  const [one, two] = kinds();
  store(game, 1, [idOf(one)]);
  const panel = edit(game, 1);
  game.tap(cellOf(panel, two));
  game.loseLine(true, 'up');
  game.tap(panel.btnSave);
  expect(game.player.teams[1].infos.length).toBe(1);
  game.messages();
  game.wait(MINUTE);
  expect([game.player.teams[1].infos.length, game.messages()]).toEqual([2, ['阵容已保存']]);
});

test('what is being edited outlasts a broken line', (game) => {
  const [one, two] = kinds();
  store(game, 1, [idOf(one)]);
  const panel = edit(game, 1);
  game.tap(cellOf(panel, two));
  game.loseLine();
  game.wait(MINUTE);
  game.tap(panel.btnSave);
  expect(placed(game.player.teams[1].infos).toSorted()).toEqual([
    [0, idOf(one)],
    [1, idOf(two)],
  ]);
});

test('who saves on leaving stays with what they edited when it is refused', (game) => {
  const [one, two] = kinds();
  const { cardFormatManager } = SysRef;
  let left = 0;
  store(game, 1, [idOf(one)]);
  const panel = edit(game, 1);
  game.tap(panel.box1);
  cardFormatManager.leaveFor(() => left++);
  game.confirm();
  expect([cardFormatManager.isOpen, left]).toEqual([true, 0]);
  game.tap(cellOf(panel, two));
  cardFormatManager.leaveFor(() => left++);
  game.confirm();
  expect([left, placed(game.player.teams[1].infos)]).toEqual([1, [[0, idOf(two)]]]);
});

test('a hero who gains a level meanwhile, or another line-up, changes nothing of what is being edited', (game) => {
  const [one, two, three] = kinds();
  store(game, 1, [idOf(one), idOf(two)]);
  const panel = edit(game, 1);
  game.tap(panel.box1);
  game.player.updateHero({ cardonlyid: idOf(two), lev: two.Level + 1 });
  game.player.strengthChanged(idOf(two));
  store(game, 0, [idOf(three)]);
  expect([panel.box1.dataSource, panel.box2.dataSource]).toEqual([null, two]);
});

test('a finger carries heroes from place to place, from the list, and out', (game) => {
  const [one, two, three] = kinds();
  store(game, 1, [idOf(one), idOf(two)]);
  const panel = edit(game, 1);
  const standing = () => [panel.box1, panel.box2, panel.box3, panel.box4].map(({ dataSource }) => dataSource);
  game.drag(panel.box1, panel.box2);
  expect(standing()).toEqual([two, one, null, null]);
  game.drag(panel.box1, panel.box4);
  expect(standing()).toEqual([null, one, null, two]);
  game.drag(cellOf(panel, three), panel.box2);
  expect(standing()).toEqual([null, three, null, two]);
  game.drag(panel.box4, panel.listCard);
  expect(standing()).toEqual([null, three, null, null]);
  // What isn't saved is forgotten; free slots for arts are worth a question.
  game.tap(panel.btnClose);
  game.confirm();
  expect([SysRef.cardFormatManager.isOpen, game.sent('7.2')]).toEqual([false, []]);
  edit(game, 1);
  expect(standing()).toEqual([one, two, null, null]);
});

test('refuses a second hero of a kind, and a line-up without heroes', (game) => {
  const [one] = cards();
  game.player.gain(`${one.CardID}_1`);
  game.wait(50);
  const twin = cards().find((card) => card !== one && card.Sign === one.Sign)!;
  store(game, 1, [idOf(one)]);
  const panel = edit(game, 1);
  game.messages();
  game.tap(cellOf(panel, twin));
  expect(game.messages()).toEqual(['同名英雄只能上阵一位']);
  // It may take the place of the other one.
  game.drag(cellOf(panel, twin), panel.box1);
  expect(panel.box1.dataSource).toBe(twin);
  game.tap(panel.box1);
  game.tap(panel.btnSave);
  expect(game.messages()).toEqual(['阵容中还没有英雄']);
  expect(game.sent('7.2')).toEqual([]);
});

test('a challenge starts once the line-up is saved, and a refused one does not', (game) => {
  const [one] = kinds();
  let fights = 0;
  const panel = edit(game, 0, () => fights++, null, true);
  game.tap(panel.btnAuto);
  expect(panel.box1.dataSource).not.toBe(null);
  game.receive('2.6', { maincmd: 7, subcmd: 3, code: 6, parm1: 0 });
  expect(fights).toBe(0);
  store(game, 0, [idOf(one)]);
  game.tap(panel.btnSave);
  expect([fights, SysRef.cardFormatManager.isOpen]).toEqual([1, false]);
  // The server counts as the editor does.
  expect(MyLogicData.getCP()).toBe(Math.round(one.Cp));
});

test('a dot tells when somebody stronger sits on the bench', (game) => {
  const weakest = kinds().toSorted((a, b) => a.Cp - b.Cp)[0];
  store(game, 0, [idOf(weakest)]);
  const panel = edit(game, 0);
  expect(panel.imgAutoTip.visible).toBe(true);
  game.tap(panel.btnAuto);
  expect(panel.imgAutoTip.visible).toBe(false);
  game.tap(panel.box1);
  expect(panel.imgAutoTip.visible).toBe(true);
  // Of one camp alone the button would take weaker ones.
  panel.tabBelong.selectedIndex = 1;
  expect(panel.imgAutoTip.visible).toBe(false);
});

test('teams of a group share their heroes, keep to their size and are saved together', (game) => {
  for (const type of [4, 5, 6]) store(game, type, []);
  const panel = edit(game, 4);
  for (const hero of kinds().slice(0, 3)) game.tap(cellOf(panel, hero));
  const first = [panel.box1, panel.box2, panel.box3].map(({ dataSource }) => dataSource);
  expect(first.map((card) => card !== null)).toEqual([true, true, false]);
  game.tap(panel.tabTeams.items[1]);
  // A hero of the other team moves over.
  game.tap(cellOf(panel, first[0]!));
  expect(panel.box1.dataSource).toBe(first[0]);
  game.tap(panel.btnSave);
  const [{ specialtype, teams = [] }] = game.sent('7.20');
  expect(specialtype).toBe(0);
  expect(teams.map(({ cardids }) => cardids.map(({ cardonlyid }) => cardonlyid))).toEqual([
    [0, idOf(first[1]), 0, 0, 0, 0],
    [idOf(first[0]), 0, 0, 0, 0, 0],
    [0, 0, 0, 0, 0, 0],
  ]);
  expect(SysRef.cardFormatManager.getCardsOfType(5)).toEqual([first[0]]);
});

test('two teams of a group change places', (game) => {
  const [one, two] = kinds();
  store(game, 4, [idOf(one)]);
  store(game, 5, [0, idOf(two)]);
  const panel = edit(game, 4);
  game.tap(panel.btnMutiSum);
  const summary = game.shown(MultiFmtSumPanel.getMe());
  game.tap(summary.listTeam.cells[0], 'btnDown');
  MultiFmtSumPanel.getMe().closeMe();
  expect([panel.box1.dataSource, panel.box2.dataSource]).toEqual([null, two]);
  game.tap(panel.btnSave);
  const { cardFormatManager } = SysRef;
  expect([4, 5].map((type) => cardFormatManager.getCardsOfType(type))).toEqual([[two], [one]]);
});

test("a mode's own editor begins with the main line-up, answers its own taps and saves its own line-up", (game) => {
  class Tribulation extends CardFormatManager {}
  const { cardFormatManager } = SysRef;
  const [one, two] = kinds();
  store(game, 0, [idOf(one)]);
  edit(game, 0);
  const own = Tribulation.getMe();
  own.openID(12);
  const panel = game.shown(own);
  expect([panel.box1.dataSource, panel.box2.dataSource]).toEqual([one, null]);
  game.tap(cellOf(panel, two));
  game.tap(panel.btnSave);
  const saved = [0, 1].map((pos) => [pos, idOf([one, two][pos])]);
  expect(game.sent('7.2').map(({ ftype, cardids }) => [ftype, placed(cardids)])).toEqual([[12, saved]]);
  expect(own.getDataByType(12).value[1]?.cardonlyid).toBe(idOf(two));
  expect([0, 12].map((type) => cardFormatManager.getCardsOfType(type))).toEqual([[one], [one, two]]);
});

test('a mode says which jobs may come, and lends heroes of others', (game) => {
  const [own] = kinds();
  const lent = CardTool.getNewCard(own.CardID);
  Object.assign(lent.Data, { onlyid: 900001 });
  lent.playerOnlyID = 77;
  const candiArr = [lent, ...kinds()];
  const { job } = own;
  store(game, 0, []);
  let panel = edit(game, 27, null, { candiArr, job: [job], isTakeOtherPlayerCard: true });
  game.messages();
  const other = kinds().find((card) => card.job !== job)!;
  game.tap(cellOf(panel, other));
  expect([game.messages(), panel.box1.dataSource]).toEqual([['本关禁止该职业上阵'], null]);
  game.tap(cellOf(panel, lent));
  expect(panel.box1.dataSource).toBe(lent);
  game.tap(panel.btnSave);
  expect(game.sent('7.2')[0].cardids?.[0].fromonlyid).toBe(77);
  panel = edit(game, 27, null, { candiArr });
  game.tap(cellOf(panel, lent));
  expect(panel.box1.dataSource).not.toBe(lent);
});

test('opponents may not see some teams of a group, and see those that must be seen', (game) => {
  for (const type of [21, 22, 23]) store(game, type, [0, 0, idOf(kinds()[type - 21])]);
  const panel = edit(game, 21);
  game.tap(panel.btnMutiSum);
  const { listTeam } = game.shown(MultiFmtSumPanel.getMe());
  game.messages();
  for (const cell of listTeam.cells.slice(0, 3)) game.tap(cell, 'btnHide');
  expect(game.messages()).toEqual(['隐藏队伍的数量不符合要求']);
  MultiFmtSumPanel.getMe().closeMe();
  game.tap(panel.btnSave);
  expect([21, 22, 23].map((type) => SysRef.cardFormatManager.isHide(type))).toEqual([true, true, false]);
});

test('a team that the player is hiding stays hidden when another line-up changes', (game) => {
  for (const type of [21, 22, 23]) store(game, type, [0, 0, idOf(kinds()[type - 21])]);
  const panel = edit(game, 21);
  game.tap(panel.btnMutiSum);
  game.tap(game.shown(MultiFmtSumPanel.getMe()).listTeam.cells[0], 'btnHide');
  store(game, 1, [idOf(kinds()[5])]);
  MultiFmtSumPanel.getMe().closeMe();
  game.tap(panel.btnSave);
  expect([21, 22, 23].map((type) => SysRef.cardFormatManager.isHide(type))).toEqual([true, false, false]);
});

test('five teams have a tab each, and a relic goes from team to team', (game) => {
  const panel = edit(game, 100001);
  expect(panel.tabTeams.items.filter(({ visible }) => visible)).toHaveLength(5);
  game.tap(panel.tabTeams.items[4]);
  const { cardFormatManager } = SysRef;
  expect(cardFormatManager.type_).toBe(100005);
  cardFormatManager.takeRelic(100001, 3);
  cardFormatManager.takeRelic(100005, 3, 1);
  expect([100001, 100005].map((type) => cardFormatManager.Relic1[type])).toEqual([0, 3]);
});

test('camps and battle arrays make the line-up stronger, for its editor and for the player', (game) => {
  const six = kinds()
    .filter(({ Camp }, _, all) => Camp === all[0].Camp)
    .slice(0, 4);
  store(game, 0, six.map(idOf));
  const alone = six.reduce((sum, { Cp }) => sum + Cp, 0);
  const panel = edit(game, 0);
  const powers = (): number[] => [
    Number(panel.labCP.text.replaceAll(',', '')),
    Math.round(SysRef.cardFormatManager.getCP(0)),
  ];
  const [withCamps] = powers();
  expect(withCamps).toBeGreaterThan(alone);
  expect(Math.abs(powers()[0] - powers()[1])).toBeLessThan(3);
  game.player.arrayLevel = 20;
  game.player.updateTeam(0, { zhenfatype: 1 });
  game.wait(100);
  expect(powers()[0]).toBeGreaterThan(withCamps);
  expect(Math.abs(powers()[0] - powers()[1])).toBeLessThan(3);
});

test('teams that change places stay within their size', (game) => {
  const six = kinds().slice(0, 6).map(idOf);
  store(game, 4, six.slice(0, 2));
  store(game, 5, six.slice(2, 6));
  edit(game, 4);
  SysRef.cardFormatManager.exchangeTeam(0, 1);
  SysRef.cardFormatManager.reqSave();
  game.wait(100);
  const standing = [4, 5].map((type) => game.player.teams[type].infos.map(({ cardonlyid }) => cardonlyid));
  expect(standing.map(({ length }) => length)).toEqual([2, 4]);
  expect(standing[1]).toEqual(expect.arrayContaining(six.slice(0, 2)));
});

test('what was edited is asked for before another screen takes its place', (game) => {
  const [one, two] = kinds();
  store(game, 1, [idOf(one)]);
  const panel = edit(game, 1);
  game.tap(cellOf(panel, two));
  let hasLeft = false;
  SysRef.cardFormatManager.leaveFor(() => (hasLeft = true));
  expect(hasLeft).toBe(false);
  game.confirm();
  game.wait(100);
  expect([hasLeft, game.player.teams[1].infos.length]).toEqual([true, 2]);
});

test('who was only shown the main line-up has edited nothing, until an art is chosen', (game) => {
  const { cardFormatManager } = SysRef;
  let left = 0;
  const leave = () => cardFormatManager.leaveFor(() => left++);
  store(game, 0, [idOf(kinds()[0])]);
  store(game, 1, []);
  expect(edit(game, 1).box1.dataSource).toBe(kinds()[0]);
  leave();
  expect(left).toBe(1);
  edit(game, 1);
  cardFormatManager.freshSaveDaoFa({ id: cardFormatManager.getBagFreeDaoFa()[0].sign }, 0);
  leave();
  expect(left).toBe(1);
  game.confirm();
  game.wait(100);
  expect([left, game.player.teams[1].infos.length]).toEqual([2, 1]);
});

test('who leaves a free place for an art is still asked whether to keep those that were chosen', (game) => {
  const { cardFormatManager } = SysRef;
  store(game, 1, [idOf(kinds()[0])]);
  const panel = edit(game, 1);
  const [art] = cardFormatManager.getBagFreeDaoFa();
  cardFormatManager.freshSaveDaoFa({ id: art.sign }, 0);
  game.tap(panel.btnClose);
  game.confirm();
  game.confirm();
  game.wait(100);
  expect([cardFormatManager.isOpen, game.player.teams[1].godweapons?.pos1]).toEqual([false, art.sign]);
});

test('who leaves is also asked for the arts of a team that doesn’t show', (game) => {
  const { cardFormatManager } = SysRef;
  store(game, 4, [idOf(cards()[0])]);
  const panel = edit(game, 4);
  const [art] = cardFormatManager.getBagFreeDaoFa();
  cardFormatManager.freshSaveDaoFa({ id: art.sign }, 0);
  panel.tabTeams.selectedIndex = 1;
  game.tap(panel.btnClose);
  game.confirm();
  game.confirm();
  game.wait(100);
  expect([cardFormatManager.isOpen, game.player.teams[4].godweapons?.pos1]).toEqual([false, art.sign]);
});

test('a team that was only hidden is asked for, too', (game) => {
  const three = kinds().slice(0, 3).map(idOf);
  for (const [i, hero] of three.entries()) store(game, 4 + i, [hero]);
  edit(game, 4);
  SysRef.cardFormatManager.switchHide(1);
  SysRef.cardFormatManager.leaveFor(() => {});
  game.confirm();
  game.wait(100);
  expect([4, 5, 6].map((type) => game.player.teams[type].ishide)).toEqual([false, true, false]);
});

test('a line-up takes no battle array that is not active', (game) => {
  const { infos } = game.player.teams[0];
  const cardids = infos.map(({ cardonlyid, postype }) => ({ cardonlyid, postype }));
  const ask = (zhenfatype: number) => {
    SysRef.sendRpcNotice('7.2', { ftype: 0, cardids, zhenfatype, beautyplanid: 0, guardianspiritid: -1 });
    game.wait(500);
    return game.messages();
  };
  expect([ask(3), ask(0)]).toEqual([['该战阵尚未激活'], []]);
});

test('the server refuses what the editor never sends', (game) => {
  const { player } = game;
  const [one, two] = kinds().map(idOf);
  const unit = (cardonlyid: number, postype: number) => ({ cardonlyid, postype });
  const answer = () => {
    game.wait(500);
    return game.messages().at(-1);
  };
  const alone = (ftype: number, hero = one) => {
    SysRef.sendRpcNotice('7.2', { ftype, cardids: [unit(hero, 0)], zhenfatype: 0 });
    return answer();
  };
  const together = (...cardids: ReturnType<typeof unit>[]) => {
    SysRef.sendRpcNotice('7.20', { specialtype: 4, teams: [{ cardids }, { cardids: [] }, { cardids: [] }] });
    return answer();
  };
  // None, a team of a group, and one of the map war.
  expect([alone(-1), alone(24), alone(36)]).toEqual(Array(3).fill('阵容类型有误，请重试'));
  expect([together(unit(one, 2), unit(two, 2)), together(unit(one, 6))]).toEqual(
    Array(2).fill('这样的阵容现在无法保存'),
  );
  expect(together(unit(one, 2), unit(two, 3))).toBe('阵容已保存');

  // Six line-ups of six others each.
  for (let type = 1; type <= 6; type++) {
    const infos = Array.from({ length: 6 }, (_, i) => ({ ...unit(900_000 + 6 * type + i, i), belongtype: type }));
    player.updateTeam(type, { infos: infos as pbFormationUnitDB[] });
  }
  const free = cards().find(({ OnlyID }) => !SysRef.cardFormatManager.isInTeam(OnlyID));
  expect(alone(10, idOf(free!))).toBe('上阵英雄总数已达上限');
});
