/*
 * Opens the three attribute views with sample data: seven attribute types at 260 each, and the
 * cards from `CardTool` as bond partners.
 */
import { AttrPanel, AttrTip, AttrTipJiBan, CardTool } from '#game';

const attr = [1, 2, 3, 8, 12, 13, 24].map((type) => ({ type, value: 260 }));

export default {
  AttrTip: () => AttrTip.getMe().open({ attr, labDesc: true, labDescText: '以下为全部加成之和' }),
  AttrTipJiBan: () =>
    AttrTipJiBan.getMe().open({
      attr,
      card: { sisCards: CardTool.getCards().map(({ OnlyID }) => ({ BagId: OnlyID })) },
    }),
  AttrPanel: () => AttrPanel.getMe().open({ attr }),
};
