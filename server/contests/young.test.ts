import { expect, test } from 'vitest';
import arena from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/arena/arena.sample';
import { TestRealm } from '#test/TestRealm';
import { guildsOf } from '../guilds/Guilds';
import type { Person } from '../Player';
import { postOf } from '../players/Post';
import { Contest } from './Contest';

const HOUR = 3600;
const DAY = 24 * HOUR;
const young = { opensToday: true, start: { like: 60, level: 1 } } as const;

const highest = (people: readonly Pick<Person, 'level'>[]): number => Math.max(...people.map(({ level }) => level));

function pass(realm: TestRealm, seconds: number): void {
  realm.clock.now += seconds;
  // What a new day brings comes before whoever is new.
  for (let i = 0; i < 2; i++) for (const each of realm.everywhere.realms) each.tick();
}

test('on a young server nobody stands where no player can have come; stronger ones follow from day to day', () => {
  const realm = new TestRealm([], young);
  const [player] = realm.join('甲守');
  const contest = Contest.of(player, 'young', { begin: (share) => 1000 * share });
  const guilds = guildsOf(player);
  const seen = [0, 6, 30, 110].map((days) => {
    pass(realm, days * DAY);
    guilds.goOn();
    const members = guilds.ranking.flatMap(({ members }) => [...members.keys()].map((id) => guilds.person(id)!));
    return {
      contest: highest(contest.list.map(({ person }) => person)),
      guilds: highest(members),
      guild: highest(guilds.ranking),
      members: members.length,
    };
  });
  expect([seen[0].guild, seen[0].contest, seen[0].guilds].map((level, i) => level <= [1, 54, 54][i])).not.toContain(
    false,
  );
  for (const what of ['contest', 'guilds', 'guild', 'members'] as const) {
    const values = seen.map((each) => each[what]);
    expect(values, what).toEqual([...new Set(values)].sort((a, b) => a - b));
  }
  expect(seen[3].contest).toBe(120);
});

// A server whose machine slept finds the new day late.
test.each([1, 12 * HOUR, 3 * DAY])(
  'whoever comes to a young server takes nobody’s place for the night before: %i s later',
  (late) => {
    const realm = new TestRealm([arena], young);
    const [player] = realm.join('甲守');
    const contest = Contest.of(player, 'arena', { begin: () => 0 });
    pass(realm, player.beginOf(player.today + 1) - player.now - 1);
    // Behind all others.
    contest.join(player).points = -1;
    const place = contest.placeOf(player);
    pass(realm, late);
    const [letter] = postOf(player).of(player);
    expect(letter.text).toContain(`第${place}名`);
    const company = contest.list.length;
    pass(realm, DAY);
    expect(contest.list.length).toBeGreaterThan(company);
  },
);

test('a server that opens just before midnight has its first day on the morrow', () => {
  const realm = new TestRealm([], young);
  const [player] = realm.join('甲守');
  const evening = new TestRealm([], { ...young, now: () => realm.clock.now + 12 * HOUR - 600 });
  const [late] = evening.join('甲守');
  expect([late.today, highest(late.robots)]).toEqual([player.today, highest(player.robots)]);
  realm.clock.now += 20 * HOUR;
  for (const each of [realm, realm, evening, evening]) each.tick();
  expect([late.serverDay, highest(late.robots) < highest(player.robots)]).toEqual([2, true]);
});

test('servers of one contest show their own people as far as each of them is', () => {
  const old = new TestRealm([], young);
  const [veteran] = old.join('甲守');
  pass(old, 100 * DAY);
  const realm = new TestRealm([], young, old);
  const [player] = realm.join('乙守');
  const contest = Contest.of(player, 'both', { isBetweenServers: true, begin: () => 0 });
  const levelOn = (server: number): number =>
    highest(contest.list.flatMap(({ person }) => (Math.floor(Number(person.id) / 1e6) === server ? [person] : [])));
  expect([levelOn(1), levelOn(2) <= 54]).toEqual([highest(veteran.robots), true]);
  pass(old, 10 * DAY);
  expect(levelOn(2)).toBeGreaterThan(60);
});
