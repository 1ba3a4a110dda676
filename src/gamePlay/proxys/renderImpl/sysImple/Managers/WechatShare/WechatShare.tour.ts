/*
 * Lets the host share, then opens the panel for invitations.
 */
import { SysRef } from '#game';
import { PfApi } from '#src/pf/PfApi';

export default {
  WechatShareManager: () => {
    PfApi.getMe().canShare = true;
    SysRef.wechatShareManager.openMe();
  },
};
