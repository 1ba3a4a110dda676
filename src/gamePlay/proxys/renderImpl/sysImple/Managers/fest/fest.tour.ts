/*
 * Maps names of panels to functions that bring them on screen, with enough in them to look at.
 * Plain tabs go through the festival window by their sub type. What belongs to the wheel waits
 * until the wheel is open before it sends a notice or opens a further panel on top.
 */
import { ActivitySubTpl, SysRef } from '#game';
import { until } from '#test/walk/waiting';
import { FestDiscJLManager } from './FestDiscJLManager';
import { FestDiscMBManager } from './FestDiscMBManager';
import { FestSmRwdPanel } from './FestSmRwdPanel';
import { FestType } from './FestType';
import { RoseUsePanel } from './RoseUsePanel';

const FEST = 11;
const BELL = 67380003;
const WHEEL = 87;
const THROWS = 67382001;

/**
 * Returns a function, so nothing opens until the entry is called. The tab is looked up after the
 * jump.
 */
const tab = (subType: number) => () => {
  SysRef.festActManager.jumpToBottomView(FEST, subType);
  return SysRef.festActManager.id2Open[FEST][subType];
};

/**
 * One big prize, two second and nine normal ones, as the wheel wants its twelve. The rows hold
 * item, count and tier.
 */
const chosen = [
  [208103, 1, 1],
  [209103, 1, 2],
  [206071, 5, 2],
  ...[206070, 206009, 207005, 207006, 207007, 207004, 207008, 207010, 209001].map((id) => [id, 1, 3]),
].map(([itemid, itemcount, type]) => ({ itemid, itemcount, type }));

export default {
  FestSummonAct: tab(FestType.SUMMON_ACT),
  FestTombAct: tab(FestType.TOMB),
  HuntTaskAct: tab(FestType.HUNTTASK),
  FestShopAct: tab(FestType.SHOP),
  FestSevenDay: tab(FestType.SEVEN_DAY),
  FestDiscManager: async () => {
    const wheel = tab(WHEEL)();
    await until(() => wheel.isOpen);
    SysRef.sendRpcNotice('28.118', { optype: 0, items: chosen });
    return wheel;
  },
  FestDiscShop: async () => {
    const wheel = tab(WHEEL)();
    await until(() => wheel.isOpen);
    const shop = SysRef.festActManager.id2Open[FEST][88];
    shop.openMe();
    return shop;
  },
  FestDiscJLManager: () => FestDiscJLManager.getMe().openMe(),
  FestDiscMBManager: async () => {
    const { festActManager: window } = SysRef;
    const wheel = tab(WHEEL)();
    await until(() => wheel.isOpen);
    FestDiscMBManager.getMe().openPanel(ActivitySubTpl.queryByMainID(THROWS), FEST, WHEEL, window, 4);
    return FestDiscMBManager.getMe();
  },
  RoseUsePanel: () => {
    RoseUsePanel.getMe().open(null);
    return RoseUsePanel.getMe();
  },
  // A plain object takes the place of the summon tab: 70 are counted and the goal with subID 1 is
  // claimed, so claimed and unclaimed goals appear together.
  FestSmRwdPanel: () => {
    const man = { smNum: 70, rwdGot: (subID: number) => subID === 1 };
    FestSmRwdPanel.getMe().showRwds(
      ActivitySubTpl.queryByMainID(BELL).map((tpl) => ({ tpl, man })),
      man,
    );
    return FestSmRwdPanel.getMe();
  },
};
