/*
 * Checks the rules of the arena on the server's side, with no screens. Each player asks through
 * "31.140", and what they are told is kept by message, so a test reads the last answer or all of
 * them. Time moves only when a test sets the realm's clock, and a new day must be turned for each
 * role besides. Players are offline until they enter, which decides whether news reaches them as a
 * message or as a letter.
 */
import { expect, test, vi } from 'vitest';
import { postOf, relationsOf } from '#sample';
import type { Role } from '#server/game/Role';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import teamArena from './teamArena.sample';
import { MOST_FIGHTS, RECOVERY, TeamQuery } from './teamRules';

const WEEK = 7 * 86_400;

/** Players of one server, and what each is told. */
function start(realm = new TestRealm([teamArena]), ...names: string[]) {
  // The first two always join, in this order, so tests can rely on their names. Further names
  // follow behind them.
  const players = realm.join('甲守', '乙守', ...names).map((role) => {
    const ask = (eType: number, parm1: Role['id'] = 0) => role.answer('31.140', { eType, parm1 } as never);
    return { ...hear(role), ask, enter: () => realm.enter(role), role };
  });
  // Gives each player a first "31.141", so that there is a state to read before anything has
  // happened.
  for (const { ask } of players) ask(TeamQuery.UI);
  return players;
}

// An invitation sent back to whoever has asked counts as a yes, so both rows must lead to the same
// team.
test.each([
  ['who accepts', TeamQuery.ACCEPT],
  ['who asks back', TeamQuery.INVITE],
])('both of a team see at once that it is one, with somebody %s, and that it is none any more', (_, answer) => {
  const [own, other] = start();
  own.ask(TeamQuery.INVITE, other.role.id);
  expect(other.last('31.156').invites).toMatchObject([{ szName: '甲守' }]);
  other.ask(answer, own.role.id);
  expect([own, other].map(({ last }) => last('31.141').otherInfo?.szName)).toEqual(['乙守', '甲守']);
  expect(other.last('31.156').invites).toEqual([]);
  other.ask(TeamQuery.LEAVE);
  expect([own, other].map(({ last }) => last('31.141').otherInfo)).toEqual([undefined, undefined]);
});

test('who refuses is no longer asked, and nobody waits for them for ever', () => {
  const [own, other] = start();
  own.ask(TeamQuery.INVITE, other.role.id);
  other.ask(TeamQuery.REFUSE, own.role.id);
  expect([other.last('31.156').invites, other.last('31.141').invs]).toEqual([[], 0]);
  own.ask(TeamQuery.INVITE, other.role.id);
  // The other has been asked again and hasn't answered. The search doesn't wait for that and
  // brings a robot, marked by -1.
  own.ask(TeamQuery.SEEK);
  expect(own.last('31.141').otherInfo).toMatchObject({ svrPlantId: -1 });
  // What was asked before has lost its sense.
  other.ask(TeamQuery.HALL);
  expect(other.last('31.146').invites).toEqual([]);
});

test('an invitation ends when either avoids the other, and a second yes changes nothing', () => {
  const [own, other] = start();
  const { blocked } = relationsOf(own.role).of(own.role);
  own.ask(TeamQuery.INVITE, other.role.id);
  // Blocked after the invitation was sent, so the check has to happen when it is accepted, too.
  blocked.add(`${other.role.id}`);
  other.ask(TeamQuery.ACCEPT, own.role.id);
  expect(own.last('31.141').otherInfo).toBeUndefined();
  blocked.clear();
  own.ask(TeamQuery.INVITE, other.role.id);
  // Watches from before the first yes. No call at all means that neither that one nor the repeated
  // one is refused.
  const result = vi.spyOn(other.role, 'result');
  other.ask(TeamQuery.ACCEPT, own.role.id);
  other.ask(TeamQuery.ACCEPT, own.role.id);
  expect([own.last('31.141').otherInfo?.szName, result.mock.calls]).toEqual(['乙守', []]);
});

test('who asks somebody whom they avoid hears why that leads nowhere', () => {
  const [own, other] = start();
  relationsOf(own.role).of(own.role).blocked.add(`${other.role.id}`);
  const result = vi.spyOn(own.role, 'result');
  own.ask(TeamQuery.INVITE, other.role.id);
  expect(result.mock.calls).toEqual([['31.140', 13]]);
});

