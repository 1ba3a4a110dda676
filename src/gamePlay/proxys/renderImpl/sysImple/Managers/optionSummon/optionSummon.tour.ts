/*
 * Brings each view into a state worth showing and returns it; the altar gets hero 511003 set
 * directly, so no choice in the picker is needed first.
 */
import { OptionBagPanel, SysRef, wishedHero } from '#game';

const TYPE = 12;
const DRAW = 42;
const GIFTS = 43;

export default {
  OptionSummonAct: () => {
    SysRef.optionSummon.jumpToBottomView(TYPE, DRAW);
    SysRef.optionSummon._optionSummonAct.card = wishedHero(511003)!;
    return SysRef.optionSummon._optionSummonAct;
  },
  OptionSummonBaseGift: () => {
    SysRef.optionSummon.jumpToBottomView(TYPE, GIFTS);
    return SysRef.optionSummon._optionalBaseGift;
  },
  OptionBagPanel: () => {
    OptionBagPanel.getMe().showPanel(wishedHero(511003), 49);
    return OptionBagPanel.getMe();
  },
};
