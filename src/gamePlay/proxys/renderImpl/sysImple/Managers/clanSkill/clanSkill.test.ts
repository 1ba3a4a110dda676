import { CardTool, SysRef } from '#game';
import { guildsOf } from '#sample';
import { expect, test } from '#test';
import { SkillResetTip } from './SkillResetTip';
import { SkillUpTip } from './SkillUpTip';
import { refusalOf } from './skillRules';

test('skills make the heroes of a job stronger as long as the player has a guild, and can be given back', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  game.wait(100);
  player.gain('6_100000|1_10000000|2_5000');
  const skills = game.open(SysRef.clanSkillManager);
  const hero = CardTool.getCards().find(({ Tpl }) => Tpl.job === 1)!;
  const lifeOf = () => CardTool.getAttrByJob(1).find(({ type }) => type === 1)?.value ?? 0;
  const power = () => player.teams[0].fightscore;
  expect([lifeOf(), hero.Tpl.job]).toEqual([0, 1]);
  const before = power();
  for (let i = 0; i < 7; i++) game.tap(skills.btnUP);
  expect([skills.labFloor.text, skills.labProgress.text, lifeOf() > 30]).toEqual(['第二层', '7/240', true]);
  expect(Number(power())).toBeGreaterThanOrEqual(Number(before));
  // The second page waits for the first.
  skills.tabType.selectedIndex = 1;
  expect([skills.tabType.selectedIndex, game.messages().at(-1)]).toEqual([0, '请先将基础技能全部提升至6层']);

  const jade = player.count(2);
  game.tap(skills.btnReset);
  const tip = game.shown(SkillResetTip.getMe());
  expect(tip.btnDone.disabled).toBe(true);
  game.wait(5500);
  const gold = player.count(1);
  game.tap(tip.btnDone);
  expect([jade - player.count(2), player.count(1) > gold, skills.labProgress.text]).toEqual([100, true, '0/240']);
});

test('eight floors open the first skill against other players, and a reset gives all of that page back', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  player.gain('6_1000000|1_100000000|2_5000|206009_100');
  game.wait(100);
  const skills = game.open(SysRef.clanSkillManager);
  for (let i = 0; i < 48; i++) game.tap(skills.btnUP);
  skills.tabType.selectedIndex = 1;
  game.wait(100);
  const books = player.count(206009);
  const levels = () => [...skills.listTrack.array, skills.boxSkill1.dataSource].map(({ lev }) => lev);
  for (const track of [0, 1, 2, 3]) {
    skills.listTrack.selectedIndex = track;
    game.tap(skills.btnUP);
  }
  game.tap(skills.boxSkill1);
  const tip = game.shown(SkillUpTip.getMe());
  game.tap(tip.btnUp);
  expect([levels(), tip.btnUp.label, books - player.count(206009)]).toEqual([[1, 1, 1, 1, 1], '提升', 15]);
  expect(player.display.normalclanskillinfo).toEqual([0, 48, 0, 0]);
  SkillUpTip.getMe().closeMe();

  game.tap(skills.btnReset);
  game.wait(5500);
  game.tap(game.shown(SkillResetTip.getMe()).btnDone);
  expect([levels(), skills.btnReset.visible, books - player.count(206009)]).toEqual([[0, 0, 0, 0, 0], false, 3]);
  game.closeRewards();

  // Who has no guild any more can't learn its skills.
  game.tap(skills.boxSkill1);
  game.shown(SkillUpTip.getMe());
  guildsOf(player).dissolve(player);
  game.wait(500);
  expect([SysRef.clanSkillManager, SkillUpTip.getMe()].map(({ isOpen }) => isOpen)).toEqual([false, false]);
});

test('who trains one job alone hears that the others must follow', (game) => {
  const { player } = game;
  guildsOf(player).found(player, '灯下客', '');
  player.gain('6_1000000|1_100000000');
  game.wait(100);
  const skills = game.open(SysRef.clanSkillManager);
  for (let i = 0; i < 61; i++) game.tap(skills.btnUP);
  expect([skills.labProgress.text, game.messages().at(-1)]).toEqual(['60/240', '请先将各职业的基础技能都点满5层']);
});

test('against other players a job needs floors, then its own levels, then those of two more jobs', () => {
  const levels = (steps: number, own: number, others: number) => ({
    steps: [steps, 0, 0, 0],
    levelOf: (job: number) => (job ? others : own),
  });
  const need = { job: 0, isPvp: true, floors: 6, own: 4, three: 2 };
  expect([
    refusalOf(need, levels(35, 9, 9)),
    refusalOf(need, levels(36, 3, 9)),
    refusalOf(need, levels(36, 4, 1)),
    refusalOf(need, levels(36, 4, 2)),
    refusalOf({ ...need, isPvp: false, floors: 1 }, levels(36, 4, 2)),
  ]).toEqual([76, 77, 78, 0, 75]);
});
