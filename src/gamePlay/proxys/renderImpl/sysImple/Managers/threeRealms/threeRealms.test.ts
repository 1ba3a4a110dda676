/*
 * Plays the guild war through the client's own panels against the sample server, both in one
 * process. The helpers build on one another: `signUp` founds a guild and returns the entrance,
 * `goIn` sets three teams there and returns the map, and `enter` does both with the wait between
 * them. `fieldOf` reaches the race on the server, so a test can change things there directly, let
 * time pass and compare both sides. Most of that waiting matters, since messages and panels follow
 * only as the clock moves.
 */
import { onTestFinished, vi } from 'vitest';
import type { Answer } from '#game';
import {
  FightLoading,
  MarkType,
  SysRef,
  TeamStatus,
  ThreeRealmsInfo,
  ThreeRealmsOtherData,
  ThreeRealmsSeason,
} from '#game';
import type { Player } from '#sample';
import { guildsOf, isPlayer, postOf, storedFight } from '#sample';
import type { Game, Mate } from '#test';
import { expect, join, test } from '#test';
import { xianmengliansai11UI } from '#views';
import { ThreeRealmsPracticeCanSaiMingDanTip } from './races/ThreeRealmsPracticeCanSaiMingDanTip';
import { ThreeRealmsRecordDetail } from './records/ThreeRealmsRecordDetail';
import { League } from './war/League';

/**
 * `wait` and `sleep` take milliseconds, while `player.now`, `beginOf` and the times of a field are
 * in seconds. That is why some lines below divide or multiply by 1000.
 */
const HOUR = 3_600_000;
const MINUTE = 60_000;

/** A guild of the player, signed up for the practice that begins at 20. */
function signUp(game: Game, mates: readonly Mate[] = []) {
  // The guild is filled with the given mates and up to five robots that have no guild yet. All of
  // them join before the sign-up, and the entrance is returned because its one button later leads
  // into the race as well.
  const { player } = game;
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '听雨楼', '');
  for (const mate of mates) guilds.admit(guild, mate.player);
  for (const robot of player.robots.filter((each) => !guilds.of(each)).slice(0, 5)) guilds.admit(guild, robot);
  game.wait(1100);
  const gate = game.open(SysRef.threeRealmsPracticeMainManager);
  game.tap(gate.btnSignUp);
  game.wait(100);
  return gate;
}

/** With three teams on the map, after the time for preparations. */
function enter(game: Game) {
  const gate = signUp(game);
  // Eight hours lead from the sign-up to the beginning of the race, and the six minutes go past
  // the preparations, so teams can march as soon as the map is open.
  game.wait(8 * HOUR + 6 * MINUTE);
  return goIn(game, gate);
}

/**
 * Needs a race that has already begun, for the button opens the team editor only then. Tests that
 * have to do something between the sign-up and the map call this instead of `enter`.
 */
function goIn(game: Game, gate: ReturnType<typeof signUp>) {
  setTeams(game, gate);
  game.wait(2000);
  return game.shown(SysRef.threeRealmsMap);
}

function setTeams(game: Game, gate: ReturnType<typeof signUp>): void {
  game.tap(gate.btnSignUp);
  const line = game.shown(SysRef.threeRealmsFormat);
  // The first save is made with empty teams on purpose: it must be refused and leave the editor
  // open, or the taps below would find nothing.
  game.tap(line.btnSave);
  expect(game.messages()).toContain('第1队还没有英雄');
  // The automatic choice fills the team whose tab is selected, so the tab has to change before
  // each tap.
  for (const team of [0, 1, 2]) {
    line.tabTeams.selectedIndex = team;
    game.tap(line.btnAuto);
  }
  game.tap(line.btnSave);
}

/** So many teams of heroes who can stand side by side. */
function teamsOf(player: Player, count: number) {
  const forms = player.table('mydb_cardobj_tbl').filter((row) => row['星级|d'] === 5 && row['英雄ID|d'] < 1_000_000);
  player.gain(
    forms
      .slice(0, 2 * count)
      .map((row) => `${row['英雄ID|d']}_1`)
      .join('|'),
  );
  // The heroes just gained are the last ones in the collection, so the slice from its end leaves
  // out those that the player had before.
  const all = [...player.heroes.values()].slice(-2 * count);
  return Array.from({ length: count }, (_, team) => {
    // Heroes are dealt out in turn: with three teams, heroes 0 and 3 go to team 0, 1 and 4 to team
    // 1, 2 and 5 to team 2. Within a team the card id without its last two digits is the key, so
    // 12301 and 12302 would both be 123 and only the later one would stay.
    const kinds = new Map(
      all.filter((_hero, i) => i % count === team).map((hero) => [Math.floor(hero.cardid / 100), hero.cardonlyid]),
    );
    // Positions are counted after doubles have dropped out, so they run from 0 without gaps.
    const setinfos = [...kinds.values()].map((cardonlyid, cardpos) => ({
      cardonlyid,
      cardpos,
      playeronlyid: player.id,
    }));
    return { formationtype: 0, beautyplanid: 0, zhenfatype: 0, guardianspiritid: 0, setinfos };
  });
}

/**
 * The race as the server holds it. It can be found only while the player's present guild takes
 * part in one, so tests in which the player leaves the guild or the race ends fetch it beforehand
 * and keep it.
 */
