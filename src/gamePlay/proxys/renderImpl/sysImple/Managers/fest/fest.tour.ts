import { ActivitySubTpl, SysRef } from '#game';
import { FestSmRwdPanel } from './FestSmRwdPanel';
import { FestType } from './FestType';

const [FEST, BELL] = [11, 67380003];

const tab = (subType: number) => () => {
  SysRef.festActManager.jumpToBottomView(FEST, subType);
  return SysRef.festActManager.id2Open[FEST][subType];
};

export default {
  FestSummonAct: tab(FestType.SUMMON_ACT),
  FestSevenDay: tab(FestType.SEVEN_DAY),
  FestSmRwdPanel: () => {
    const man = { smNum: 70, rwdGot: (subID: number) => subID === 1 };
    FestSmRwdPanel.getMe().showRwds(
      ActivitySubTpl.queryByMainID(BELL).map((tpl) => ({ tpl, man })),
      man,
    );
    return FestSmRwdPanel.getMe();
  },
};
