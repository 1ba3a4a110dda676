/*
 * Plays the tower through its panels, against a sample server in the same process. The helpers at
 * the top take a fresh player from the empty camp to the first floor won, and most tests go on
 * from there. They tap buttons, move the clock and then compare panels, sent messages and letters.
 * Since the clock is the game's own, hours and whole seasons pass in one call.
 */
import { onTestFinished, vi } from 'vitest';
import { ChlgFailPanel, ItemGetPanel, StrTools, SysRef, Time, UIStage } from '#game';
import type { Player } from '#sample';
import { guildsOf, postOf, relationsOf } from '#sample';
import type { Game } from '#test';
import { expect, join, test } from '#test';
import { OverLordChlgPanel } from './OverLordChlgPanel';
import { OverLordPagodaCha } from './OverLordPagodaCha';
import { PagodaAsk } from './pagodaRules';

/**
 * In milliseconds, as game.wait takes them, while the pleas' timeval counts seconds.
 */
const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const TOP_FLOOR = 65228100;
const tower = () => SysRef.overlordPagoda;
const win = () => OverLordChlgPanel.getMe();
const lettersTo = (player: Player): string[] =>
  postOf(player)
    .of(player)
    .map(({ title }) => title);

/** Ends the battle on the screen. */
const skip = (game: Game): void => {
  // Lets the battle get under way before it is ended, and then gives the result time to appear.
  game.wait(3000);
  SysRef.combatChlgManager.checkFinishChlg();
  game.wait(100);
};

/** Buys the first heroes on the shelf, always the same ones. */
const buy = (game: Game, count: number): void => {
  // Pinned only while the shelf is refilled, so that the same heroes are offered in each run;
  // everything after it draws at random again.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.4);
  const shop = game.open(SysRef.overlordHeroShop);
  game.tap(shop.btnRefresh);
  game.wait(200);
  random.mockRestore();
  for (let i = 0; i < count; i++) game.tap(shop.listShop.getCell(i)!, 'btnBuy');
  game.tap(shop.btnClose);
};

/**
 * Needs the editor to be on its way to the screen already, and leaves the skills to the caller.
 */
const lineUp = (game: Game): void => {
  const editor = game.shown(SysRef.overlordPagodaFmt);
  game.tap(editor.btnAuto);
  game.tap(editor.btnSave);
};

/**
 * Counts what game.sent hands over. Tests that care only for later challenges call game.sent once
 * beforehand to drop the earlier ones.
 */
const challenges = (game: Game): number =>
  game.sent('31.173').filter(({ nType }) => nType === PagodaAsk.CHALLENGE).length;

/** From the empty camp to the first floor won. */
const begin = (game: Game): void => {
  // The camp has no heroes yet, so this challenge is refused. The second one, after the purchases,
  // leads to the line-up, and saving the skills sends the third without another tap.
  game.tap(game.open(tower()).btnCha);
  game.wait(100);
  buy(game, 6);
  game.tap(game.shown(tower()).btnCha);
  lineUp(game);
  game.tap(game.shown(SysRef.overlordSkill).btnSave);
  skip(game);
  game.shown(win());
};

test('skills are chosen for a full team, and the button says so until there is one', (game) => {
  game.tap(game.open(tower()).btnSkill);
  // The panel has to stay closed as well; the message alone would not show that.
  expect([game.messages(), SysRef.overlordSkill.isOpen]).toEqual([['请先布好塔中阵容'], false]);
});

test('a door leads to the contest, and its tabs lead back', (game) => {
  game.tap(game.open(tower()).btnContest);
  game.wait(100);
  const { tabTask } = SysRef.overlordPagodaMan.UI;
  // The tabs are seen only in the contest, where they are the way back.
  expect([SysRef.trugaChapion.isOpen, tower().isOpen, tabTask.visible]).toEqual([true, false, true]);
  game.tap(tabTask.items[0]);
  game.wait(100);
  expect([SysRef.trugaChapion.isOpen, tower().isOpen, tabTask.visible]).toEqual([false, true, false]);
});