const fieldOf = ({ player }: Game) => League.of(player).fieldOf(guildsOf(player).of(player)!)!;

/** Only players are left. */
function sendRobotsHome(game: Game): void {
  // A team is listed both with its owner and in the fort where it stands, so both lists are
  // cleared. With only the first one emptied, robots would still be standing in the forts and
  // fight whoever comes.
  const field = fieldOf(game);
  for (const { owner } of field.teams) if (!isPlayer(owner.person)) owner.teams = [];
  for (const fort of field.forts.values()) fort.teams = fort.teams.filter(({ owner }) => isPlayer(owner.person));
}

test('who looks at something else on the way to the race is not sent into it, and finds the teams as they were, without heroes who are gone', (game) => {
  const gate = signUp(game);
  teamsOf(game.player, 3);
  game.wait(8 * HOUR + 6 * MINUTE);
  game.tap(gate.btnSignUp);
  const { threeRealmsFormat: editor } = SysRef;
  const { btnAuto, btnSave, tabTeams } = game.shown(editor);
  // Counting down from the last team leaves the first tab selected at the end.
  for (let team = editor.teamNum - 1; team >= 0; team--) {
    tabTeams.selectedIndex = team;
    game.tap(btnAuto);
  }
  const count = editor.nowHeroNum;
  const [[first]] = editor.getRenderMulti();
  let left = 0;
  // The callback stands for going elsewhere. It counts its calls, so that the check below also
  // proves that it ran exactly once.
  editor.leaveFor(() => {
    left++;
    editor.closeMe();
  });
  // The hero goes while the editor is closed. The stored teams still name it, and the editor has
  // to leave it out when it opens again, which makes one hero fewer than before.
  game.player.removeHeroes([first!.OnlyID]);
  game.wait(2000);
  game.tap(gate.btnSignUp);
  game.shown(editor);
  expect([left, editor.nowHeroNum]).toEqual([1, count - 1]);
  // Reading the messages also empties them. A bare call like this one throws away what came
  // earlier, so that the next check sees only what follows.
  game.messages();
  game.tap(btnSave);
  game.wait(1500);
  expect([game.messages(), editor.isOpen]).toEqual([[], false]);
});

test('a guild signs up, waits for its race and goes in', (game) => {
  const gate = signUp(game);
  // Label, lock and status are read together because they change at different times: after 6.5
  // hours the label already invites the player in, but the button stays locked until the status
  // goes from 3 to 4.
  const state = () => [gate.btnSignUp.label, gate.btnSignUp.disabled, ThreeRealmsOtherData.raceStatusSync];
  expect([game.messages(), ...state()]).toEqual([['报名成功'], '已报名', true, 2]);
  game.wait(6.5 * HOUR);
  expect(state()).toEqual(['进入战场', true, 3]);
  // Together with the 6.5 hours this makes 8.02, a little more than a minute after the race began.
  game.wait(1.52 * HOUR);
  expect(state()).toEqual(['进入战场', false, 4]);
  // Who joins only now isn't sent to set teams that would be refused.
  const member = guildsOf(game.player).of(game.player)!.member(game.player.id)!;
  const { joined } = member;
  // The race has begun by now, so a joining time of now makes the player a latecomer. The true
  // time is put back below, since the rest of the test needs an ordinary member.
  Object.assign(member, { joined: game.player.now });
  game.wait(2000);
  expect([gate.btnSignUp.disabled, ThreeRealmsOtherData.btnSignLabHtml]).toEqual([
    true,
    '你入宗时已经开战，下一场再上阵',
  ]);
  Object.assign(member, { joined });
  game.wait(HOUR);
  expect(state()[2]).toBe(6);
});

test('a team is sent to a fort, takes it and holds it; the race ends with ranks and rewards', (game) => {
  const map = enter(game);
  const { threeRealmsMap } = SysRef;
  sendRobotsHome(game);
  const near = [...ThreeRealmsInfo.fortTpl.keys()].filter((id) => ThreeRealmsInfo.isArriveByFortId(id));
  // The goal is in reach and held by nobody. With the robots gone too, no fight can decide whether
  // the team arrives.
  const goal = near.find(
    (id) => !threeRealmsMap.ownForts.has(id) && !threeRealmsMap.forts.getFortDicById(id)?.info.sectID,
  )!;
  // The boxes of the map are fields named after the fort's id, such as `fort101`. The cast lets
  // the name be put together at run time.
  threeRealmsMap.clickFortBox((map as unknown as Record<string, typeof map.fort101>)[`fort${goal}`]);
  threeRealmsMap.operateTeams(threeRealmsMap.forts.getFortDataById(goal)!);
  map.listTeam.selectedIndex = 0;
  expect(game.sent('5.9')).toEqual([{ strongholdID: goal, teamID: [0] }]);
  game.wait(500);
  const [team] = threeRealmsMap.teams.getMapTeamArr();
  expect([team.status, team.strongholdID, team.stamRealValue]).toEqual([TeamStatus.TS_MOVING, goal, 90]);
  // Waits a second at a time, 200 at most, and stops early when the fort is taken or the team has
  // died. The check after the loop tells these outcomes apart.
  for (let i = 0; i < 200 && !threeRealmsMap.ownForts.has(goal) && team.status !== TeamStatus.TS_DEAD; i++)
    game.wait(1000);
  expect(threeRealmsMap.ownForts.has(goal)).toBe(true);

  // Moves the field alone an hour ahead, which is past its end, while the clock of the game stays
  // where it is.
  fieldOf(game).goOn(game.player.now + HOUR / 1000);
  game.wait(100);
  const result = game.shown(SysRef.threeRealmsResult);
  expect(Number(result.xianMengRankLab.text)).toBeGreaterThan(0);
  expect(result.geRenDetailList.array).toHaveLength(4);
  expect(threeRealmsMap.isGameOver).toBe(true);
  game.messages();
  // Who looks at the ranks later still finds them.
  SysRef.sendRpcNotice('5.13');
  game.wait(100);
  expect(game.messages()).toEqual([]);
});

