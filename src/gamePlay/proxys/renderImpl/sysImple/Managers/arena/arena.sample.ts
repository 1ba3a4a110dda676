/*
 * Plays the server's side of the arena for one player. Standing, fights and board are built in
 * this order because each takes the ones before it, and all three work on the same contest.
 * Commands arrive by number and are handed to the object that answers them.
 */
import { sample, storedFight } from '#sample';
import { ArenaQuery } from './ArenaCmd';
import { ArenaBoard } from './season/ArenaBoard';
import { ArenaFights } from './season/ArenaFights';
import { ArenaSeason } from './season/ArenaSeason';

/** The arena of a server: a week's season among its players and robots. */
export default sample((player) => {
  const standing = new ArenaSeason(player);
  const fights = new ArenaFights(player, standing);
  const board = new ArenaBoard(player, standing, fights);
  return {
    opensWith: 15, // 论剑台
    login: () => {
      fights.news.login();
      standing.settle();
      fights.receive();
    },
    newDay: () => standing.startDay(),
    passes: () => {
      fights.receive();
      standing.settle();
    },
    '16.6': ({ onlyid, querytype }) => {
      // Wrapped in functions, so that just the chosen answer is carried out; an unknown querytype
      // finds no entry and stays unanswered.
      const answers: Readonly<{ [query: number]: () => void }> = {
        [ArenaQuery.INFO]: () => fights.show(),
        [ArenaQuery.RANK]: () => board.tellRanks(),
        [ArenaQuery.FIGHT]: () => fights.fight(onlyid),
        [ArenaQuery.DETAIL]: () => board.tellDetail(onlyid),
        [ArenaQuery.RECORDS]: () => player.send('16.18', { infos: [...standing.contest.recordsOf(player)] }),
        [ArenaQuery.WORSHIP]: () => board.worship(onlyid),
        [ArenaQuery.BOX]: () => standing.claim(),
      };
      answers[querytype]?.();
    },
    '16.22': ({ index }) => {
      // A fight that is not found is answered with a code instead of a record.
      const fight = storedFight(player, index);
      player.send('16.23', fight ? { fightresult: fight.record } : { thecode: 1 });
    },
  };
});