test('the floor has a button of its own while a drawer hides the large one', (game) => {
  const { btnHeroShop, listTower } = game.open(tower());
  // Counts over all cells, so a button on more than one floor would fail the test too.
  const buttons = () => listTower.cells.filter(({ nodes }) => nodes.btnCha.visible).length;
  const before = buttons();
  game.tap(btnHeroShop);
  game.wait(100);
  expect([before, buttons()]).toEqual([0, 1]);
});

test('a refused challenge leads to heroes, line-up and skills, then goes out by itself', (game) => {
  const jade = game.player.count(701002);
  begin(game);
  // Two taps and the one that went out by itself.
  expect(challenges(game)).toBe(3);
  expect(game.player.lastFights[0].record.leftfightscore).toBe(SysRef.overlordSkill.power);
  // Nine tries are left after one floor, so the two refused challenges have cost none.
  expect([tower().floor, tower().leftplaynum, game.player.count(701002) - jade]).toEqual([1, 9, 15]);
  // Comes to 405: what is left after the shopping, with the coins of the won floor added.
  expect(SysRef.overlordHeroShop.haveResVal()).toBe(800 - 600 + 205);
  win().closeMe();

  // Who goes home in the middle of a battle hears what it has brought.
  game.tap(game.shown(tower()).btnCha);
  // The player leaves while the battle still runs, so its gains have to show in the general reward
  // panel instead of the tower's own.
  game.wait(3000);
  SysRef.funEntranceManager.changeUI2HomeMode(true);
  SysRef.combatChlgManager.endBattles();
  expect(game.shown(ItemGetPanel.getMe()).listItem.array.length).toBeGreaterThan(0);
  game.closeRewards();
  game.open(tower());
  // Empties the list of sent messages, so that the counts below start from zero.
  game.sent('31.173');

  // Whoever edits by themselves fights when they want to.
  const camp = game.shown(tower());
  game.tap(camp.btnSkill);
  game.tap(game.shown(SysRef.overlordSkill).btnSave);
  // The skills were opened by hand and not by a refused challenge, so saving them must not start a
  // battle.
  expect([SysRef.overlordSkill.isOpen, challenges(game)]).toEqual([false, 0]);
  game.tap(camp.btnPrefab);
  game.tap(game.shown(SysRef.overlordDefault).btnSave);
  game.tap(game.shown(SysRef.overlordSkill).btnSave);
  // A detour through a preset page changes nothing about that.
  expect([SysRef.overlordSkill.isOpen, challenges(game)]).toEqual([false, 0]);
});

test('who wants to help and lacks skills helps once they are chosen, and fights for no floor of their own', (game) => {
  begin(game);
  win().closeMe();
  const { overlordHeroShop, overlordPagodaBag, overlordPagodaFmt, overlordSkill } = SysRef;
  const shop = game.open(overlordHeroShop);
  // Needs a hero who joins the bag as a new one; one that merely raised a star would leave nobody
  // to swap in.
  const offer = shop.listShop.cells.find(({ dataSource }) => dataSource?.fate === 'joins' && dataSource.cnt > 0)!;
  game.tap(offer, 'btnBuy');
  game.tap(game.shown(tower()).btnFmt);
  const [first] = overlordPagodaFmt.getTeams();
  // The newcomer has no saved skills, which is what makes the team unfit to help.
  const other = [...overlordPagodaBag.bag.values()].find(({ OnlyID }) => !overlordPagodaFmt.isInOverlordTeam(OnlyID))!;
  overlordPagodaFmt.delCard(first!);
  overlordPagodaFmt.addCard(other);
  game.tap(game.shown(overlordPagodaFmt).btnSave);
  // Goes back without saving, so the skills are still missing when help is offered.
  game.tap(game.shown(overlordSkill).btnFanhui);
  game.tap(game.shown(tower()).btnAssist);
  game.tap(game.shown(SysRef.overlordAssist).listAssist.getCell(0)!, 'btnAssist');
  game.sent('31.173');
  game.tap(game.shown(overlordSkill).btnSave);
  // The wish to help is remembered while skills are chosen. A CHALLENGE in this list would mean
  // that the panel took it for a climb of one's own.
  expect(game.sent('31.173').map(({ nType }) => nType)).toEqual([PagodaAsk.ASSIST]);
});