test('who sleeps through the end of a race, on a line that nobody knows to be dead, still sees how it ended', (game) => {
  enter(game);
  // With `true` the line is lost without either side noticing, so the server goes on sending into
  // nothing. The two hours of sleep below outlast the race, and its result can reach the player
  // only after the line has been found dead.
  game.loseLine(true);
  game.player.send('28.29');
  game.wait(100);
  game.sleep(2 * HOUR);
  game.wait(MINUTE);
  game.shown(SysRef.threeRealmsResult);
});

test('a race that ends while the map is being loaded shows its result on it', (game) => {
  const gate = signUp(game);
  game.wait(8 * HOUR + 6 * MINUTE);
  // The loading screen is replaced by one that does nothing, so loading lasts until the test
  // itself calls the second argument, the callback for its end. The spy sits on a shared instance
  // and has to be taken off again, or later tests would never reach their maps.
  const loading = vi.spyOn(FightLoading.getMe(), 'showPanel').mockReturnValue();
  onTestFinished(() => loading.mockRestore());
  setTeams(game, gate);
  game.wait(100);
  const field = fieldOf(game);
  // `ends` is the exact moment at which the race is over, so the result is sent while there is no
  // map yet to show it on. It must be kept until the callback runs.
  field.goOn(field.ends);
  game.wait(100);
  loading.mock.lastCall![1]();
  game.shown(SysRef.threeRealmsResult);
});

test('a team that falls while the map is being loaded lies there as it opens, and can be led back', (game) => {
  const gate = signUp(game);
  game.wait(8 * HOUR + 6 * MINUTE);
  const loading = vi.spyOn(FightLoading.getMe(), 'showPanel').mockReturnValue();
  onTestFinished(() => loading.mockRestore());
  setTeams(game, gate);
  game.wait(100);
  const field = fieldOf(game);
  const [first, second] = field.sectOf(game.player)!.member(game.player).teams;
  // The state changes first and is told afterwards. The fallen team is reported by its status and
  // the tired one with the list of its owner's teams, so both kinds of message arrive during
  // loading and must survive it.
  field.fall(first);
  field.tellStatus(first);
  second.stamina = 0;
  field.tellTeams(second.owner);
  game.wait(100);
  loading.mock.lastCall![1]();
  const { listTeam } = game.shown(SysRef.threeRealmsMap);
  expect([listTeam.array[0].status, listTeam.array[1].stamValue]).toEqual([TeamStatus.TS_DEAD, 0]);
  listTeam.selectedIndex = 0;
  game.wait(200);
  game.shown(SysRef.threeRealmsReviveTip);
});

test('forts far away, teams that rest and reports that are gone are refused', (game) => {
  const map = enter(game);
  const { threeRealmsMap } = SysRef;
  const far = [...ThreeRealmsInfo.fortTpl.keys()].find((id) => !ThreeRealmsInfo.isArriveByFortId(id))!;
  // There is no wait before the check, so this refusal comes from the client itself. The same
  // order sent past the panels below must bring the same words from the server.
  threeRealmsMap.operateTeams(threeRealmsMap.forts.getFortDataById(far)!);
  expect([game.messages(), threeRealmsMap.selectOperateTeam]).toEqual([
    ['先占下它旁边的据点，或等它过了保护时间'],
    false,
  ]);
  // The server doesn't trust the client.
  SysRef.sendRpcNotice('5.9', { strongholdID: far, teamID: [0] });
  game.wait(100);
  expect(game.messages()).toEqual(['先占下它旁边的据点，或等它过了保护时间']);
  // No fight with the id 7 was ever noted in this race, and an unknown report is answered like one
  // that has expired.
  SysRef.threeRealmsRecord.req(7, true);
  game.wait(100);
  expect(game.messages()).toEqual(['战报已过期']);
  expect(map.listTeam.array[0].status).not.toBe(TeamStatus.TS_MOVING);
});

test('a fort that is chosen can be attacked as soon as its protection is over', (game) => {
  const map = enter(game);
  sendRobotsHome(game);
  const field = fieldOf(game);
  const own = field.sectOf(game.player)!;
  const goal = field.forts.get(field.forts.get(own.birth)!.neighbours[0])!;
  // Taking a fort gives it a time of protection. The rival takes one right beside the player's
  // home, so distance can't be what blocks the attack.
  field.take(goal, field.sects.find((sect) => sect !== own)!);
  game.wait(1100);
  SysRef.threeRealmsMap.clickFortBox((map as unknown as Record<string, typeof map.fort101>)[`fort${goal.id}`]);
  const options = map.imgMap.children.find((child) => child instanceof xianmengliansai11UI)!;
  const before = options.btnOpt.gray;
  // Waits until one second after the protection has ended. Nothing is tapped meanwhile, so the
  // options that are already open must unlock the button on their own.
  game.wait((goal.protectedUntil - game.player.now + 1) * 1000);
  expect([before, options.btnOpt.gray]).toEqual([true, false]);
});

