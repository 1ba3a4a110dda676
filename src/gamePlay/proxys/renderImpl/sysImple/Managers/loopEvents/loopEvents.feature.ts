import { feature } from '#game';
import { LoopEvent } from './LoopEvent';

const loop = (...what: ConstructorParameters<typeof LoopEvent>) =>
  class extends LoopEvent {
    constructor() {
      super(...what);
    }
  };

/** Events: goals with a ranking that come again and again, for hunting, errands, camp towers and the like. */
export default feature({
  managers: {
    limitLoopAdventure: loop(21, 6, 14),
    limitLoopQuick: loop(23, 7, 15, 330),
    limitLoopTakeAway: loop(25, 8, 16, 331),
    limitLoopExpedition: loop(27, 9, 0, 332),
    loopTakeAwayRefresh: loop(33, 21, 18),
    loopRace: loop(35, 22, 19),
    loopDailyIns: loop(37, 23, 20, 382),
    loopDivine: loop(39, 24, 21, 381),
  },
});
