/*
 * Plays the server's part for the contest: it builds one CrossCup and one CrossNews for the player
 * and returns the handlers that answer the client. Requests are answered from the desk of the
 * contest, while login and the passing of time go through the news, which sends what has changed.
 * Bets and worship change the contest first and are answered from its new state.
 */
import { CupPeriod, GOLD, playerWith, sample, shownLineUp } from '#sample';
import { CrossCup } from './contest/CrossCup';
import { CrossNews } from './contest/CrossNews';
import { CsQuery, CsWorship, Setting, TEAM } from './crossRules';

/** Codes of "31.95". */
const Refusal = { ERR_UnJoin: 1, ERR_NoGuess: 2 } as const;

/** The championship between servers, one evening a week. */
export default sample((player) => {
  const contest = new CrossCup(player);
  const news = new CrossNews(player, contest);
  const { cup, desk } = contest;
  const tellGuess = (): void => {
    const { guess } = desk;
    if (guess) player.send('31.100', guess);
    else player.result('31.95', Refusal.ERR_NoGuess);
  };
  // Without an id the desk picks the cell itself; that is how ET_ADVERSARY asks. If there is none,
  // the client gets code 1 instead of a body.
  const tellCell = (id?: number): void => {
    const cell = desk.cell(id);
    if (cell) player.send('31.99', cell);
    else player.result('31.95', Refusal.ERR_UnJoin);
  };
  const answers: Readonly<Record<number, (one: number, two: number) => void>> = {
    [CsQuery.ET_MAIN]: () => news.tellMain(),
    [CsQuery.ET_MYLOG]: () => player.send('31.93', { ullOnlyId: player.id, infos: desk.reports }),
    [CsQuery.ET_MYGUESS]: () => player.send('31.101', { ullOnlyId: player.id, logs: desk.guesses }),
    [CsQuery.ET_RANK]: () => player.send('31.104', { ullOnlyId: player.id, rankInfos: desk.ranking }),
    [CsQuery.ET_TOP]: () => player.send('31.96', desk.tops),
    // The client sends the group first and the stage second, while the desk takes them the other
    // way round.
    [CsQuery.ET_GROUP]: (group, stage) => player.send('31.94', desk.group(stage, group)),
    [CsQuery.ET_ADVERSARY]: () => tellCell(),
    [CsQuery.ET_GUESS]: tellGuess,
    [CsQuery.ET_CELLDETAIL]: (id) => tellCell(id),
  };
  return {
    login: () => news.login(),
    newDay: () => {
      desk.newDay();
      news.tellWhose();
    },
    passes: () => news.follow(),
    // Whoever bets knows what they bet on.
    fixes: (team) => team === TEAM && cup.now?.period === CupPeriod.BET,
    '31.95': ({ nParm1, nParm2, nParm4, nType }) => {
      // A type without an entry is passed over here. ET_VIEW has none, since it needs nParm4, and
      // is handled below.
      answers[nType]?.(nParm1, nParm2);
      const who = nType === CsQuery.ET_VIEW && playerWith(player, nParm4);
      // A line-up, with what its heroes wear.
      if (who) player.send('31.204', { player: desk.campOf(who).playerinfo, formationcards: shownLineUp(who, TEAM) });
    },
    '31.97': ({ tarIndex }) => {
      const nRetcode = contest.mayEnter() ? desk.worship(Number(tarIndex)) : CsWorship.ER_TAR;
      player.send('31.97', { ullOnlyId: player.id, tarIndex, nRetcode });
      // Gold and the renewed tops follow only on success; a refusal ends with its code.
      if (nRetcode !== CsWorship.ER_SUCC) return;
      player.gain(`${GOLD}_${player.setting(Setting.WORSHIP)}`);
      player.send('31.96', desk.tops);
    },
    '31.103': ({ battleTmpId, nval, side }) => {
      const refusal = contest.bet(battleTmpId, side, nval);
      if (refusal) player.result('31.103', refusal);
      else tellGuess();
    },
  };
});
