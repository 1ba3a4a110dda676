import { ActivityType, CardTableGift, CardTableRwd, LotteRecTip, RmbTpl, SysRef, TplTable } from '#game';

const ROUNDS = [10, 30, 60, 100, 150, 200];

export default {
  CardTableGift: () => {
    const packs = TplTable.getTbl(RmbTpl).getFlattenList().slice(0, 8);
    CardTableGift.getMe().showPanel(packs, false, '限时礼包');
    return CardTableGift.getMe();
  },
  CardTableRwd: () => {
    const targets = ROUNDS.map((count, i) => ({
      dwBaseId: 209102,
      dwCount: i + 1,
      count,
      canGet: i < 2,
      hasGet: i < 1,
    }));
    CardTableRwd.getMe().showPanel(targets, 40, '已鸣钟', '每轮结束后，未领取的奖励由邮件送达。');
    return CardTableRwd.getMe();
  },
  GoalTab: () => {
    const draws = SysRef.limitManager.id2Open[ActivityType.LIMIT][80];
    draws.openMe();
    return draws;
  },
  LotteRecTip: () => {
    const srv = [209102, 209103, 206071, 208104].map((itemid, num) => ({ name: `渡口${num}号`, itemid, num }));
    LotteRecTip.getMe().open({ self: srv.slice(2), srv: [...srv, ...srv, ...srv] });
    return LotteRecTip.getMe();
  },
  RankList: () => {
    SysRef.loopRace.list!.openMe();
    return SysRef.loopRace.list;
  },
  RankRewards: () => {
    SysRef.loopRace.rewards!.openMe();
    return SysRef.loopRace.rewards;
  },
};
