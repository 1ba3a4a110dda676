import { SysRef } from '#game';
import { PfApi } from '../../../../../../pf/PfApi';

export default {
  WechatShareManager: () => {
    PfApi.getMe().canShare = true;
    SysRef.wechatShareManager.openMe();
  },
};