test('skills that were chosen and not saved are forgotten', (game) => {
  begin(game);
  win().closeMe();
  const { overlordSelectSkill: choice, overlordSkill } = SysRef;
  game.tap(game.shown(tower()).btnSkill);
  const panel = game.shown(overlordSkill);
  const { skill } = panel.listCardSkill.array[0];
  game.tap(panel.listCardSkill.getCell(0)!, 'btnOnClick');
  const { btnSave, listSkill } = game.shown(choice);
  // Any skill but the present one will do, as long as the change can be seen.
  choice.skillId = listSkill.array.find(({ dwBaseId }) => dwBaseId !== skill)!.dwBaseId;
  game.tap(btnSave);
  expect(panel.listCardSkill.array[0].skill).not.toBe(skill);
  // Leaves by the back button, so the choice never reaches the server.
  game.tap(panel.btnFanhui);
  game.tap(game.shown(tower()).btnSkill);
  // Opened anew, the panel shows the saved skill again.
  expect(game.shown(overlordSkill).listCardSkill.array[0].skill).toBe(skill);
});

test('helping somebody brings points and nothing else, a few times a day', (game) => {
  begin(game);
  win().closeMe();
  expect(game.shown(tower()).imgAssistTip.visible).toBe(true);
  // Floor, tries and coins are noted first, because help must leave all three as they are.
  const before = [tower().floor, tower().leftplaynum, SysRef.overlordHeroShop.haveResVal()];
  const hall = game.open(SysRef.overlordAssist);
  expect(hall.labCnt.text).toBe('5');
  const [{ timeval }] = hall.listAssist.array;
  game.wait(60_000);
  SysRef.overlordAssist.updataSelectIndex(1, SysRef.overlordAssist.rate);
  // A minute of waiting takes 60 seconds off the plea once the list is read again.
  expect(hall.listAssist.array[0].timeval).toBe(timeval - 60);
  game.tap(hall.listAssist.getCell(0)!, 'btnAssist');
  skip(game);
  const result = game.shown(win());
  expect([result.listRwd.array, result.rwdTitle.text]).toEqual([[], '帮了一把']);
  expect([tower().floor, tower().leftplaynum, SysRef.overlordHeroShop.haveResVal()]).toEqual(before);
  win().closeMe();
  expect(game.shown(SysRef.overlordAssist).labCnt.text).toBe('4');
  SysRef.overlordAssist.closeMe();
  const ranking = game.open(SysRef.overlordRank);
  // The points have risen, while index still names floor 1.
  expect(ranking.boxMy.dataSource).toMatchObject({ playVal: 20, index: 1, headframeid: 1 });
});

test('when the pleas of robots run out, others ask, also while the hall is open', (game) => {
  begin(game);
  win().closeMe();
  const { listAssist } = game.open(SysRef.overlordAssist);
  const [{ timeval }] = listAssist.array;
  // Five seconds beyond the end of the first plea, with the hall open all the while.
  game.wait(1000 * timeval + 5000);
  // More than 3600 seconds left means that this is a new plea and not the one that just ran out.
  expect(listAssist.array[0]?.timeval).toBeGreaterThan(HOUR / 1000);
});

test('friends hear of a plea, and whoever answers it wins the floor for the other', (game) => {
  begin(game);
  win().closeMe();
  game.shown(tower());
  const friend = join(game, '困在塔里');
  // Has to come before the plea, whose letter goes out when it is made.
  relationsOf(game.player).befriend(game.player, friend.player);
  friend.ask('31.173', { nType: PagodaAsk.HELP_ME });
  game.wait(100);
  expect(lettersTo(game.player)).toContain('有人困在塔里');
  game.tap(game.shown(tower()).btnAssist);
  const { listAssist } = game.shown(SysRef.overlordAssist);
  const at = listAssist.array.findIndex(({ szname }) => szname === '困在塔里');
  // The plea may lie below the visible part of the list, so it is brought into view before its
  // cell is tapped.
  listAssist.scrollTo(at);
  game.tap(listAssist.getCell(at)!, 'btnAssist');
  skip(game);
  expect(lettersTo(friend.player)).toContain('有人替你开了门');
  // The friend has fought no battle and still stands on floor 1.
  expect(friend.heard('31.174').at(-1)).toMatchObject({ floor: 1 });
});

