/*
 * Plays arts and looks of the main character through their panels, and feeds in server messages
 * where the timing or the content matters. Strength is compared with served, the server's own
 * figure, rounded because the client keeps fractions.
 */
import { CardTool, GOLD, SysRef } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';
import { served } from '#test/served';
import { skillsOf } from './ZhuJueDaofaSkillDetails';
import { ZhuJueLockTip } from './ZhuJueLockTip';

const BELL = 101;
const THUNDER = 106;
const COPY = 664020;
/**
 * Looked up anew at each call, so that a later reading does not rest on an older object.
 */
const hero = () => CardTool.getCards()[0];
/**
 * Opens the details directly from the known arts, without going through the list.
 */
const openArt = (game: Game, sign: number) => {
  const art = SysRef.zhujue._daofaInfo[sign];
  SysRef.zhujueDaofaDetail.openWithInfo(art);
  return game.shown(SysRef.zhujueDaofaDetail);
};

test('an art is learned from the list, and strengthens all heroes as the server says', (game) => {
  SysRef.zhujue.openDaoFa();
  const page = game.shown(SysRef.zhujue);
  const [first] = page.listDowInfo.array;
  // Not learned yet, but the dot shows that it can be.
  expect([first.act, first.tip]).toEqual([false, true]);
  const before = hero().Cp;
  game.tap(page.listDowInfo.cells[0]);
  const details = game.shown(SysRef.zhujueDaofaDetail);
  expect(details.btnRaise.label).toBe('激活');
  game.tap(details.btnRaise);
  // Exactly one request goes out, for the art that was tapped.
  expect(game.sent('3.52')).toEqual([{ index: first.sign, gradetype: 1 }]);
  expect(SysRef.zhujue._daofaInfo[first.sign].act).toBe(true);
  expect(hero().Cp).toBeGreaterThan(before);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
  // Whoever closes the panel at once hears of it all the same.
  SysRef.zhujueDaofaDetail.closeMe();
  expect(game.shown(ZhuJueLockTip.getMe()).labName.text).toBe(first.tpl.daofaName);
});

test('stages lead to stars, up to the last one', (game) => {
  game.player.gain(`${COPY}_9999|${GOLD}_9000000`);
  const details = openArt(game, BELL);
  const steps: string[] = [];
  // Ends when the actions disappear at the last step; the bound of 40 keeps a fault from looping
  // for ever.
  for (let i = 0; i < 40 && details.boxActions.visible; i++) {
    steps.push(details.btnRaise.label);
    game.tap(details.btnRaise);
    // Gives the announcement time to come, so that it can be closed before the next tap.
    game.wait(2000);
    ZhuJueLockTip.getMe().closeMe();
  }
  const { lev, star, tip } = SysRef.zhujue._daofaInfo[BELL];
  expect([lev, star, tip]).toEqual([0, 5, false]);
  // Four steps raise a star; the others carry different labels.
  expect(steps.filter((step) => step === '升星')).toHaveLength(4);
  expect(details.labLevel.text).toBe('5星5阶');
});

test('what is missing is named before anything is asked', (game) => {
  // Pays away the whole stock, whatever the player began with.
  game.player.pay(`${COPY}_${game.player.count(COPY)}`);
  const details = openArt(game, BELL);
  game.tap(details.btnRaise);
  // The client refuses by itself, so no request may leave.
  expect(game.sent('3.52')).toEqual([]);
  expect(game.messages()).toEqual(['道法抄本不足']);
});

test('the server tells of relics and arts at once: each keeps to its own', (game) => {
  const before = SysRef.zhujue._daofaInfo;
  // Index 3 is a relic and THUNDER an art. If the relic were taken for an art, a level 7 would
  // turn up among the others.
  game.receive('3.27', {
    infos: [
      { index: 3, lev: 7 },
      { index: THUNDER, lev: 2, star: 1 },
    ] as never[],
  });
  const { [THUNDER]: changed, ...others } = SysRef.zhujue._daofaInfo;
  expect([changed.act, changed.tpl.stage, changed.tpl.star]).toEqual([true, 2, 1]);
  // The empty array drops THUNDER from the old list, so both sides hold the same arts. Integer
  // keys come in ascending order, which makes the two lists comparable.
  expect(Object.values(others).map(({ lev }) => lev)).toEqual(
    Object.values(before).flatMap(({ lev, sign }) => (sign === THUNDER ? [] : lev)),
  );
});

test('some looks bring another skill', () => {
  const usual = skillsOf(BELL, 1);
  expect(usual.map(({ level }) => level)).toEqual([1, 2, 3, 4, 5, 6]);
  // Look 4 replaces the skill, so the first entry has another id than with look 1.
  expect(skillsOf(BELL, 4)[0].id).not.toBe(usual[0].id);
});

test('a look is activated with its item and worn, and strengthens heroes either way', (game) => {
  const LOOK = 3;
  const ITEM = 664030;
  game.player.gain(`${ITEM}_1`);
  const page = game.open(SysRef.zhujueSkin);
  const before = hero().Cp;
  // Found by its id, as the place in the list is not fixed here.
  page.listSkin.selectedIndex = page.listSkin.array.findIndex(({ tpl }) => tpl.id === LOOK);
  game.tap(page.btnAct);
  game.wait(100);
  // The one item gained above is used up.
  expect([SysRef.zhujueSkin.isAct(LOOK), game.player.count(ITEM)]).toEqual([true, 0]);
  // Checked before the look is put on: owning it is enough.
  expect(hero().Cp).toBeGreaterThan(before);
  expect(served(game, hero().OnlyID)).toBe(Math.round(hero().Cp));
  // It is announced; any tap goes on.
  game.tap(game.shown(SysRef.relicFashionActPanel));
  game.tap(page.btnWear);
  expect(SysRef.zhujueSkin.modelId).toBe(LOOK);
});

test('a step counts even if its panel was closed before the answer', (game) => {
  const art = SysRef.zhujue._daofaInfo[BELL];
  openArt(game, BELL);
  SysRef.zhujueDaofaDetail.closeMe();
  // The panel is already closed here, so the page's data must take the answer without it.
  game.receive('3.53', { thecode: 0, info: { index: BELL, lev: art.lev + 1, star: art.star } });
  expect(SysRef.zhujue._daofaInfo[BELL].lev).toBe(art.lev + 1);
});
