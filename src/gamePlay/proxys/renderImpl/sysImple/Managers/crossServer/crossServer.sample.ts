/*
 * Joins the shared bosses to one player's battles and routes login, the new day, passing time and
 * request 16.76 to them.
 */
import { sample } from '#sample';
import { BossChallenges } from './bosses/BossChallenges';
import { CrossBosses } from './bosses/CrossBosses';
import { CSBossCmd } from './CSBossCmd';

/** Bosses that players wear down with those of other servers. */
export default sample((player) => {
  const bosses = new CrossBosses(player);
  const challenges = new BossChallenges(player, bosses);
  return {
    opensWith: 91, // 跨泽首领
    login: () => {
      bosses.goOn();
      challenges.tell(bosses.find());
    },
    newDay: () => challenges.startDay(),
    passes: () => bosses.pass(),
    '16.76': ({ bossid, querytype }) => {
      // Comes before find and fight, so that a fall or return that is already due has happened
      // when the player strikes.
      bosses.goOn();
      const boss = bosses.find(bossid);
      if (querytype === CSBossCmd.OPER_KILL) challenges.fight(boss);
      else challenges.tell(boss);
    },
  };
});
