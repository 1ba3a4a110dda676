/*
 * Shows the advertisement dialog with example texts and an empty callback.
 */
import { SysRef } from '#game';

export default {
  AdTipPanel: () => SysRef.adTipPanel.tipAd({ name: '双倍奖励' }, '看完一段短片，这份奖励翻一倍。', () => {}),
};
