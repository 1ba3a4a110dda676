/*
 * Answers the hunt's requests on behalf of one player. Hunts and fights share one stand, so a
 * stage won in a fight changes what the next claim brings. A claim is answered with '7.15' first,
 * and the whole state follows in '7.16'.
 */
import type { Answer } from '#game';
import { sample } from '#sample';
import { AdventureOptType } from './AdventureOptType';
import { HuntRefusal } from './hunt/HuntRefusal';
import { HuntStand } from './hunt/HuntStand';
import { Hunts } from './hunt/Hunts';
import { StageFights } from './hunt/StageFights';

/** Hunts stage after stage: rewards gather with time, a beaten boss opens the next one. */
export default sample((player) => {
  const stand = new HuntStand(player);
  const hunts = new Hunts(player, stand);
  const fights = new StageFights(player, stand);
  return {
    begin: () => stand.beginLater(),
    login: () => stand.sync(),
    newDay: () => stand.startDay(),
    assists: (chore, all) => {
      if (!hunts.assist(chore, all)) return undefined;
      stand.sync();
      return '';
    },
    '7.14': ({ opttype, param, useggtime }) => {
      // A challenge sends its own refusal or plays the battle, so it needs no answer from here.
      if (opttype === AdventureOptType.AOT_ELITEFIGHT) return fights.challenge();
      // Functions, so that just the chosen claim runs and pays; an unlisted type gets CLOSED.
      const outcomes: Readonly<Record<number, () => Answer<'7.15'>>> = {
        [AdventureOptType.AOT_GETPRIZENOMAL]: () => hunts.collect(useggtime),
        [AdventureOptType.AOT_GETPRIZEQUICK]: () => hunts.huntQuickly(param === 1),
        [AdventureOptType.AOT_STEPPRIZE]: () => stand.claimMilestones(),
        [AdventureOptType.AOT_NEWPLAYERPRIZE]: () => stand.claimNewcomers(param),
      };
      player.send('7.15', outcomes[opttype]?.() ?? { thecode: HuntRefusal.CLOSED, opttype });
      stand.sync();
    },
    '7.37': ({ indexval }) => fights.show(indexval),
  };
});
