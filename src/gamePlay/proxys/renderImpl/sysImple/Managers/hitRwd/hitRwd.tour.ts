import { MyLogicData, SysRef } from '#game';

export default {
  HitRwdManager: () => {
    const uEndtime = MyLogicData.data.srvSysSec + 7000;
    SysRef.hitRwdManager.updateInfo({ infos: [64662001, 64662029].map((nIndex) => ({ nIndex, uEndtime, bGot: 0 })) });
    SysRef.hitRwdManager.openMe();
  },
};
