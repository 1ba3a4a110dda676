import { SysRef } from '#game';

export default {
  /** The first frame that has tabs, with a panel that stands in for its feature until that is there. */
  BottomView: () => {
    const { bottomViewManager, investManager } = SysRef;
    const frame = bottomViewManager.bottomViewArr.find(({ subBtnInfo }) => subBtnInfo.length)!;
    const [tab] = frame.subBtnInfo;
    if (!tab.btnVis) bottomViewManager.initBindManagerInfo(tab.subKey, investManager);
    frame.onMainIconFun();
    return frame;
  },
};