test('the search asks nobody twice who has refused', () => {
  const [own, other] = start();
  other.enter();
  own.ask(TeamQuery.SEEK);
  expect(other.last('31.156').invites).toMatchObject([{ szName: '甲守' }]);
  other.ask(TeamQuery.REFUSE, own.role.id);
  // The only other player has refused, so the second search falls back on a robot and leaves their
  // invitations empty.
  own.ask(TeamQuery.SEEK);
  expect([other.last('31.156').invites, own.last('31.141').otherInfo.svrPlantId]).toEqual([[], -1]);
});

test('the search asks nobody who avoids the player: they would never answer', () => {
  const [own, other] = start();
  other.enter();
  // Here the other player avoids the one who searches, the reverse of an own block. The search has
  // to look at both sides.
  relationsOf(other.role).of(other.role).blocked.add(`${own.role.id}`);
  own.ask(TeamQuery.SEEK);
  expect(own.last('31.141').otherInfo).toMatchObject({ svrPlantId: -1 });
});

test('friends come first in the hall, then who is there', () => {
  // The friend joins last and never enters, yet must be listed first. So friendship counts before
  // presence, and presence before the order of joining.
  const [own, away, here, friend] = start(undefined, '丙守', '丁守');
  here.enter();
  relationsOf(own.role).befriend(own.role, friend.role);
  own.ask(TeamQuery.HALL);
  const names = own.last('31.146').recos.map(({ szName }: { szName: string }) => szName);
  expect(names.slice(0, 3)).toEqual([friend, here, away].map(({ role }) => role.name));
});

test('the hall offers nobody whom the player avoids, and finds names as other lists show them', () => {
  const [own, other] = start();
  const names = () => own.last('31.146').recos.map(({ szName }: { szName: string }) => szName);
  // The name carries the mark of its server in front, as other lists show it, and still finds the
  // plain name.
  own.role.answer('31.157', { szName: 's1.乙守' } as never);
  expect(names()).toEqual(['乙守']);
  relationsOf(own.role).of(own.role).blocked.add(`${other.role.id}`);
  own.ask(TeamQuery.HALL);
  expect(names()).not.toContain('乙守');
});

test('a match waits for who comes back in time', () => {
  const [{ ask, last }] = start();
  ask(TeamQuery.MATCH);
  const { teamId } = last('31.148');
  // Asking again before the fight brings back the same match, known by its teamId, and no new one.
  ask(TeamQuery.MATCH);
  expect(last('31.148').teamId).toBe(teamId);
  ask(TeamQuery.FIGHT);
  expect(last('31.150').infos).toHaveLength(3);
  // The match is used up by the first fight. A second try is refused with code 7 and isn't
  // counted, so playTimes stays at 1.
  ask(TeamQuery.FIGHT);
  expect([last('2.6').code, last('31.141').playTimes]).toEqual([7, 1]);
});

test('a match is off once a companion has deleted the account, or its season has passed', () => {
  const realm = new TestRealm([teamArena]);
  const [own, other] = start(realm);
  own.ask(TeamQuery.INVITE, other.role.id);
  other.ask(TeamQuery.ACCEPT, own.role.id);
  own.ask(TeamQuery.MATCH);
  // Removes the companion between the making of the match and its fight, which must then be
  // refused.
  realm.accounts.delete(other.role.account);
  own.ask(TeamQuery.FIGHT);
  own.ask(TeamQuery.MATCH);
  // The second match is made in one season and fought a week later, in the next. It is refused
  // with the same code, and neither try counts as a fight.
  realm.clock.now += WEEK;
  own.ask(TeamQuery.FIGHT);
  const codes = own.all('2.6').map(({ code }) => code);
  expect([codes.slice(-2), own.last('31.141').playTimes]).toEqual([[7, 7], 0]);
});

test('each of a team fights once, whatever order is asked for', () => {
  const [{ ask, last, role }] = start();
  ask(TeamQuery.MATCH);
  const { leftInfos, teamId } = last('31.148');
  const order = (...places: number[]) => role.answer('31.149', { leftInfos: places, teamId } as never);
  // Each number is a place in the former order: 2, 0, 1 puts the third member first, then the
  // first and the second.
  order(2, 0, 1);
  expect(last('31.148').leftInfos).toEqual([2, 0, 1].map((at) => leftInfos[at]));
  // Five places for three members, and then one member three times. Neither may change the number
  // of bouts, which stays at three.
  order(0, 1, 2, 0, 0);
  order(0, 0, 0);
  ask(TeamQuery.FIGHT);
  expect(last('31.150').infos).toHaveLength(3);
});

