/*
 * Plays the server's part of the championship for one player. `Championship` is shared by
 * `CupNews`, which sends news and replays, and `Spectator`, which handles bets and worship, so all
 * three speak of the same tournament. The returned object answers the client's numbered requests
 * and reacts to login, a new day and passing time.
 */
import { archiveOf, barrageOf, sample, shownFights } from '#sample';
import { BARRAGE, TEAM } from './championshipRules';
import { Championship } from './cup/Championship';
import { CupNews } from './cup/CupNews';
import { Spectator } from './cup/Spectator';

/** How lists of battles number the stages. */
const RECORDED = [0, 2, 1];

/** A tournament of the server's players for each of its weeks. */
export default sample((player) => {
  const championship = new Championship(player);
  const news = new CupNews(player, championship);
  const spectator = new Spectator(player, championship, news);
  shownFights(player).set('championship', () =>
    championship.cup.tournament.rounds.flat().flatMap(({ left, result, round }) => {
      // Matches without a result, or whose battle is no longer in the archive, are left out.
      // `RECORDED` swaps the last two stages: 1 becomes 2 and 2 becomes 1.
      const fight = result?.fight && archiveOf(player).find(result.fight);
      return fight ? [{ fight, by: left, stage: RECORDED[championship.cup.stageOf(round)[0]] }] : [];
    }),
  );
  return {
    login: () => {
      news.tellAnew();
      // Who may not enter yet still gets the news above, but neither worship nor barrage.
      if (!championship.mayEnter) return;
      spectator.tellWorship();
      player.send('16.81', { infos: barrageOf(player, BARRAGE, !!championship.cup.now) });
    },
    newDay: () => {
      // Reset even for those who may not enter yet, so the count is right once they may.
      spectator.worshipped = 0;
      if (championship.mayEnter) spectator.tellWorship();
    },
    passes: () => news.follow(),
    // Whoever bets knows what they bet on.
    fixes: (team) => team === TEAM && championship.cup.isBetOn(player),
    '16.46': () => news.tellReports(),
    '16.47': ({ nindex }) => spectator.tellWorship(spectator.worship(nindex)),
    '16.50': () => player.send('16.50', { infos: championship.chart }),
    '16.51': ({ group, period }) =>
      player.send('16.51', {
        period,
        group,
        infos: period > 0 ? championship.cup.groupOf(period, group).map((match) => championship.fightOf(match)) : [],
      }),
    '16.52': ({ fightid }) => news.replay(fightid),
    '16.53': () => news.tellRace(),
    '16.55': () => spectator.collect(),
    '16.56': ({ betnum, betside }) => spectator.bet(betnum, betside),
    '16.57': () => news.tellBets(),
    '16.58': () => news.tellFight(),
  };
});