test('a master marks forts and gives each order once; nonsense is refused', (game) => {
  const map = enter(game);
  const { threeRealmsMap } = SysRef;
  sendRobotsHome(game);
  const { player } = game;
  const field = fieldOf(game);
  const home = field.sectOf(player)!.birth;
  SysRef.sendRpcNotice('5.11', { markInfo: [{ strongholdID: home, markType: MarkType.MT_CENTER_DEFENSE }] });
  game.wait(200);
  expect([map.boxMark.visible, threeRealmsMap.forts.getFortDataById(home)?.mark?.markType]).toEqual([
    true,
    MarkType.MT_CENTER_DEFENSE,
  ]);

  // The season is written into the running race, which spares the test the weeks until SEASON_6
  // would come round. It changes the server's side only.
  Object.assign(field.season, { feature: ThreeRealmsSeason.SEASON_6 });
  game.messages();
  // Returns just the messages that this order caused, because each call empties the list. So the
  // first order has to bring one message, and the repeated one a refusal.
  const order = (skillID: number) => {
    SysRef.sendRpcNotice('5.32', { skillID });
    game.wait(100);
    return game.messages();
  };
  const given = order(1);
  const again = order(1);
  const withoutForts = order(5);
  expect([given.length, again, withoutForts]).toEqual([1, ['现在还不行，稍后再试'], ['现在还不行，稍后再试']]);

  // The values lie below zero, a little above the ids of teams, and far beyond anything sensible.
  // Each goes through the commands that take an id, and a march also names team 0 twice, so
  // doubles are covered too.
  for (const odd of [-1, 7, 2e9]) {
    SysRef.sendRpcNotice('5.9', { strongholdID: odd, teamID: [odd, 0, 0] });
    SysRef.sendRpcNotice('5.11', { markInfo: [{ strongholdID: odd, markType: odd }] });
    for (const cmd of ['5.12', '5.29'] as const) SysRef.sendRpcNotice(cmd, { teamID: odd });
    SysRef.sendRpcNotice('5.15', { formations: [], option: odd });
    SysRef.sendRpcNotice('5.23', { recordID: `${odd}` });
    SysRef.sendRpcNotice('5.32', { skillID: odd });
    game.wait(100);
  }
  // Although each of the marches above also named team 0, all three teams must still stand at
  // home.
  expect(field.teams.filter(({ owner }) => owner.person === player).map(({ fort }) => fort)).toEqual([
    home,
    home,
    home,
  ]);
});

test('where lonely forts are weak, one that becomes the home of its guild looks strong at once', (game) => {
  const map = enter(game);
  const { player } = game;
  const field = fieldOf(game);
  // Only the client is made to believe in SEASON_4; the field on the server keeps its own season.
  const season = vi.spyOn(ThreeRealmsInfo, 'seasonFeatureID', 'get').mockReturnValue(ThreeRealmsSeason.SEASON_4);
  onTestFinished(() => season.mockRestore());
  const rival = field.sects.find((sect) => sect !== field.sectOf(player))!;
  // The fort has no holder and no neighbour with one, so once the rival has it, it is cut off from
  // the rival's other forts.
  const { id: strongholdID } = [...field.forts.values()].find(
    ({ holder, neighbours }) => !holder && !neighbours.some((id) => field.forts.get(id)?.holder),
  )!;
  const box = (map as unknown as Record<string, typeof map.fort101>)[`fort${strongholdID}`];
  const isWeak = () => box.nodes.seasonBoxShow.visible;
  // Both messages go straight to the client, and nothing changes on the field. The second one
  // names the fort as the rival's home without repeating the fort itself, so the box has to be
  // drawn anew for that message alone.
  player.send('5.7', { strongholds: [{ ID: strongholdID, sectID: rival.id, lifeValue: 900 }] });
  game.wait(100);
  const before = isWeak();
  player.send('5.27', { sectID: rival.id, strongholdID });
  game.wait(100);
  expect([before, isWeak()]).toEqual([true, false]);
});

