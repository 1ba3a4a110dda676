/*
 * Plays the skill panel against the sample server. Requests come from taps or straight from
 * sendRpcNotice, and game.wait lets the answers arrive before the hero, the bag or the player's
 * counts are read. Heroes are picked by Star, because that decides which places are open.
 */
import { vi } from 'vitest';
import { CardTool, SysRef } from '#game';
import { expect, test } from '#test';
import { SkillReset } from './SkillReset';

test('a hero learns a skill, raises it and gives it back', (game) => {
  const pages = () => game.player.count(206009);
  game.player.gain('206009_200');
  const before = pages();
  const { cardSkill, cardMain } = SysRef;
  const hero = CardTool.getCards().find(({ Star }) => Star >= 5)!;
  cardMain.openCard(hero);
  cardSkill.openMe();
  const panel = game.shown(cardSkill);
  const power = hero.Cp;
  game.tap(panel.btnLearn);
  const [learned] = hero.tskill;
  const other = panel.listSkill.array.find(({ baseInfo }) => baseInfo?.id !== learned.skillid)?.baseInfo?.id;
  // As another device would ask that still sees the place empty.
  SysRef.sendRpcNotice('3.97', { cardonlyid: hero.OnlyID, pos: 0, itemid: other });
  game.wait(100);
  // The place is taken by now, so the sample answers 4 and the first skill stays.
  expect(hero.tskill[0].skillid).toBe(learned.skillid);
  game.tap(panel.btnUp);
  game.wait(100);
  // The 60 pages are those of levels 1 and 2 together, as they were counted before learning.
  expect([hero.tskill[0].lev, before - pages(), hero.Cp > power]).toEqual([2, 60, true]);
  game.tap(panel.btnReset);
  game.tap(game.shown(SkillReset.getMe()).btnSure);
  game.wait(100);
  // The reset returns the pages of both levels, so their number is the same as before learning.
  expect([hero.tskill[0].skillid, pages(), panel.btnLearn.visible]).toEqual([0, before, true]);
});

test('what is forgotten and learned again counts once for the ranking and for achievements', (game) => {
  const { player } = game;
  player.gain('206009_200|701001_1000000');
  const cardonlyid = CardTool.getCards().find(({ Star }) => Star >= 5)!.OnlyID;
  const learn = () => {
    SysRef.sendRpcNotice('3.97', { cardonlyid, pos: 0, itemid: 300100 });
    game.wait(100);
    return [player.done('skillUp'), player.done('skillScore'), player.done('skillLearn')];
  };
  expect(learn()).toEqual([1, 1, 1]);
  SysRef.sendRpcNotice('3.98', { cardonlyid, pos: 0 });
  // Each learning counts as skillUp, but the sum of levels only reaches its old peak of 1 and the
  // hero has had this lesson before.
  expect(learn()).toEqual([2, 1, 1]);
  SysRef.sendRpcNotice('3.99', { cardonlyid, pos: 0 });
  game.wait(100);
  // Level 2 lifts the sum above its peak, so the score counts once more.
  expect(player.done('skillScore')).toBe(2);
});

test('a place that the hero lacks the stars for says so', (game) => {
  const { cardSkill, cardMain } = SysRef;
  cardMain.openCard(CardTool.getCards().find(({ Star }) => Star < 7)!);
  cardSkill.openMe();
  const panel = game.shown(cardSkill);
  game.tap(panel.listPlace.cells[1]);
  expect([panel.labClosed.text, panel.boxOpen.visible]).toEqual(['英雄达到7星解锁', false]);
});

test('a dot marks the place whose next level the player can pay for', (game) => {
  const { cardMain, cardSkill } = SysRef;
  const CHEAP = 300101;
  const DEAR = 300103;
  const hero = CardTool.getCards().find(({ Star }) => Star >= 7)!;
  game.player.gain('206009_35');
  // Leaves exactly 35 pages: the gain before makes sure of that many, and what is above is paid
  // away.
  game.player.pay(`206009_${game.player.count(206009) - 35}`);
  // Only the getter is replaced, so no pages go into learning the two. With 35 pages the next
  // level of CHEAP can be paid, that of DEAR can't.
  vi.spyOn(hero, 'tskill', 'get').mockReturnValue([DEAR, CHEAP].map((skillid) => ({ skillid, lev: 1 })) as never);
  cardMain.openCard(hero);
  cardSkill.openMe();
  const { cells } = game.shown(cardSkill).listPlace;
  expect(cells.map(({ nodes }) => nodes.dot.visible)).toEqual([false, true]);
});
