/*
 * Each entry brings up a screen of the card flip with fixed arguments and hands back its cards or
 * its panel.
 */
import { SysRef } from '#game';
import { flipRounds } from './flipRounds';
import { OptionFanPaiPanel } from './OptionFanPaiPanel';

export default {
  OptionFanPaiManager: () => {
    SysRef.optionFanPai.jumpToBottomView(37, 89);
    return SysRef.optionFanPai.cards;
  },
  OptionFanPaiPanel: () => {
    const panel = OptionFanPaiPanel.getMe();
    panel.open(flipRounds({ round: 2, bigprize: null, existprize: [] }), 2);
    return panel;
  },
};
