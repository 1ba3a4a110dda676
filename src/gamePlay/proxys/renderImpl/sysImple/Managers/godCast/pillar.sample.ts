/*
 * Plays the server's part of the pillar for one player, with PillarFights working on the same
 * PillarFloors that is checked here. A request is tested against the floor before fights.ask may
 * change anything.
 */
import { sample } from '#sample';
import { PillarFights } from './pillar/PillarFights';
import { PillarFloors } from './pillar/PillarFloors';
import { PILLAR_FUNCTION, PillarOpt } from './pillarRules';

/** Floor after floor: who has won a battle there rests until the next one. */
export default sample((player) => {
  const floors = new PillarFloors(player);
  const fights = new PillarFights(player, floors);
  return {
    opensWith: PILLAR_FUNCTION,
    login: () => {
      fights.enter();
      fights.tell();
    },
    newDay: () => {
      floors.startDay();
      fights.tell();
    },
    passes: () => fights.follow(),
    '30.17': ({ buffindex, floor: asked, insid, opt }) => {
      const fault = floors.faultOf(asked);
      const code = fault || fights.ask(opt, insid, buffindex);
      // A started fight and a chosen buff both give 0, so neither is answered here: the fight
      // reports when it ends, the buff through tell.
      if (code) player.send('30.17', { opt, floor: asked, insid, code });
      if (!fault && opt !== PillarOpt.FIGHT) fights.tell();
    },
  };
});