test('who avoids a guild mate neither hears of their plea nor can answer it', (game) => {
  begin(game);
  win().closeMe();
  const [mate, avoided] = ['灯下客', '困在塔里'].map((name) => join(game, name));
  const guild = guildsOf(game.player).found(game.player, '听雨楼', '');
  // Both are guild mates, so being avoided is the only thing that sets them apart.
  for (const { player } of [mate, avoided]) guildsOf(game.player).admit(guild, player);
  SysRef.friendManager.addRelationReq(1, avoided.player.name, avoided.player.id);
  // Gives the request time to reach the server before the avoided player asks.
  game.wait(100);
  avoided.ask('31.173', { nType: PagodaAsk.HELP_ME });
  expect(lettersTo(game.player)).not.toContain('有人困在塔里');
  // The counter-check: a plea from the other mate does arrive, so the silence before was not a
  // general one.
  mate.ask('31.173', { nType: PagodaAsk.HELP_ME });
  expect(lettersTo(game.player)).toContain('有人困在塔里');
  game.tap(game.shown(tower()).btnAssist);
  const names = game.shown(SysRef.overlordAssist).listAssist.array.map(({ szname }) => szname);
  expect(['灯下客', '困在塔里'].map((name) => names.includes(name))).toEqual([true, false]);
});

test('a robot answers a plea that nobody has answered for hours, and the floor counts as won', (game) => {
  begin(game);
  win().closeMe();
  game.shown(tower());
  // Floor 1 is won, so floor 2 is the next and the one to ask help for.
  OverLordPagodaCha.getMe().showPanel(2);
  const floor = game.shown(OverLordPagodaCha.getMe());
  game.tap(floor.btnHelp);
  // A plea stands already, so a second cannot be made.
  expect(floor.btnHelp.disabled).toBe(true);
  game.wait(5 * HOUR);
  // After five hours nothing has happened yet; after seven the robot has come.
  expect(tower().floor).toBe(1);
  game.wait(2 * HOUR);
  // Help costs the one who asked a try: nine were left after the first floor, now eight.
  expect([tower().floor, tower().leftplaynum]).toEqual([2, 8]);
  expect(lettersTo(game.player)).toContain('有人替你开了门');
});

test("skills come from a page of one's own, and wishes stay while heroes are bought", (game) => {
  const shop = game.open(SysRef.overlordHeroShop);
  game.tap(shop.tabTask.items[1]);
  game.tap(shop.listWish.getCell(0)!);
  game.tap(shop.tabTask.items[0]);
  for (let i = 0; i < 6; i++) game.tap(shop.listShop.getCell(i)!, 'btnBuy');
  // Six purchases later the one wish still stands.
  expect(shop.listCard.array.filter(({ card }) => card)).toHaveLength(1);
  game.tap(shop.btnClose);

  game.tap(game.shown(tower()).btnFmt);
  lineUp(game);
  game.tap(game.shown(SysRef.overlordSkill).btnPrefab);
  const presets = game.shown(SysRef.overlordDefault);
  game.tap(presets.listCardSkill.getCell(0)!, 'btnOnClick');
  const choice = game.shown(SysRef.overlordSelectSkill);
  // Taken from the end of the list, to differ from the skills that the page already holds.
  const cell = choice.listSkill.cells.at(-6)!;
  const skill = cell.dataSource!.dwBaseId;
  game.tap(cell, 'checkMask');
  game.tap(choice.btnSave);
  game.tap(presets.btnSave);
  game.tap(game.shown(SysRef.overlordSkill).btnSave);
  // The new skill leads, the page's second one keeps its slot, and an empty slot goes out as 0.
  expect(game.sent('31.182')[0].skills?.[0]?.skillid?.slice(0, 3)).toEqual([skill, 300101, 0]);
  expect(game.shown(tower()).labMyCp.text).toBe(StrTools.getCurrencyStr(SysRef.overlordSkill.power));
});

