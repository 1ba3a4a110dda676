/*
 * Opens the views of the mirror game one by one, each with the first stage and made-up results
 * where it needs them.
 */
import { SysRef } from '#game';
import { MirrorInfoTip } from './MirrorInfoTip';
import { MirrorResult } from './MirrorResult';
import { MirrorTpl } from './MirrorTpl';

/**
 * A function, so that the table is read only when a view is opened.
 */
const stage = () => MirrorTpl.all[0];
const nothing = () => {};

export default {
  MirrorMap: () => {
    SysRef.mirrorAct.jumpToBottomView(42, 1);
    return SysRef.mirrorAct.map;
  },
  MirrorManager: () => SysRef.mirrorManager.open(stage()),
  MirrorInfoTip: () => MirrorInfoTip.getMe().open({ tpl: stage(), canEnter: true, data: null }),
  MirrorResult: () => {
    MirrorResult.getMe().show({ tpl: stage(), missing: 0, score: 5120, star: 2, again: nothing, leave: nothing });
    return MirrorResult.getMe();
  },
};
