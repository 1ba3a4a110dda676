import { GetWayTip, ItemTips, MyLogicData, SysRef } from '#game';

export default {
  ItemTips: () => {
    const item = Object.values(MyLogicData.data.bag.items).find(
      ({ baseInfo }) => baseInfo.useStr !== '' && baseInfo.getWay,
    );
    if (item) ItemTips.getMe().openTips(item, null, true);
  },
  GetWayTip: () => GetWayTip.getMe().openID(209102),
  RmbItemTips: () => SysRef.rmbItemTips.openId(209102),
};