test('who has fallen is led back, free at first, then for oil; the tired are fed and go on', (game) => {
  const map = enter(game);
  sendRobotsHome(game);
  const { player } = game;
  const field = fieldOf(game);
  const { race } = field;
  const [team] = field.sectOf(player)!.member(player).teams;
  // Lets the first team fall and tries to lead it back through the panel. The pair says whether
  // the team is dead on the server and on the map, and both must agree. A locked button means that
  // the price can't be paid; the panel is then closed so that the next try starts afresh.
  const revive = () => {
    field.fall(team);
    field.tellStatus(team);
    field.tellTeams(team.owner);
    game.wait(200);
    map.listTeam.selectedIndex = 0;
    game.wait(200);
    const { sureBtn } = game.shown(SysRef.threeRealmsReviveTip);
    if (!sureBtn.disabled) game.tap(sureBtn);
    else SysRef.threeRealmsReviveTip.closeMe();
    game.wait(1200);
    return [team.isDead, map.listTeam.array[0].status === TeamStatus.TS_DEAD];
  };
  // The number of free returns comes from the race's table. The try after them fails for want of
  // the item, and with one of it gained the next succeeds.
  for (let i = 0; i < race['免费复活次数|d']; i++) expect(revive()).toEqual([false, false]);
  expect(revive()).toEqual([true, true]);
  player.gain(`${race['复活消耗道具|d']}_1`);
  expect(revive()).toEqual([false, false]);

  const { threeRealmsMap } = SysRef;
  const goal = [...ThreeRealmsInfo.fortTpl.keys()].find(
    (id) => ThreeRealmsInfo.isArriveByFortId(id) && !threeRealmsMap.ownForts.has(id),
  )!;
  // The team may be rested only after the answer says that it has eaten.
  game.turnAnswers();
  player.gain('682021_1');
  // Without stamina the team can't set out, so choosing it for the march brings up the panel for
  // feeding instead.
  team.stamina = 0;
  field.tellTeams(team.owner);
  game.wait(200);
  threeRealmsMap.operateTeams(threeRealmsMap.forts.getFortDataById(goal)!);
  map.listTeam.selectedIndex = 0;
  game.wait(200);
  game.tap(game.shown(SysRef.threeRealmsFeedTip).sureBtn);
  game.wait(500);
  // The march goes on by itself after the meal, without the team being chosen again. `fort` names
  // the goal while the team is still on its way, and the one portion has been used up.
  expect([team.isMoving, team.fort, player.count(682021)]).toEqual([true, goal, 0]);
});

test('a season asks what the teams take along before they go out', (game) => {
  const DAY = 24 * HOUR;
  const { player } = game;
  const guilds = guildsOf(player);
  const guild = guilds.found(player, '灯下客', '');
  for (const robot of player.robots.filter((each) => !guilds.of(each)).slice(0, 9)) guilds.admit(guild, robot);
  const league = League.of(player);
  game.sleep(16 * 7 * DAY);
  league.turn();
  // Goes forward week by week until the wanted season runs. The league is turned by hand after
  // each sleep, since its new state is read at once.
  while (league.feature !== ThreeRealmsSeason.SEASON_3) {
    game.sleep(7 * DAY);
    league.turn();
  }
  // Saturday at 11.
  game.sleep(1000 * (player.beginOf(league.season.monday + 5) + 11 * 3600 - player.now));
  Object.assign(guild, { weekActivity: 200, level: 2 });
  const gate = game.open(SysRef.threeRealmsMainManager);
  game.wait(1200);
  game.tap(gate.btnSignUp);
  // From 11 o'clock this leads to 21:06, six minutes into a race that begins at 21.
  game.wait(10 * HOUR + 6 * MINUTE);
  game.tap(gate.btnSignUp);
  const line = game.shown(SysRef.threeRealmsFormat);
  for (const team of [0, 1, 2]) {
    line.tabTeams.selectedIndex = team;
    game.tap(line.btnAuto);
  }
  game.tap(line.btnSave);
  const choice = game.shown(SysRef.threeRealmsSelectPanel);
  // Options are counted from 1 on the server, so the second row of the list, index 1, arrives as 2
  // in `featureData`.
  choice.listBuffs.selectedIndex = 1;
  game.tap(choice.btnSelect);
  game.wait(2000);
  game.shown(SysRef.threeRealmsMap);
  expect(ThreeRealmsInfo.enterBattleInfo?.featureData).toEqual([2]);
});

test('a season that nobody watched: winners go on, but never to another race of the same evening', (game) => {
  const DAY = 24 * HOUR;
  const league = League.of(game.player);
  /** How many guilds each race will have, on the Sunday morning of a week. */
  const entrants = (week: number) => {
    while (!league.season.number || league.season.week !== week) {
      game.sleep(DAY);
      league.turn();
    }
    // The remainder is what has passed of the present day. Taking it away lands on the start of a
    // day, six days after the one on which the loop stopped.
    game.sleep(6 * DAY - ((game.player.now * 1000) % DAY));
    league.turn();
    return [1, 2, 3, 4].map((race) => league.clans.filter((clan) => league.standingOf(clan).race === race).length);
  };
  // The 14 guilds are spread anew each week. The first race shrinks from 10 to 6 to 4 while the
  // second grows from 4 to 8 to 10, and in the fourth week only the last two races are held, with
  // 6 and 8. A guild counted in two races would break these sums.
  expect([1, 2, 3, 4].map(entrants)).toEqual([
    [10, 4, 0, 0],
    [6, 8, 0, 0],
    [4, 10, 0, 0],
    [0, 0, 6, 8],
  ]);
});

