/*
 * Picks the frame with the most visible tabs, runs its main icon handler and returns that frame.
 */
import { SysRef } from '#game';

export default {
  /** The frame that has most tabs now. */
  BottomView: () => {
    const open = SysRef.bottomViewManager.bottomViewArr.map((frame) => ({
      frame,
      count: frame.subBtnInfo.filter(({ btnVis }) => btnVis).length,
    }));
    const [{ frame }] = open.sort((a, b) => b.count - a.count);
    frame.onMainIconFun();
    return frame;
  },
};