test('skills that are being chosen outlast a lost connection', (game) => {
  const bag = game.open(SysRef.overlordHeroShop);
  for (let i = 0; i < 6; i++) game.tap(bag.listShop.getCell(i)!, 'btnBuy');
  game.tap(bag.btnClose);
  game.tap(game.shown(tower()).btnFmt);
  lineUp(game);
  const panel = game.shown(SysRef.overlordSkill);
  const shown = (): unknown => panel.listCardSkill.array.map(({ skill }) => skill);
  const before = shown();
  // Set on the panel without being saved, so the server does not know of it.
  SysRef.overlordSkill.setSkills(0, [300102, 300103]);
  const chosen = shown();
  game.loseLine();
  game.receive('28.29');
  // Time to connect again. The login sends the saved skills once more, and they must not replace
  // those on the panel.
  game.wait(8000);
  // The second pair makes sure that setSkills did change something; otherwise the first would
  // prove nothing.
  expect([shown(), chosen]).toEqual([chosen, expect.not.arrayContaining(before as unknown[])]);
});

test('wishes that are being chosen outlast what the shop brings anew', (game) => {
  const panel = game.open(SysRef.overlordwishhero);
  game.tap(panel.listWish.getCell(0)!);
  // A new day makes the server send the shop's state while the panel is still open.
  game.wait(24 * HOUR);
  expect(panel.labTip.text).toBe('已选1/6');
});

test('heroes of the contest take a page as far as their slots are open', (game) => {
  const [card] = SysRef.overlordHeroPool.getCards();
  // Stands in for a contest line-up of a single hero, so no contest has to be played first.
  const line = vi.spyOn(SysRef.trugaFmtPanel, 'getTeams').mockReturnValue([card]);
  // Registered at once, so that the stub goes even if an expectation fails.
  onTestFinished(() => line.mockRestore());
  const panel = game.open(SysRef.championSkill);
  game.tap(panel.btnPrefab);
  game.tap(game.shown(SysRef.championDefault).btnSave);
  game.tap(panel.btnSave);
  // The message has eight slots; the page fills the two that are open to this hero, and the rest
  // stay 0.
  expect(game.sent('31.202')[0].skills).toEqual([{ skillid: [300100, 300101, 0, 0, 0, 0, 0, 0] }]);
});

test('after a lost battle the next try is a tap away, and so is what would help', (game) => {
  begin(game);
  win().closeMe();
  game.shown(tower());
  // A single hero of level 1, so that the battle is lost.
  const fighters = [{ cardid: 100105, cardonlyid: 1, lev: 1, insqua: 0, postype: 0 }];
  // Fought on the player directly and not through a challenge, so floor and tries are untouched.
  // Sending the record then makes the client show it as a lost climb.
  const { record } = game.player.battle({ insid: TOP_FLOOR, by: { ...game.player, power: 0, fighters } });
  game.player.send('31.198', { result: record });
  skip(game);
  game.tap(game.shown(ChlgFailPanel.getMe()).btnAgain);
  skip(game);
  game.shown(win());
  // The new try went to the real next floor, which this team wins.
  expect(tower().floor).toBe(2);
  win().closeMe();

  // Who has fought for somebody else leaves the others who ask.
  game.player.send('31.198', { result: record, assist: true });
  skip(game);
  game.tap(game.shown(ChlgFailPanel.getMe()).btnHero);
  game.shown(SysRef.overlordHeroShop);
  // Going to the shop must not bring the list of pleas back over it.
  expect(SysRef.overlordAssist.isOpen).toBe(false);
});

