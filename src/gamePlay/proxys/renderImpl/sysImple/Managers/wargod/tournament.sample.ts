/*
 * Wires the tournament together for one player and maps hooks and client messages to its parts.
 * The objects belong to the player, but the season they work on is shared, so one player's visit
 * brings it on for the others too.
 */
import { sample, warGodOf } from '#sample';
import { GodBets } from './tournament/GodBets';
import { GodClock } from './tournament/GodClock';
import { GodFights } from './tournament/GodFights';
import { GodGroups } from './tournament/GodGroups';
import { GodNews } from './tournament/GodNews';
import { GodSeasons } from './tournament/GodSeasons';
import { LINE_UP } from './tournamentRules';

/** The war god's tournament: three battlefield groups, each from a selection to the one who is supreme. */
export default sample((player) => {
  const clock = new GodClock(player);
  const groups = new GodGroups(player);
  const fights = new GodFights(player);
  // From here on each part takes those made before it, so the order matters.
  const bets = new GodBets(player, clock, fights);
  const seasons = new GodSeasons(player, clock, groups, fights, bets);
  const news = new GodNews(player, clock, groups, fights, bets, seasons);
  return {
    login: () => news.tellAll(),
    passes: () => news.follow(),
    fixes: (team) => team === LINE_UP && bets.rests,
    ends: () => {
      const god = warGodOf(player);
      // Only the player's own title goes; somebody else's stays.
      if (god.supreme === player) god.supreme = null;
    },
    '31.108': ({ betnum, fightid, winside }) => bets.place(fightid, betnum, winside),
    '31.111': () => news.tellOwnFights(),
    '31.112': ({ belongtype, period }) => news.tellPeriod(belongtype, period),
  };
});
