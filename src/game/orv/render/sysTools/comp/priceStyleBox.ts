import type { Sprite } from '#engine';
import { PfApi } from '#src/pf/PfApi';
import { UITools } from '../utils/UITools';

/** What a price widget shows in the channel's style; null without a "switchBox" that has it. */
export function priceStyleBox(widget: Sprite): Sprite | null {
  const switchBox = UITools.getFirstChildByName(widget, 'switchBox');
  return UITools.showViewSwitcherByName(switchBox, PfApi.getMe().priceStyle());
}
