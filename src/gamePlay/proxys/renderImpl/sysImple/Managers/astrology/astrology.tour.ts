/*
 * Gives each panel a function that opens it. Those with a tab jump there and return the panel; the
 * preview has none, so the chart is opened and awaited first.
 */
import { SysRef } from '#game';
import { opened } from '#test/walk/opened';

const TYPE = 46;

const tab = (subType: number) => () => {
  SysRef.astrologyAct.jumpToBottomView(TYPE, subType);
  return SysRef.astrologyAct.id2Open[TYPE][subType];
};

export default {
  AstrologyManager: tab(104),
  AstrologyActTask: tab(105),
  AstrologyWeekCard: tab(107),
  AstrologyActShop: tab(108),
  AstrologyGift: tab(109),
  SevenAct: tab(213),
  AstrologyPreview: async () => {
    await opened(tab(104)());
    SysRef.astrologyPreview.openMe();
  },
};
