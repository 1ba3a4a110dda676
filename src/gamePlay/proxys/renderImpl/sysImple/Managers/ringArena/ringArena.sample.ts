/*
 * Answers the ring's requests in the sample server. Each player gets one stand, one set of cards
 * and one fighter that works on both, and request 31.3 is led to them by its `querytype`. The end
 * of a day runs through the same objects, where the order of the steps matters.
 */
import { displayOf, playerWith, sample, worldLevelOf } from '#sample';
import { CSArenaCmd } from './CSArenaCmd';
import { RingCards } from './ring/RingCards';
import { RingFights } from './ring/RingFights';
import { RingStand } from './ring/RingStand';

/** The ring among servers: series of three fights, a week a season. */
export default sample((player) => {
  const stand = new RingStand(player);
  const cards = new RingCards(player);
  const fights = new RingFights(player, stand, cards);
  return {
    opensWith: 38, // 跨泽擂台
    login: fights.news.login,
    newDay: () => {
      // Read before `settle`, so that the daily reward is for the place held when the day ended.
      const place = stand.standing;
      // Boxes are judged by today's fights, so they go out before the counts are cleared.
      stand.giveDueBoxes();
      Object.assign(stand.today, { fighttime: 0, dayboxstate: 0, daythumtime: 0 });
      cards.giveUnturned();
      // The daily reward comes before `settle`, which pays those of a finished season by itself.
      stand.reward(place, '每日奖励|s');
      stand.settle();
      player.send('31.5', { lev: worldLevelOf(player) });
    },
    passes: () => stand.settle(),
    '31.3': ({ parm1, parm2, querytype, targetonlyid }) => {
      const answers: Readonly<{ [type: number]: () => void }> = {
        [CSArenaCmd.TYPE_UI]: () => stand.open(),
        [CSArenaCmd.TYPE_REFRESH]: () => stand.renewTargets(),
        // A player is named by `targetonlyid`; if that is 0, `parm2` holds the id of a robot.
        [CSArenaCmd.TYPE_FIGHT]: () => fights.fight(Number(targetonlyid) ? targetonlyid : parm2),
        [CSArenaCmd.TYPE_THUMB]: () => {
          player.send('31.19', stand.honour(targetonlyid));
          // The counts are sent after a refusal as well, which sets the client right.
          player.send('31.16', stand.today);
        },
        [CSArenaCmd.TYPE_RANK]: () => stand.tellRanks(),
        [CSArenaCmd.TYPE_PRIZE]: () => cards.turnCard(parm1, parm2),
        [CSArenaCmd.TYPE_DAYBOX]: () => {
          player.send('31.18', { thecode: stand.claim(parm1) });
          player.send('31.16', stand.today);
        },
      };
      // A type without an entry is passed over without an answer.
      answers[querytype]?.();
    },
    '31.10': ({ fromType, onlyid }) => {
      const person = playerWith(player, onlyid);
      if (!person) return player.send('31.9', { thecode: 1, fromType });
      player.send('31.9', { fromType, display: displayOf(person) });
    },
  };
});
