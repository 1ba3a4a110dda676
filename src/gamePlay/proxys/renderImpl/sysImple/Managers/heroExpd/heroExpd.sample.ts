/*
 * Answers a player's messages about the march through three objects. The march holds the run, and
 * stages and inns are given that same march, so it has to exist before them.
 */
import { sample } from '#sample';
import { March } from './march/March';
import { MarchInns } from './march/MarchInns';
import { MarchStages } from './march/MarchStages';

/** Heroes march from isle to isle, and keep their wounds. */
export default sample((player) => {
  const march = new March(player);
  const stages = new MarchStages(player, march);
  const inns = new MarchInns(player, march);
  return {
    opensWith: 35, // 英雄远行
    begin: (level) => march.settle(level),
    login: () => {
      march.tell();
      march.tellBuffs();
    },
    // Comes every day, but begin returns at once while the number of the run is unchanged.
    newDay: () => march.begin(),
    '2.118': ({ nModel }) => march.setOut(nModel),
    '2.30': ({ pos, subID }) => stages.step(subID, pos),
    '2.31': () => march.climb(),
    '2.32': (asked) => inns.tellShop(asked),
    '2.34': () => {
      march.tell();
      march.tellBuffs();
    },
    '2.35': (asked) => inns.trade(asked),
    '2.36': (asked) => stages.tellFoes(asked),
    '2.39': ({ pos }) => march.takeTalisman(pos),
    '2.41': ({ onlyid, subId }) => (onlyid ? inns.hire(subId, onlyid) : inns.tellGuests(subId)),
    '2.54': () => march.revive(),
    '2.152': () => {
      // Before a way is chosen the model is 0, and the sweep is refused with code 2.
      const code = march.run.model ? march.wipe() : 2;
      if (code) player.result('2.152', code);
      else march.tell();
    },
  };
});
