/*
 * Answers for the server in one player's travels, fights and quizzes. Map, travels and quiz are
 * made once and shared by the handlers, so what a travel changes on the map is there when a quiz
 * or a claim needs it. Handlers that can fail return a code, which goes to the player only if it
 * isn't zero.
 */
import { sample } from '#sample';
import { Advice, advisersOf, SeasQuiz } from './quiz/SeasQuiz';
import { SeasMap } from './travel/SeasMap';
import { Travels } from './travel/Travels';

/** Of privileges: travels without looking. */
const PACK = 9;

/** What happens on the travel over mountains and seas, and what comes of it. */
export default sample((player) => {
  const map = new SeasMap(player);
  const travels = new Travels(player, map);
  const quiz = new SeasQuiz(player, map);
  // Help comes in through the helper's own 2.193 handler, which finds this player's quiz by the id
  // set here.
  advisersOf(player).set(`${player.id}`, (from, asked) => quiz.advise(from, asked));
  const refuse = (command: '2.190' | '2.191' | '2.192' | '2.195', code: number): void => {
    if (code) player.result(command, code);
  };
  return {
    opensWith: 180, // 山海行
    // Old events are expired before the map is told, so the client doesn't hear of events that
    // have run out.
    login: () => {
      travels.setOut();
      map.expire();
      travels.tell();
      map.tell();
      travels.rest();
    },
    // Any other recharge passes at once; the privilege pack is sold only while the map isn't
    // explored.
    sells: (recharge) =>
      recharge !== player.row('mydb_tequanshangcheng_tbl', PACK)?.['rechargeID|d'] || !map.isExplored,
    newDay: () => {
      quiz.used = 0;
    },
    passes: () => {
      map.expire();
      travels.rest();
      quiz.listen();
    },
    '2.190': (asked) => {
      map.expire();
      travels.rest();
      refuse('2.190', travels.go(asked));
    },
    '2.191': (asked) => refuse('2.191', quiz.answer(asked)),
    '2.192': (asked) => refuse('2.192', quiz.callForHelp(asked)),
    '2.193': (asked) =>
      player.result('2.193', advisersOf(player).get(`${asked.playerid}`)?.(player, asked) ?? Advice.LATE),
    '2.194': ({ chapter, region }) => map.claim(chapter, region),
    '2.195': (asked) => refuse('2.195', travels.fight(asked)),
  };
});
