/*
 * Plays the ladder through its requests, as a client would, and checks the last answer of each
 * kind. Every test begins with a realm of its own with two players in it, and most move its clock
 * by hand to get past an hour or the end of a season. Where a climb is needed, battles are still
 * fought, but their outcome is set to a win. Rivals are drawn by chance, so tests that need a
 * certain one ask again until they get it.
 */
import { expect, test, vi } from 'vitest';
import { postOf } from '#sample';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import kingsRoad from './kingsRoad.sample';
import { emUItype } from './krRules';

/** Two players of one server, and what each is told. */
function start(realm = new TestRealm([kingsRoad])) {
  return realm.join('甲守', '乙守').map((role) => {
    const ask = (eType: number, parm = 0, tarUllonlyId = 0) =>
      role.answer('31.71', { eType, parm, tarUllonlyId } as never);
    return { ...hear(role), ask, role };
  });
}

test('players of one ladder meet, and know their places', () => {
  const [own, other] = start();
  other.ask(emUItype.UI_MATCH);
  other.ask(emUItype.UI_BATTLE);
  // Only a rival who is a player comes with dstInfo; robots are passed over, for 200 searches at
  // most.
  for (let i = 0; i < 200 && !own.last('31.73')?.dstInfo; i++) own.ask(emUItype.UI_MATCH);
  expect(own.last('31.73').dstInfo.simpleinfo.myname).toBe('乙守');
  own.ask(emUItype.UI_BATTLE);
  for (const { ask } of [own, other]) ask(emUItype.UI_MAIN);
  const [mine, theirs] = [own, other].map(({ last }) => last('31.72'));
  expect(mine.nMyRank).not.toBe(theirs.nMyRank);
  // More points must mean a smaller place: places 5 and 8 with 60 and 40 points give -3 * 20 =
  // -60. Equal points give 0.
  expect((mine.nMyRank - theirs.nMyRank) * (mine.dwVal - theirs.dwVal)).toBeLessThanOrEqual(0);
  // Who was attacked finds the fight, too, with both line-ups.
  other.ask(emUItype.UI_BATTLE_P_LOG);
  const [{ fightId, left, right }] = other.last('31.78').info;
  const text = new TextDecoder();
  expect([left, right].map(({ szName }) => text.decode(szName))).toEqual(['甲守', '乙守']);
  other.ask(emUItype.UI_BATTLE_BRIEFING, fightId);
  const { briefinginfo, formationDetail } = other.last('31.79');
  expect([briefinginfo.leftPlayer.name, briefinginfo.rightPlayer.onlyid]).toEqual(['甲守', other.role.id]);
  expect(formationDetail.right.filter(({ cardid }: { cardid?: number }) => cardid)).not.toHaveLength(0);
});

test('the best of a season that has ended stay who they were', () => {
  const realm = new TestRealm([kingsRoad]);
  const { clock } = realm;
  const [{ ask, last }] = start(realm);
  const bestOf = (season: number) => {
    ask(emUItype.UI_TOPRANK, season);
    return last('31.80').infos.map(({ szName }: { szName: Uint8Array }) => new TextDecoder().decode(szName));
  };
  ask(emUItype.UI_MAIN);
  const { seasonEndTime } = last('31.72');
  // Robots go on until the last evening.
  for (; clock.now < seasonEndTime; clock.now += 6 * 3600) bestOf(1);
  // Read before the change of season; afterwards the same question is answered from the stored
  // tops, no longer from the running list.
  const best = bestOf(1);
  clock.now += 24 * 3600;
  ask(emUItype.UI_MAIN);
  expect(last('31.72').seasonIndex).toBe(2);
  expect(bestOf(1)).toEqual(best);
});