test('teams of a guild without a fort wait, and go on from the first one that it takes', (game) => {
  enter(game);
  sendRobotsHome(game);
  const field = fieldOf(game);
  const sect = field.sectOf(game.player)!;
  const member = sect.member(game.player);
  const other = field.sects.find((each) => each !== sect)!;
  const [home] = field.fortsOf(sect);
  for (const fort of field.fortsOf(sect)) field.take(fort, other);
  // The same lines are mustered once more after the last fort is lost, so the teams enter a guild
  // that has nowhere to put them.
  field.muster(
    member,
    member.teams.map(({ line }) => line),
  );
  // A 0 stands for no fort, for the home of the guild as well as for the place of a team.
  expect([sect.birth, ...member.teams.map(({ fort }) => fort)]).toEqual([0, 0, 0, 0]);
  game.messages();
  SysRef.sendRpcNotice('5.9', { strongholdID: home.id, teamID: [0] });
  game.wait(100);
  expect(game.messages()).toHaveLength(1);
  // One fort is enough: it becomes the place of all three waiting teams at once, without another
  // muster.
  field.take(home, sect);
  expect(member.teams.map(({ fort }) => fort)).toEqual([home.id, home.id, home.id]);
});

test('who changes guilds during a race still leads their teams, on the map of the guild that they came with', (game) => {
  const map = enter(game);
  const { player } = game;
  const guilds = guildsOf(player);
  const { threeRealmsMap } = SysRef;
  const before = [...threeRealmsMap.ownForts.keys()];
  const goal = [...ThreeRealmsInfo.fortTpl.keys()].find((id) => ThreeRealmsInfo.isArriveByFortId(id))!;
  // Some sides in a race have no guild behind them, so the search asks for one that exists and
  // that the player isn't in.
  const other = fieldOf(game).sects.find(({ guild }) => guild && !guild.member(player.id))!.guild!;
  guilds.leave(player);
  game.wait(100);
  SysRef.sendRpcNotice('5.9', { strongholdID: goal, teamID: [0] });
  game.wait(500);
  expect(map.listTeam.array[0].status).toBe(TeamStatus.TS_MOVING);
  // They find the way back in, too.
  threeRealmsMap.closeMe();
  // The player has no guild at this point, yet the entrance must still lead back to the race in
  // which their teams stand.
  game.wait(1100);
  game.tap(game.open(SysRef.threeRealmsPracticeMainManager).btnSignUp);
  game.wait(2000);
  game.shown(threeRealmsMap);
  guilds.admit(other, player);
  game.wait(100);
  threeRealmsMap.comeBack();
  game.wait(500);
  // Forts may have been added by the march, so the check asks only that those from before are
  // still among them.
  expect([...threeRealmsMap.ownForts.keys()]).toEqual(expect.arrayContaining(before));
});

test('a short break of the line leads back to the battlefield, and a race that ended meanwhile shows its result', (game) => {
  enter(game);
  const { threeRealmsMap, threeRealmsResult } = SysRef;
  const breakLine = () => game.loseLine();
  breakLine();
  game.wait(8000);
  expect(threeRealmsMap.isOpen).toBe(true);
  const field = fieldOf(game);
  breakLine();
  // The race ends while the line is down, so the news of it can't arrive directly. The client has
  // to learn of it after coming back.
  field.goOn(field.ends);
  game.wait(8000);
  expect(threeRealmsResult.isOpen).toBe(true);
});

test('two guilds of players meet: an ally sees marks, an enemy on the way is announced, and both sides get what they have earned', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const [ally, enemy] = ['灯下客', '夜行人'].map((name) => join(game, name));
  const away = guilds.found(enemy.player, '望潮阁', '');
  for (const robot of player.robots.filter((each) => !guilds.of(each)).slice(0, 5)) guilds.admit(away, robot);
  // The two mates have no panels here and speak to the server in commands. The enemy's guild signs
  // up this way, and each mate later sends its own teams with `5.15`.
  enemy.ask('5.2');
  expect(enemy.heard('5.2')).toHaveLength(1);
  const gate = signUp(game, [ally]);
  game.wait(8 * HOUR + 6 * MINUTE);
  for (const mate of [ally, enemy]) mate.ask('5.15', { formations: teamsOf(mate.player, 3), option: 0 });
  const map = goIn(game, gate);
  sendRobotsHome(game);
  const { threeRealmsMap } = SysRef;
  const field = fieldOf(game);
  const [own, theirs] = [player, enemy.player].map((each) => field.sectOf(each)!);
  expect([field.sectOf(ally.player), own === theirs, theirs.member(enemy.player).teams.length]).toEqual([
    own,
    false,
    3,
  ]);

  // Takes away the marks heard so far, so that the count below is of the new one alone.
  ally.heard('5.11');
  SysRef.sendRpcNotice('5.11', { markInfo: [{ strongholdID: own.birth, markType: MarkType.MT_CENTER_DEFENSE }] });
  game.wait(200);
  expect([ally.heard('5.11').length, enemy.heard('5.11').length]).toEqual([1, 0]);

  // The enemy holds the fort beside the player's, and comes.
  const home = field.forts.get(own.birth)!;
  // An attack needs a fort next to its goal and a goal without protection. Both are arranged on
  // the server, since fighting for them would take long and could end either way.
  field.take(field.forts.get(home.neighbours[0])!, theirs);
  home.protectedUntil = 0;
  game.wait(1100);
  // Who has chosen a goal and thought better of it still reads who comes.
  threeRealmsMap.operateTeams(threeRealmsMap.forts.getFortDataById(home.id)!);
  game.tap(map.listMask);
  enemy.ask('5.9', { strongholdID: home.id, teamID: [0] });
  game.wait(200);
  const alerts = () => threeRealmsMap.teams.getMapTeamArr()[0].qiangDiLaiXiArr.map(({ sectName }) => sectName);
  // The label and the list of alerts are compared with exactly two entries, so a second alert for
  // the same enemy would fail as well.
  expect([map.labChoose.text, ...alerts()]).toEqual(Array(2).fill(expect.stringContaining('望潮阁')));
  // Who has looked away for a while is told anew how all stands.
  SysRef.sendRpcNotice('5.17');
  game.wait(200);
  expect(alerts()).toEqual([expect.stringContaining('望潮阁')]);
  const [attacker] = theirs.member(enemy.player).teams;
  game.waitFor(() => field.reports.length > 0, 300);
  expect(field.reports[0].both.map(({ owner }) => owner.sect)).toEqual(expect.arrayContaining([own, theirs]));
  expect(attacker.isMoving).toBe(false);
  // Both fight with all that they have.
  const livesIn = ({ carobjs = [] }: Answer<'7.11'>, isOwn: boolean) =>
    carobjs.filter(({ isplayerteam }) => isplayerteam === isOwn).map(({ maxhp }) => maxhp);
  const [{ both, id }] = field.reports;
  // The second of `both` is the side whose fighters carry `isplayerteam` false in the stored
  // fight. Its line then fights again alone as the player's side, and equal full lives show that
  // it lost nothing by standing on the other side.
  const { owner, line } = both[1];
  const alone = (owner.person as Player).battle({ insid: field.race['副本ID|d'], line: line.own });
  expect(livesIn(storedFight(player, id)!.record, false)).toEqual(livesIn(alone.record, true));

  // Who has gone to sleep reads how it ended on coming back, and who has left the guild meanwhile keeps their share.
  enemy.leave();
  guilds.leave(ally.player);
  field.goOn(field.ends);
  game.wait(1100);
  game.shown(SysRef.threeRealmsResult);
  enemy.enter();
  // Exactly one `5.14` each: the enemy was away at the end and the ally no longer in the guild,
  // and neither may miss the result or get it twice.
  expect([ally, enemy].map((mate) => mate.heard('5.14').length)).toEqual([1, 1]);
  for (const each of [player, ally.player, enemy.player]) {
    const letters = postOf(player).of(each);
    const told = ['三界阵前你排在', '收兵，宗门排在'].map((words) => letters.some(({ text }) => text.includes(words)));
    expect(told).toEqual([true, true]);
  }
});