test('a match counts for both of a team, whoever began it, and who was away finds a letter', () => {
  const [own, other] = start();
  own.ask(TeamQuery.INVITE, other.role.id);
  other.ask(TeamQuery.ACCEPT, own.role.id);
  const fight = () => {
    own.ask(TeamQuery.MATCH);
    own.ask(TeamQuery.FIGHT);
  };
  // The line is kept so that the test can close it later and leave the companion offline.
  const line = other.enter();
  fight();
  expect([8, 9]).toContain(other.last('2.6').code);
  const { limitVal, myInfo, playTimes } = other.last('31.141');
  // Points above zero must go with code 8, a win, and none with code 9, a loss.
  expect([limitVal, playTimes, myInfo.playVal > 0]).toEqual([10, 1, other.last('2.6').code === 8]);
  // From here the companion is away. The letter speaks of one match, as the first was told while
  // they were there.
  line.isOpen = false;
  fight();
  other.enter();
  expect(
    postOf(other.role)
      .of(other.role)
      .map(({ text }) => text),
  ).toEqual([expect.stringContaining('甲守带着你的阵容登台1场')]);
});

test('a companion takes somebody along so often a day, and nobody who has left', () => {
  const realm = new TestRealm([teamArena]);
  const [own, ...others] = start(realm, '丙守');
  const pair = (other: (typeof others)[number]) => {
    own.ask(TeamQuery.INVITE, other.role.id);
    other.ask(TeamQuery.ACCEPT, own.role.id);
  };
  const countOf = ({ ask, last }: typeof own): number => {
    // Asks first, because the last state received may be older than the latest match.
    ask(TeamQuery.UI);
    return last('31.141').playTimes;
  };
  const [left, stayed] = others;
  pair(left);
  own.ask(TeamQuery.MATCH);
  // Leaves after the match was made and before it is fought. The fight still counts for the one
  // who began it, but not for whoever has left.
  left.ask(TeamQuery.LEAVE);
  own.ask(TeamQuery.FIGHT);
  pair(stayed);
  for (let match = 0; match < 12; match++) {
    // Half an hour a match restores six fights over the twelve. From the 9 left after the first
    // match, 9 + 6 - 12 = 3 remain, so the player never runs out.
    realm.clock.now += RECOVERY / 2;
    own.ask(TeamQuery.MATCH);
    own.ask(TeamQuery.FIGHT);
  }
  // The player has 1 + 12 = 13 matches. The companion who stayed was taken along twelve times, but
  // only ten count.
  expect([own, left, stayed].map(countOf)).toEqual([13, 0, MOST_FIGHTS]);
});

test('who stays away has the rewards of both seasons in which a companion took them along', () => {
  const realm = new TestRealm([teamArena]);
  const [own, other] = start(realm);
  // Adds up the items of all season letters so far, so the sum grows with each season that is
  // rewarded.
  const rewards = () =>
    postOf(other.role)
      .of(other.role)
      .filter(({ title }) => title === '组队论剑赛季奖励')
      .flatMap(({ items }) => items)
      .reduce((sum, { itemcount }) => sum + Number(itemcount), 0);
  const seasons = [0];
  own.ask(TeamQuery.INVITE, other.role.id);
  other.ask(TeamQuery.ACCEPT, own.role.id);
  for (let season = 0; season < 2; season++) {
    own.ask(TeamQuery.MATCH);
    own.ask(TeamQuery.FIGHT);
    realm.clock.now += WEEK;
    // Both roles turn the day after the clock has moved on. The companion never enters, so the
    // rewards must come without a login.
    for (const { role } of [own, other]) role.turnDay();
    seasons.push(rewards());
  }
  expect(seasons[1]).toBeGreaterThan(0);
  expect(seasons[2]).toBeGreaterThan(seasons[1]);
});

test('who never fought has no place in the season', () => {
  const [own, other] = start();
  own.ask(TeamQuery.MATCH);
  own.ask(TeamQuery.FIGHT);
  for (const { ask } of [own, other]) ask(TeamQuery.UI);
  // The rank -1 stands for no place, and somebody who has only looked at the arena keeps it.
  expect([own.last('31.141').myInfo.rank > 0, other.last('31.141').myInfo.rank]).toEqual([true, -1]);
});

