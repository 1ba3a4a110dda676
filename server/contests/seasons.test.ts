/*
 * Plays one season of each of six contests with two players and follows it past its end. A table
 * adapts every contest to the same two steps, fighting and reading one's place, so a single test
 * can drive them all. It remembers the places seen just before the rewards arrive, compares them
 * with the letters, and then lets thirty more days pass to see that nothing is paid twice and no
 * place is left over.
 */
import { expect, test } from 'vitest';
import arena from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/arena/arena.sample';
import gradeArena from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/gradeArena/gradeArena.sample';
import ladder from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/ladder/ladder.sample';
import ringArena from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/ringArena/ringArena.sample';
import teamArena from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/teamArena/teamArena.sample';
import zhuwang from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/zhuwang/zhuwang.sample';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';
import type { Sample } from '../Answers';
import type { Role } from '../game/Role';
import { postOf } from '../players/Post';

const HOUR = 3600;
const DAY = 24 * HOUR;
/** Hours of the longest season. */
const LONGEST = 28 * 24;

/**
 * What the shared test needs of a contest. Both methods work through requests alone, and what they
 * read is the newest answer heard by the same player.
 */
interface Arena {
  readonly sample: Sample;
  /** Of the letter that a season ends with. */
  readonly title: string;
  /** Requests that show whom to meet, and the page that the first answer is read from. */
  fight(ask: Ask, last: ReturnType<typeof hear>['last']): void;
  /** The player's place, from 1, as the page tells it. */
  place(ask: Ask, last: ReturnType<typeof hear>['last']): number;
}
type Ask = (cmd: string, body: object) => void;

/**
 * The keys name the tests. Each place asks for its page again before reading, since an older
 * answer would tell an outdated place.
 */
const arenas: Readonly<Record<string, Arena>> = {
  arena: {
    sample: arena,
    title: '论剑台赛季奖励',
    fight: (ask, last) => {
      ask('16.6', { querytype: 0 });
      const [{ botid, onlyid }] = last('16.7').targets;
      // A target without an onlyid is named by its botid in the same field.
      ask('16.6', { querytype: 2, onlyid: onlyid ?? botid });
    },
    place: (ask, last) => {
      ask('16.6', { querytype: 0 });
      return last('16.7').rankindex;
    },
  },
  ring: {
    sample: ringArena,
    title: '跨泽擂台赛季奖励',
    fight: (ask, last) => {
      ask('31.3', { querytype: 0 });
      const [{ botid, target }] = last('31.4').targets;
      ask('31.3', { querytype: 2, targetonlyid: target?.onlyId ?? 0, parm2: botid });
    },
    place: (ask, last) => {
      ask('31.3', { querytype: 0 });
      return last('31.4').myrank;
    },
  },
  teams: {
    sample: teamArena,
    title: '组队论剑赛季奖励',
    fight: (ask) => {
      for (const eType of [4, 10, 11]) ask('31.140', { eType });
    },
    place: (ask, last) => {
      ask('31.140', { eType: 0 });
      return last('31.141').myInfo.rank;
    },
  },
  tuned: {
    sample: zhuwang,
    title: '同律台季末奖励',
    fight: (ask) => {
      for (const type of [1, 2]) ask('65.1', { type });
    },
    place: (ask, last) => {
      ask('65.1', { type: 0 });
      return last('65.2').rank;
    },
  },
  ladder: {
    sample: ladder,
    title: '云梯赛季奖励',
    fight: (ask, last) => {
      ask('31.20', { querytype: 0 });
      const { botid, onlyid, rank } = last('31.21').targets[0].basemsg;
      ask('31.20', { querytype: 1, parm1: rank, parm2: botid, parm3: onlyid });
    },
    place: (ask, last) => {
      ask('31.20', { querytype: 0 });
      // This page counts from 0 and the others from 1, so -1, which means no place, becomes 0 and
      // passes the last check below.
      return last('31.21').myrank + 1;
    },
  },
  grades: {
    sample: gradeArena,
    title: '段位赛季奖励',
    fight: (ask) => {
      for (const queryType of [0, 6, 7]) ask('32.1', { queryType, parm: 0 });
    },
    place: (ask, last) => {
      ask('32.1', { queryType: 0, parm: 0 });
      return last('32.2').Rank;
    },
  },
};

test.each(Object.entries(arenas))(
  '%s: a season ends with one reward for the place that was last seen, and the next begins without anybody',
  (_, { fight, place, sample, title }) => {
    const realm = new TestRealm([sample]);
    const seats = realm.join('甲守', '乙守').map((who) => {
      realm.enter(who);
      // Some ladders only list who has won.
      const battle = who.battle.bind(who);
      // The battle is still fought, but its result always says won. The bound original is kept
      // because calling who.battle here would call this function again.
      who.battle = (terms) => ({ ...battle(terms), win: true });
      const { last } = hear(who);
      const ask: Ask = (cmd, body) => void who.answer(cmd as never, body as never);
      return { who, placeNow: () => place(ask, last), fight: () => fight(ask, last) };
    });
    const pass = (seconds: number): void => {
      realm.clock.now += seconds;
      realm.tick();
    };
    // Letters without items don't count, so only a real reward ends the season's loop.
    const lettersOf = (who: Role): string[] =>
      postOf(who)
        .of(who)
        .flatMap((mail) => (mail.title === title && mail.items.length ? [mail.text] : []));
    for (const seat of seats) seat.fight();
    let seen: readonly number[] = [];
    // Ends with the first player's reward, or after 672 hours if none comes.
    for (let hour = 0; hour < LONGEST && !lettersOf(seats[0].who).length; hour++) {
      // All end with an hour.
      pass(HOUR - 1);
      // Read one second before the full hour, because the tick after it may end the season and
      // clear the places.
      seen = seats.map(({ placeNow }) => placeNow());
      pass(1);
    }
    // Equal places would not show whose letter went to whom.
    expect(new Set(seen).size).toBe(2);
    const rewarded = seats.map(({ who }) => lettersOf(who));
    // Exactly one letter each, with that player's own place in it: places 1 and 2 need 第1名 and
    // 第2名.
    expect(rewarded).toEqual(seen.map((at) => [expect.stringContaining(`第${at}名`)]));
    // Nobody fights in these days, so a second letter could only come from a season without them.
    for (let day = 0; day < 30; day++) pass(DAY);
    expect(seats.map(({ who }) => lettersOf(who))).toEqual(rewarded);
    for (const { placeNow } of seats) expect(placeNow()).toBeLessThanOrEqual(0);
  },
);
