import { CardTool, RDBinder, RDType, SysRef } from '#game';
import { guildsOf } from '#sample';
import { expect, test } from '#test';
import { canUpgradeStar, heroCosts } from './guardianRules';

const HOUR = 3_600_000;
const STARS = 1;

test('a donation wakes a guardian: all heroes are stronger for a day, and it goes into battle', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  game.wait(100);
  const [hero] = CardTool.getCards();
  const lifeOf = () => CardTool.getBounsAttrByID(hero.OnlyID).find(({ type }) => type === 1)?.value ?? 0;
  const asleep = lifeOf();
  expect([SysRef.selectGuardianTip.isActGuardian(), asleep > 0]).toEqual([false, true]);
  player.did('guildDonate');
  game.wait(100);
  expect([SysRef.selectGuardianTip.isActGuardian(), lifeOf() > asleep]).toEqual([true, true]);

  player.gain('658260_100|658261_10');
  const spirits = game.open(SysRef.clanGuardian);
  const level = spirits.labLev.text;
  game.tap(spirits.btnUplev);
  expect([level, spirits.labLev.text].map((text) => text.split('　')[0])).toEqual(['0级', '1级']);

  SysRef.selectGuardianTip.open({ man: SysRef.cardFormatManager, fmtType: 0 });
  const picker = game.shown(SysRef.selectGuardianTip);
  game.tap(picker.listGuardian.getCell(0)!);
  expect(SysRef.cardFormatManager.guardianId).toBe(1);
  player.updateTeam(0, { guardianspiritid: 1 });
  const isGray = () => {
    SysRef.cardFormatManager.openID(0);
    const { imgGuardian } = game.shown(SysRef.cardFormatManager);
    SysRef.cardFormatManager.closeMe();
    return imgGuardian.gray;
  };
  expect(isGray()).toBe(false);
  game.wait(86_400_000);
  expect(isGray()).toBe(true);
  expect([SysRef.selectGuardianTip.isActGuardian(), lifeOf()]).toEqual([false, expect.any(Number)]);
});

test('doing the same again the next day keeps a guardian awake for another one', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  player.did('guildDonate');
  game.wait(23 * HOUR);
  player.did('guildDonate');
  game.wait(2 * HOUR);
  expect(SysRef.selectGuardianTip.isActGuardian()).toBe(true);
});

test('a star costs a hero that the player chooses, and takes a level', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  player.gain('658260_100000|658261_10|100305_1');
  game.wait(100);
  const page = game.open(SysRef.clanGuardian);
  page.tabSASys.selectedIndex = STARS;
  const star = () => {
    game.tap(page.bthStar);
    return [page.labLev.text, CardTool.getCards().length - heroes];
  };
  const heroes = CardTool.getCards().length;
  game.messages();
  expect([star(), game.messages()]).toEqual([['0级　0星', 0], ['守护灵达到20级后才能升星']]);
  page.tabSASys.selectedIndex = 0;
  for (let i = 0; i < 20; i++) game.tap(page.btnUplev);
  page.tabSASys.selectedIndex = STARS;
  expect([star(), game.messages().at(-1)]).toEqual([['20级　0星', 0], '道具不足']);
  game.tap(page.listCardStar.getCell(0)!);
  const picker = game.shown(SysRef.cardStarBag);
  game.tap(picker.btnAuto);
  game.tap(picker.btnSure);
  game.wait(300);
  expect(star()).toEqual(['20级　1星', -1]);
});

test('a guardian stands behind the line-up that names it, and helps every fourth round', ({ player }) => {
  guildsOf(player).found(player, '灯下客', '');
  player.updateTeam(0, { guardianspiritid: 1 });
  expect(player.battle({ insid: 65_846_001 }).record.leftgs ?? []).toEqual([]);
  player.did('guildDonate');
  // Every other record is packed.
  const { leftgs, newrounds } = [0, 1]
    .map(() => player.battle({ insid: 65_846_001 }).record)
    .find((record) => record.newrounds)!;
  const [guardian] = leftgs!;
  const acts = newrounds!.rounds!.map(({ allaction }) =>
    allaction!.actions!.some(({ tmpid }) => tmpid === guardian.itemcount),
  );
  expect([guardian.itemid, ...acts.slice(0, 4)]).toEqual([1, true, false, false, false]);
});

test('heroes of any camp are not counted twice', () => {
  expect(heroCosts('1_5_1|2_5_1|1_5_2')).toEqual([
    { camp: 1, star: 5, count: 3 },
    { camp: 2, star: 5, count: 1 },
  ]);
  const held = (count: number) => () => count;
  expect([
    canUpgradeStar('', held(9)),
    canUpgradeStar('-1_5_2|1_5_1', held(2)),
    canUpgradeStar('-1_5_2|1_5_1', held(3)),
  ]).toEqual([...[false, false, true]]);
});

test('whoever joins a guild sees at once that a guardian can rise, and nothing of it once they have left', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  player.gain('658260_100|658261_10');
  game.wait(500);
  const waits = () => {
    game.wait(1500);
    return RDBinder.isOn(RDType.CLAN_GUARDIAN);
  };
  const before = waits();
  guilds.found(player, '灯下客', '');
  const inside = waits();
  guilds.leave(player);
  expect([before, inside, waits()]).toEqual([false, true, false]);
});