test('a companion finds the match among their records, too', () => {
  const [own, other] = start();
  own.ask(TeamQuery.INVITE, other.role.id);
  other.ask(TeamQuery.ACCEPT, own.role.id);
  own.ask(TeamQuery.MATCH);
  own.ask(TeamQuery.FIGHT);
  other.ask(TeamQuery.RECORDS);
  const [{ players, recordId }] = other.last('31.144').infos;
  // The one who began the match comes first among the players and the companion second, also in
  // the companion's own records.
  expect(players.slice(0, 2).map(({ onlyId }: { onlyId: number }) => onlyId)).toEqual([own.role.id, other.role.id]);
  other.ask(TeamQuery.DETAIL, recordId);
  const { infos } = other.last('31.145');
  expect(infos).toHaveLength(3);
  // What they see of the leader's heroes belongs to these.
  const idsOf = (heroes: readonly { cardid: number }[]) => heroes.map(({ cardid }) => cardid);
  const [{ formationdetail, leftInfo }] = infos;
  expect(idsOf(formationdetail.left)).toEqual(idsOf(leftInfo.fightobjs));
});

test('nobody is asked who cannot come yet', () => {
  const [own, other] = start();
  other.enter();
  // Lowers the level while the other is online, so that the level alone keeps the search from
  // asking them.
  vi.spyOn(other.role, 'level', 'get').mockReturnValue(10);
  own.ask(TeamQuery.SEEK);
  expect(own.last('31.141').otherInfo).toMatchObject({ svrPlantId: -1 });
});

test('who is left by a companion hears of it, there or away', () => {
  const [own, other] = start();
  const pair = () => {
    own.ask(TeamQuery.INVITE, other.role.id);
    other.ask(TeamQuery.ACCEPT, own.role.id);
  };
  const line = own.enter();
  pair();
  // Code 11 tells that the team has formed, and 10 that the companion has left.
  expect(own.last('2.6').code).toBe(11);
  other.ask(TeamQuery.LEAVE);
  expect(own.last('2.6').code).toBe(10);
  pair();
  // With the line closed, the same parting must arrive as a letter instead.
  line.isOpen = false;
  other.ask(TeamQuery.LEAVE);
  expect(
    postOf(own.role)
      .of(own.role)
      .map(({ text }) => text),
  ).toEqual([expect.stringContaining('乙守与你不再同队')]);
});

test('a robot whom the player has left behind lets a stronger one take its place', () => {
  const realm = new TestRealm([teamArena]);
  const [{ ask, last, role }] = start(realm);
  const weakest = -1;
  ask(TeamQuery.INVITE, weakest);
  // Raises the player's power far above the robot's. The new robot must then have more than 0.85 ×
  // 300,000 = 255,000.
  vi.spyOn(role, 'power', 'get').mockReturnValue(300_000);
  // The clock moves and the day is turned as well, because the robot is renewed at the change of
  // day.
  realm.clock.now += 86_400;
  role.turnDay();
  ask(TeamQuery.UI);
  const { onlyId, scoreVal } = last('31.141').otherInfo;
  expect(onlyId).not.toBe(weakest);
  expect(scoreVal).toBeGreaterThan(0.85 * role.power);
  expect(
    postOf(role)
      .of(role)
      .map(({ title }) => title),
  ).toEqual(['组队论剑换了同伴']);
});

test('who wins ten matches a day is the first within a week, and in the highest tier', () => {
  const [{ role }] = start();
  // The rows are read as rising in points, so the last one reached is the player's present tier.
  const tiers = role.table('mydb_zuduiduanwei_tbl');
  let points = 0;
  // Ten matches a day for seven days. Each win adds what the tier reached so far grants, so the
  // gain can change on the way up.
  for (let match = 0; match < 70; match++)
    points += tiers.findLast((row) => points >= row['段位积分|d'])!['胜利增加积分|d'];
  const robots = role.table('mydb_zuduijiqiren_tbl_utf8').map((row) => row['积分|d']);
  // The sum has to be above every robot's points and above the threshold of the last tier, not
  // merely equal.
  expect(points).toBeGreaterThan(Math.max(...robots, tiers.at(-1)!['段位积分|d']));
});
