/*
 * Answers the messages about both pillars by handing them to three objects of one player: the week
 * keeps stages and stars, the fights write wins into it, and the ranking gets its score whenever
 * the week is told.
 */
import { sample } from '#sample';
import { PILLAR_FUNCTION } from './pillarRules';
import { StageFights } from './stages/StageFights';
import { StageRanking } from './stages/StageRanking';
import { StageWeek } from './stages/StageWeek';

/** Both pillars for a week: stages of two battles each. */
export default sample((player) => {
  const ranking = new StageRanking(player);
  const week = new StageWeek(player, ranking);
  const fights = new StageFights(player, week);
  const begin = (): void => {
    // Turn first, or the old week would be told.
    week.turn();
    week.tell();
  };
  return {
    opensWith: PILLAR_FUNCTION,
    login: begin,
    newDay: begin,
    ends: () => ranking.forget(),
    '7.30': ({ stage }) => fights.fight(stage),
    '28.169': ({ stars }) => {
      const result = week.claim(stars);
      player.send('28.169', { stars, result });
      if (!result) week.tell();
    },
    '28.170': () => ranking.tell(week.number),
  };
});
