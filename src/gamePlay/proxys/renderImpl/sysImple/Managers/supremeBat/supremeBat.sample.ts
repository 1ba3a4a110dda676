/*
 * Plays the server's part of the camp contest for one player. The objects that keep the contest
 * are built on one another, cups first and records last, so their order of creation is fixed. A
 * "32.24" message picks its handler by operate, and a sign-up or a guess is followed by fresh
 * news, so that the windows show the new state.
 */
import type { Answer } from '#game';
import { sample } from '#sample';
import { isOfCamp } from './campTeams';
import { CampCups } from './contest/CampCups';
import { CampFighter } from './contest/CampFighter';
import { CampNews } from './contest/CampNews';
import { CampRecords } from './contest/CampRecords';
import { FUNCTION, SupremeAsk, SupremeRet, TEAM } from './supremeRules';

/** Five camps, each with a contest of its own three evenings a week. */
export default sample((player) => {
  const cups = new CampCups(player);
  const fighter = new CampFighter(player, cups);
  const news = new CampNews(player, cups, fighter);
  const records = new CampRecords(player, cups, fighter, news);
  // The spread comes last, so a ret in more replaces the success set here.
  const answer = (operate: number, more: Partial<Answer<'32.24'>> = {}): void =>
    player.send('32.24', { operate, ret: SupremeRet.ERR_Success, ...more });
  // Keyed by operate; one without an entry, such as LeaveUI (8), gets no answer.
  const answers: Readonly<Record<number, (camp: number, side: number) => void>> = {
    [SupremeAsk.MainUI]: () => news.tell(),
    [SupremeAsk.CheckApplication]: () => news.tellContest(),
    [SupremeAsk.Application]: () => {
      answer(SupremeAsk.Application, { ret: fighter.signUp() });
      news.tell();
    },
    [SupremeAsk.Guess]: (_, side) => {
      answer(SupremeAsk.Guess, { ret: records.guess(side) });
      news.tellGuess();
    },
    [SupremeAsk.Rank]: () => answer(SupremeAsk.Rank, records.ranking),
    [SupremeAsk.MyAllFight]: () => answer(SupremeAsk.MyAllFight, records.ownFights),
    [SupremeAsk.BattleMap]: (camp) => answer(SupremeAsk.BattleMap, records.bracket(camp)),
    [SupremeAsk.SupremeInfo]: () => answer(SupremeAsk.SupremeInfo, records.supremes),
    [SupremeAsk.GuessHistory]: () => answer(SupremeAsk.GuessHistory, records.guesses),
  };
  return {
    opensWith: FUNCTION,
    login: () => news.tellAnew(),
    newDay: () => news.tell(),
    ends: () => {
      for (const all of cups.signups.values()) all.delete(player);
    },
    passes: () => news.follow(),
    fixes: (team) => team === TEAM && fighter.isFixed,
    // Judged by nextCamp, the camp for the coming contest, and for TEAM alone.
    bars: (team, cardonlyid) => team === TEAM && !isOfCamp(player, fighter.nextCamp, cardonlyid),
    '32.24': ({ camp, guessside, operate }) => answers[operate]?.(camp, guessside),
  };
});
