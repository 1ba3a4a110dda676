/*
 * Tests the arena's sample at the level of messages, with the tiers changed to three teams.
 * `start` joins named players to one realm and gives each an `ask` for requests, next to the means
 * to read what was sent back. The tests play series, compare what two players are told, and check
 * that an empty team gets filled.
 */
import { expect, test } from 'vitest';
import type { Player } from '#server/sample';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import { TunedArmies } from './TunedArmies';
import zhuwang from './zhuwang.sample';
import { ZhuwangAsk } from './zhuwangRules';

/** All tiers ask for three teams. */
const deep = (player: Player) => {
  // Bound before the method is replaced, since the new one still calls the old.
  const table = player.table.bind(player);
  player.table = ((name: 'mydb_zhuwang_tbl') => {
    const rows = table(name);
    // Rows are copied before the count is changed, so the table's own rows keep their values.
    return name === 'mydb_zhuwang_tbl' ? rows.map((row) => ({ ...row, '队伍数量|d': 3 })) : rows;
  }) as typeof table;
  // The sample reads the table while it is being built, so the replacement has to be in place by
  // now.
  return zhuwang(player);
};

/** Players of one server, and what each is told. */
function start(...names: readonly string[]) {
  return new TestRealm([deep]).join(...names).map((role) => {
    const ask = (type: number) => role.answer('65.1', { type, parm: 0, teams: [], arts: [] });
    return { ...hear(role), ask, role };
  });
}

test('of three teams two decide, and the score says how far points move', () => {
  const [{ all, ask }] = start('甲守');
  for (let i = 0; i < 10; i++) {
    // A fight uses up the rival that was found, so a match has to come before each one.
    ask(ZhuwangAsk.MATCH);
    ask(ZhuwangAsk.FIGHT);
  }
  const series: readonly { fights: { win: boolean }[]; newVal: number; oldVal: number; win: boolean }[] = all('65.4');
  expect(series).toHaveLength(10);
  for (const { fights, newVal, oldVal, win } of series) {
    const won = fights.filter((fight) => fight.win).length;
    // The side with more wins must have exactly two, as in 2:0 or 2:1, because the series stops
    // there.
    expect([won, fights.length - won].sort()[1]).toBe(2);
    expect([win, newVal > oldVal]).toEqual([won === 2, won === 2]);
  }
});

test('players meet with the teams that they have set, and both keep the record', () => {
  const [own, other] = start('甲守', '乙守');
  other.ask(ZhuwangAsk.MATCH);
  other.ask(ZhuwangAsk.FIGHT);
  const found = () => own.last('65.3');
  // The rival is drawn from several, so it may take many requests; 200 is the bound.
  for (let i = 0; i < 200 && found()?.player.szName !== '乙守'; i++) own.ask(ZhuwangAsk.MATCH);
  expect(found().teams).toEqual(other.last('65.2').teams);
  own.ask(ZhuwangAsk.FIGHT);
  const points = other.last('65.2').val;
  for (const { ask, last } of [own, other]) {
    ask(ZhuwangAsk.RECORDS);
    const [{ leftInfo, rightInfo }] = last('65.6').infos;
    // The challenger is on the left in the records of both players.
    expect([leftInfo.szName, rightInfo.szName]).toEqual(['甲守', '乙守']);
  }
  // Who is found loses nothing.
  other.ask(ZhuwangAsk.STATE);
  expect(other.last('65.2').val).toBe(points);
});

test('a team that gave all its heroes away while it was closed is filled as a tier opens it', () => {
  const [{ ask, last, role }] = start('甲守');
  ask(ZhuwangAsk.STATE);
  const { teams } = last('65.2');
  const setup = { teams: teams.map((team: object, i: number) => (i === 1 ? { ...team, heroes: [] } : team)), arts: [] };
  const filled = new TunedArmies(role as never).filled(setup, 2).teams;
  const signs = filled.flatMap(({ heroes }) => heroes.map(({ sign }) => sign));
  // The second team is back to six heroes, and no sign occurs twice across the teams.
  expect([filled[1].heroes.length, new Set(signs).size]).toEqual([6, signs.length]);
});