test('a guild that is promoted reads when its next race begins', (game) => {
  const DAY = 24 * HOUR;
  const { player } = game;
  const guilds = guildsOf(player);
  const league = League.of(player);
  while (!league.season.number) {
    game.sleep(DAY);
    league.turn();
  }
  const guild = guilds.found(player, '听雨楼', '');
  league.signUp(guild);
  // 21.1 hours after the start of Saturday, Monday plus five, is 21:06, so the race has just
  // begun.
  game.sleep(1000 * (player.beginOf(league.season.monday + 5) + 21.1 * 3600 - player.now));
  league.turn();
  sendRobotsHome(game);
  const field = league.fieldOf(guild)!;
  // Holding all the forts makes the guild first, the place that the letter below names, and leads
  // it on from race 1 to race 2.
  for (const fort of field.forts.values()) field.take(fort, field.sectOf(player)!);
  // The door shuts with the race, which is no fault to report.
  game.open(SysRef.threeRealmsMainManager);
  game.wait(HOUR);
  const texts = postOf(player)
    .of(player)
    .map(({ text }) => text);
  expect(texts).toContain('三界初争收兵，宗门排在第1名。晋级百寨争锋，下周六21点开战，不用报名。');
  // The entrance says the same on the days between.
  game.sleep(2 * DAY);
  league.turn();
  game.wait(1100);
  expect([ThreeRealmsInfo.raceID, ThreeRealmsOtherData.btnSignLabHtml]).toEqual([2, expect.stringMatching(/ 21:00$/)]);
});

test('whoever looks at the list of a race sees which guilds sign up meanwhile', (game) => {
  const { player: rival } = join(game, '对岸人');
  signUp(game);
  const list = ThreeRealmsPracticeCanSaiMingDanTip.getMe();
  list.open(null);
  game.wait(500);
  const isListed = () => game.shown(list).list.array.some(({ info }) => info.sectName === '对岸钟');
  expect(isListed()).toBe(false);
  League.of(rival).signUp(guildsOf(rival).found(rival, '对岸钟', ''));
  // The list stays open and isn't touched, so it must ask again on its own within these eleven
  // seconds.
  game.wait(11_000);
  expect(isListed()).toBe(true);
});

test('where more guilds sign up than find a place, the weakest reads why it is out', (game) => {
  const { player } = game;
  const guilds = guildsOf(player);
  const league = League.of(player);
  // As many guilds as the race has places are founded by others before the player's own signs up,
  // which makes one too many.
  const others = Array.from({ length: league.rowOf(league.openRace)['最大参赛公会数|d'] }, (_, i) =>
    join(game, `宗主${i}`),
  );
  for (const [i, mate] of others.entries()) league.signUp(guilds.found(mate.player, `同道${i}`, ''));
  league.signUp(guilds.found(player, '听雨楼', ''));
  game.wait(6 * HOUR + MINUTE);
  const { btnSignLab, btnSignUp } = game.open(SysRef.threeRealmsPracticeMainManager);
  expect([btnSignLab.innerHTML, btnSignUp.disabled]).toEqual([expect.stringContaining('没有入围'), true]);
});

