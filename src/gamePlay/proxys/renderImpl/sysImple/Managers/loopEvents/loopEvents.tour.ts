/*
 * Jumps to sub type 35 in the hub, then returns `loopRace`.
 */
import { SysRef } from '#game';

const RACE = 35;

export default {
  LoopEvent: () => {
    SysRef.limitManager.jumpToBottomView(2, RACE);
    return SysRef.loopRace;
  },
};
