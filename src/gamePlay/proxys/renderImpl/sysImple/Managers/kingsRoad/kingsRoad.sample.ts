/*
 * Plays the server's side of the ladder for one sample player. The stand holds the state, and
 * fights and records are both built on it, so what one changes the others see. Each request comes
 * in as '31.71', and its eType picks the action.
 */
import { sample, shortOf } from '#sample';
import { emUItype, FUNCTION } from './krRules';
import { LadderFights } from './ladder/LadderFights';
import { LadderRecords } from './ladder/LadderRecords';
import { LadderStand } from './ladder/LadderStand';

/** A ladder of tiers for each season, among players and robots. */
export default sample((player) => {
  const stand = new LadderStand(player);
  const fights = new LadderFights(player, stand);
  const records = new LadderRecords(player, stand);
  // Entered under the id as text, the same form in which tellDeeds is asked for a player below.
  stand.careers.set(`${player.id}`, stand.career);
  return {
    opensWith: FUNCTION,
    login: () => {
      stand.settle();
      stand.tell();
    },
    passes: () => stand.settle(),
    newDay: () => stand.startDay(),
    '31.71': ({ eType, parm, tarUllonlyId }) => {
      // Settled before anything is answered, as at login, so no reply rests on a state that is out
      // of date.
      stand.settle();
      const about = Number(parm);
      const answers: Readonly<{ [ask: number]: () => void }> = {
        [emUItype.UI_MAIN]: () => stand.tell(),
        [emUItype.UI_MATCH]: () => fights.match(),
        [emUItype.UI_BATTLE]: () => fights.fight(),
        [emUItype.UI_BUY]: () => stand.buy(),
        [emUItype.UI_FIRST_PRIZE]: () => stand.claim(),
        [emUItype.UI_SEASON_LOG]: () => records.tellDeeds(`${player.id}`, shortOf(parm)),
        [emUItype.UI_SHARE]: () => records.tellDeeds(`${tarUllonlyId}`, shortOf(parm)),
        [emUItype.UI_BATTLE_P_LOG]: () => records.tellFights(0),
        [emUItype.UI_BATTLE_M_LOG]: () => {
          // Comes before the telling, so that the list can hold these fights.
          fights.letBestMeet();
          records.tellFights(1);
        },
        [emUItype.UI_BATTLE_BRIEFING]: () => records.tellFight(about),
        [emUItype.UI_TOPRANK]: () => records.tellTops(shortOf(parm)),
        [emUItype.UI_DOSHARE]: () => records.share(about),
      };
      // An eType without an entry is passed over in silence.
      answers[eType]?.();
    },
  };
});