test('one of the relics comes along, the strongest if the player says nothing', (game) => {
  begin(game);
  win().closeMe();
  SysRef.overlordPagodaFmt.openOverLordFmt();
  const editor = game.shown(SysRef.overlordPagodaFmt);
  game.tap(editor.btnRelic);
  const picker = game.shown(SysRef.relicOperPanel);
  // A relic is already in place although the player has chosen none.
  expect([picker.boxEquip.visible, picker.listRelic.array[0].tpl.id]).toEqual([true, 2]);
  game.tap(picker.listRelic.cells[0], 'act');
  game.tap(editor.btnSubRelic);
  expect(game.messages()).toContain('法器达到20级后开放融合');
  game.tap(editor.btnSave);
  // The relic travels with the line-up and not in a message of its own.
  expect(game.sent('31.178').at(-1)).toMatchObject({ godweapon: 2 });
});

test('equal heroes become one of a higher star, also in the line-up', (game) => {
  begin(game);
  win().closeMe();
  // Stays at 0 through all refreshes, so that the same heroes keep coming and can be merged.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  const shop = game.open(SysRef.overlordHeroShop);
  const stars = () => SysRef.overlordPagodaFmt.getTeams().map((card) => card!.Star);
  // Sold offers keep their cells with a count of 0, so the count has to be checked as well.
  const rises = () => shop.listShop.array.findIndex(({ cnt, fate }) => cnt > 0 && fate === 'rises');
  // Three rounds at most; a round without a merger in sight buys the first offer to bring one
  // nearer.
  for (let i = 0; i < 3 && rises() < 0; i++) {
    game.tap(shop.btnRefresh);
    game.wait(200);
    if (rises() < 0) game.tap(shop.listShop.getCell(0)!, 'btnBuy');
  }
  const { card } = shop.listShop.array[rises()];
  game.tap(shop.listShop.getCell(rises())!, 'btnBuy');
  random.mockRestore();
  game.shown(SysRef.upStarSucPanel);
  const heroes = [...SysRef.overlordPagodaBag.bag.values()].filter(({ Sign }) => Sign === card.Sign);
  // One entry is left for this sign: the equal heroes were used up by the merger.
  expect(heroes.map(({ Star }) => Star)).toEqual([6]);
  // Holds either way: one raised star in the line-up if the merged hero stands there, none if not.
  expect(stars().filter((star) => star > 5).length).toBe(
    Number(SysRef.overlordPagodaFmt.isInOverlordTeam(heroes[0].OnlyID)),
  );
});

test('a season ends with letters, and the next one begins at the foot', (game) => {
  begin(game);
  win().closeMe();
  // Four floors are the first gift of the pass.
  game.player.did('pass11', 3);
  const { imgOverLordTime, labOverLordTime } = SysRef.actEntranceManager.uiLoader!.view!;
  expect([imgOverLordTime.visible, labOverLordTime.text]).toEqual([true, expect.stringContaining('天')]);
  // One second beyond the end, when the badge at the entrance has to be gone.
  game.wait(tower().endsAt - Time.nowMs + 1000);
  expect(imgOverLordTime.visible).toBe(false);
  game.sent('31.173');
  // Notices of other contests have come meanwhile.
  UIStage.getMe().closeALLFloatUI(undefined, true);
  game.tap(game.open(tower()).btnCha);
  // The client knows that the tower is closed and says so without sending a challenge.
  expect([challenges(game), game.messages().at(-1)]).toEqual([0, '赛季休整中，过一会儿再来']);
  game.wait(DAY);
  // What passes leave comes in one mail a day, which names them.
  const names = postOf(game.player)
    .of(game.player)
    .flatMap(({ from = [], title }) => [title, ...from]);
  expect(names).toEqual(expect.arrayContaining(['霸主之塔赛季奖励', '霸主战令·登顶']));
  game.open(tower());
  // The floor and the heroes start over, while the highest floor ever won stays at 1.
  expect([tower().floor, tower().maxFloor, SysRef.overlordPagodaBag.bag.size]).toEqual([0, 1, 0]);
});

test('the heroes of the run are still there when the player comes back', async (game) => {
  buy(game, 2);
  const ids = [...SysRef.overlordPagodaBag.bag.keys()];
  await game.changeDevice();
  expect([...SysRef.overlordPagodaBag.bag.keys()]).toEqual(ids);
  // Two empty bags would be equal too, so the heroes have to have been there in the first place.
  expect(ids).not.toEqual([]);
});