test('each door leads to what runs, and the city counts down to races of the own guild alone', (game) => {
  const { player } = game;
  const league = League.of(player);
  const guild = guildsOf(player).found(player, '听雨楼', '');
  const { threeRealmsMainManager, threeRealmsPracticeMainManager } = SysRef;
  // Sleeps a day at a time until the condition holds, so the condition must be one that the league
  // reaches by itself. The last wait gives the client time to hear of it.
  const goTo = (isThere: () => boolean) => {
    while (!isThere()) {
      game.sleep(24 * HOUR);
      league.turn();
    }
    game.wait(1100);
  };
  goTo(() => league.season.week === 4);
  threeRealmsPracticeMainManager.openMe();
  game.shown(threeRealmsMainManager);
  // A race runs, and the one of tomorrow is for others.
  league.signUp(guild);
  game.sleep(1000 * (player.beginOf(league.season.monday + 5) + 21.1 * 3600 - player.now));
  game.wait(1100);
  // The door is open for the race that runs, but the countdown stays at 0 because the guild has no
  // race of its own ahead.
  expect([ThreeRealmsOtherData.openGoToTipLimited, ThreeRealmsOtherData.timeDownNum]).toEqual([true, 0]);
  goTo(() => !league.season.number);
  threeRealmsMainManager.openMe();
  game.shown(threeRealmsPracticeMainManager);
  expect(game.messages()).toContain('这一周各宗休战，先来演武');
});

test('the teams of one race go out into the next one, without heroes who are gone and as the player changes them', (game) => {
  const { player } = game;
  enter(game);
  // A function instead of a value, because the next race has another field with other teams in it.
  const own = () => fieldOf(game).sectOf(player)!.member(player).teams;
  const teams = () => own().map(({ line }) => line.fighters.map(({ cardonlyid }) => cardonlyid));
  const before = teams();
  // The first race of the seasons is on the Saturday of the next week.
  game.sleep((10 * 24 - 9) * HOUR);
  player.removeHeroes([before[1][0]]);
  const guilds = guildsOf(player);
  const guild = guilds.of(player)!;
  for (const robot of player.robots.filter((each) => !guilds.of(each)).slice(0, 5)) guilds.admit(guild, robot);
  Object.assign(guild, { weekActivity: 200, level: 2 });
  const gate = game.open(SysRef.threeRealmsMainManager);
  game.wait(1200);
  game.tap(gate.btnSignUp);
  game.wait(10 * HOUR);
  game.tap(gate.btnSignUp);
  const line = game.shown(SysRef.threeRealmsFormat);
  line.tabTeams.selectedIndex = 2;
  SysRef.threeRealmsFormat.delCard(SysRef.threeRealmsFormat.getCard(before[2][0])!);
  game.tap(line.btnSave);
  game.wait(2000);
  game.shown(SysRef.threeRealmsMap);
  // The first team is unchanged, the second lacks the hero that was removed from the player, and
  // the third the one taken out in the editor. Nobody moves up from elsewhere to fill the gaps.
  expect(teams()).toEqual([before[0], before[1].slice(1), before[2].slice(1)]);
});

test('a race that ends during a replay shows its result after it', (game) => {
  const { player } = game;
  enter(game);
  sendRobotsHome(game);
  const { threeRealmsRecord, threeRealmsRecordField: replay, threeRealmsResult } = SysRef;
  const field = fieldOf(game);
  const [left, right] = field.sectOf(player)!.member(player).teams;
  const { id } = player.battle({ insid: field.race['副本ID|d'], line: left.line.own, isPublic: true });
  game.tap(game.shown(SysRef.threeRealmsMap).btnRecord);
  const { list } = game.shown(threeRealmsRecord);
  // The fight is put among the race's reports by hand, so a replay exists without any team having
  // marched. The open list finds it when it next asks.
  field.note({ id, time: player.now, winside: 0, both: [left, right] });
  game.wait(11_000);
  expect(list.array).toHaveLength(1);
  threeRealmsRecord.req(id, true);
  game.wait(300);
  game.tap(game.shown(ThreeRealmsRecordDetail.getMe()).listChlgRcd.cells[0], 'btnFightRcd');
  game.wait(1500);
  field.goOn(field.ends);
  game.wait(100);
  expect([replay.combating, threeRealmsResult.isOpen]).toEqual([true, false]);
  game.messages();
  // Ends the replay as if it had run through. The result, held back until then, must open now and
  // bring no message with it.
  replay.checkFinishChlg();
  game.shown(threeRealmsResult);
  expect(game.messages()).toEqual([]);
});

test('who still chooses teams as the race ends is told so', (game) => {
  const gate = signUp(game);
  game.wait(8 * HOUR + 6 * MINUTE);
  game.tap(gate.btnSignUp);
  game.shown(SysRef.threeRealmsFormat);
  game.messages();
  // The hour goes past the end of the race. The editor has to close itself and say why, exactly
  // once.
  game.wait(HOUR);
  expect([SysRef.threeRealmsFormat.isOpen, game.messages()]).toEqual([false, ['本场大战已结束']]);
});