test("a series doesn't count before it is won, and fights can still be read in the next season", () => {
  const realm = new TestRealm([kingsRoad]);
  const [own, other] = start(realm);
  // Bound before the spy replaces the method, or the mock would call itself.
  const battle = own.role.battle.bind(own.role);
  vi.spyOn(own.role, 'battle').mockImplementation((terms) => ({ ...battle(terms), win: true }));
  // Waits for exactly 60 points, so stakes that skip that number would keep this loop from ending.
  while (own.last('31.72')?.dwVal !== 60) {
    own.ask(emUItype.UI_MATCH);
    own.ask(emUItype.UI_BATTLE);
  }
  for (let i = 0; i < 200 && !other.last('31.73')?.dstInfo; i++) other.ask(emUItype.UI_MATCH);
  // The tier shown to the other player must come from the career, where it is still 1, and not be
  // worked out from the points.
  expect([own.last('31.72').dwIndex, other.last('31.73').dstDwId]).toEqual([1, 1]);
  realm.clock.now = own.last('31.72').seasonEndTime + 24 * 3600;
  own.ask(emUItype.UI_BATTLE_P_LOG);
  const [{ fightId }] = own.last('31.78').info;
  own.ask(emUItype.UI_BATTLE_BRIEFING, fightId);
  expect(own.last('31.79')?.formationDetail.fightId).toBe(fightId);
});

test('nobody buys a match that could not be fought any more', () => {
  const realm = new TestRealm([kingsRoad]);
  const { clock } = realm;
  const [{ ask, last, role }] = start(realm);
  role.gain('701002_1000');
  ask(emUItype.UI_MAIN);
  clock.now = last('31.72').seasonEndTime + 60;
  ask(emUItype.UI_BUY);
  // 2 is EC_TIME: the season is checked before price and purse, so nothing is paid.
  expect(last('2.6').code).toBe(2);
  ask(emUItype.UI_MAIN);
  expect(last('31.72').nBuyVal).toBe(0);
});

test('who begins at the foot meets others from there, and loses little to the stronger', () => {
  const [{ ask, last }] = start();
  // No fight comes between the searches, so all 40 start from the same points.
  const tiers = Array.from({ length: 40 }, () => {
    ask(emUItype.UI_MATCH);
    return last('31.73').dstDwId;
  });
  expect(Math.max(...tiers)).toBeLessThanOrEqual(3);
});

test('first rewards that wait at the end of a season come by mail, as the next one begins lower', () => {
  const realm = new TestRealm([kingsRoad]);
  const { clock } = realm;
  const [{ ask, last, role }] = start(realm);
  const battle = role.battle.bind(role);
  vi.spyOn(role, 'battle').mockImplementation((terms) => ({ ...battle(terms), win: true }));
  for (let i = 0; i < 5; i++) {
    ask(emUItype.UI_MATCH);
    ask(emUItype.UI_BATTLE);
  }
  expect(last('31.72').dwIndex).toBeGreaterThan(1);
  clock.now = last('31.72').seasonEndTime + 24 * 3600;
  ask(emUItype.UI_MAIN);
  const titles = postOf(role)
    .of(role)
    .map(({ title }) => title);
  expect(titles).toContain('巅峰云梯晋升奖励');
  // The tier reached was 2: sinking by three stops at 1, while firstPrize stays at 2 because that
  // reward went out by mail and can't be claimed again.
  expect([last('31.72').dwIndex, last('31.72').firstPrize]).toEqual([1, 2]);
});

test('the first season is the first that players of the server can take part in', () => {
  // The server opens three days before a season ends, and the ladder a week later.
  const clock = { now: 1_735_704_000 + 9 * 86_400 };
  const realm = new TestRealm([kingsRoad], { now: () => clock.now, opensToday: true });
  const [own] = start(realm);
  clock.now += 7 * 86_400;
  own.ask(emUItype.UI_MAIN);
  // Seasons are counted from the first one open to this server, so the change within these seven
  // days must not make it 2.
  expect(own.last('31.72').seasonIndex).toBe(1);
});

test('the best fight each other by the hour, and everybody can look at it', () => {
  const realm = new TestRealm([kingsRoad]);
  const [{ ask, last }] = start(realm);
  const count = (): number => {
    ask(emUItype.UI_BATTLE_M_LOG);
    return last('31.78').info.length;
  };
  const before = count();
  realm.clock.now += 2 * 3600;
  // The first look fills in six hours, one fight for each; two hours later there are two more.
  expect([before, count()]).toEqual([6, 8]);
  ask(emUItype.UI_BATTLE_BRIEFING, last('31.78').info[0].fightId);
  expect(last('31.79').briefinginfo.timetick).toBe(last('31.78').info[0].dwTime);
});
