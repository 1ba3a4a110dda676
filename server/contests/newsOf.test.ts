/*
 * Checks for two contests that a player who was fought gets the contest's notice, at once when
 * present and on entering when away. Each row of the table brings its own way to make the second
 * player a possible opponent and then to have the first one fight them, so both tests run the same
 * steps for either contest.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Receives } from '#netData';
import type { Role } from '#server/game/Role';
import ladder from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/ladder/ladder.sample';
import { FIGHTS, LadderQuery } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/ladder/ladderRules';
import { CSArenaCmd } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/ringArena/CSArenaCmd';
import ringArena from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/ringArena/ringArena.sample';
import { chanceOf } from '#test/chance';
import { hear } from '#test/hear';
import { TestRealm } from '#test/TestRealm';

// Mocked anew before each test with chances made from the same word, so that draws don't differ
// from run to run.
beforeEach(() => void vi.spyOn(Math, 'random').mockImplementation(chanceOf('ladder')));

/** Two players of one server; the second one is there, or comes back later. */
function start() {
  const realm = new TestRealm([ladder, ringArena]);
  const [own, other] = realm.join('甲守', '乙守');
  return { own, other, enter: () => realm.enter(other), hears: hear(other).all };
}

/**
 * Listening starts before the request, so that the answer to it is among what was heard.
 */
const toldBy = (who: Role, cmd: keyof Receives, ask: () => void) => {
  const { last } = hear(who);
  ask();
  return last(cmd);
};

/** Only who is shown can be fought, and each refusal shows others. */
const untilShown = (own: Role, answer: keyof Receives, fight: () => void): void => {
  // A thecode other than zero is a refusal and leads to another try. After 500 tries it stops
  // without an error, and then the missing notice fails the test.
  for (let i = 0; i < 500 && toldBy(own, answer, fight).thecode; i++);
};

/**
 * A fight must not let the other player enter, as the second test runs it while they are away.
 */
const attacks: readonly [where: string, notice: keyof Receives, fight: (own: Role, other: Role) => void][] = [
  [
    'ring',
    '31.12',
    (own, other) => {
      const ask = (who: Role, querytype: number, more: object = {}) =>
        who.answer('31.3', { querytype, ...more } as never);
      ask(own, CSArenaCmd.TYPE_UI);
      const { targets } = toldBy(other, '31.4', () => ask(other, CSArenaCmd.TYPE_UI));
      // Whoever has fought there can be challenged.
      ask(other, CSArenaCmd.TYPE_FIGHT, { parm2: targets[0].botid });
      untilShown(own, '31.7', () => ask(own, CSArenaCmd.TYPE_FIGHT, { targetonlyid: other.id }));
    },
  ],
  [
    'ladder',
    '31.29',
    (own, other) => {
      const ask = (who: Role, querytype: number, more: object = {}) =>
        who.answer('31.20', { querytype, ...more } as never);
      ask(own, LadderQuery.QT_UI);
      // Whoever has won there has a place from which others can push them.
      let myrank = -1;
      // A myrank below zero means no place yet. The page is asked for again before each try, and
      // the last target on it is fought.
      for (let i = 0; i < FIGHTS && myrank < 0; i++) {
        const { targets } = toldBy(other, '31.21', () => ask(other, LadderQuery.QT_UI));
        const { botid: parm2, rank: parm1 } = targets.at(-1).basemsg;
        myrank = toldBy(other, '31.21', () => ask(other, LadderQuery.QT_FIGHT, { parm1, parm2 })).myrank;
      }
      untilShown(own, '31.23', () => ask(own, LadderQuery.QT_FIGHT, { parm1: myrank, parm3: other.id }));
    },
  ],
];

test.each(attacks)('who was fought in the %s hears of it', (_, notice, fight) => {
  const { enter, hears, other, own } = start();
  enter();
  fight(own, other);
  expect(hears(notice)).not.toEqual([]);
});

test.each(attacks)('who was away when somebody fought them in the %s hears of it later', (_, notice, fight) => {
  const { enter, hears, other, own } = start();
  fight(own, other);
  // Nothing may have come yet, or the check after entering would prove nothing.
  expect(hears(notice)).toEqual([]);
  enter();
  expect(hears(notice)).not.toEqual([]);
});
