/*
 * Fills a tag with the number, item and name of one day, and fades the item once it was taken.
 */
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { TipsWrapper } from '../tips/TipsWrapper';
import type { GiftDay } from './GiftDay';

const DAY = 465; // 第&0&天

/** What one of seven days brings; a tap explains it. */
export class GiftDayTag extends Box<GiftDay> {
  protected override onAwake(): void {
    super.onAwake();
    // The info is read at the tap, so one handler serves whichever day the tag holds by then.
    this.on('click', this, () => TipsWrapper.getMe().showTips(this.nodes.item.info));
  }

  override set dataSource(entry: GiftDay) {
    super.dataSource = entry;
    // Without an entry the nodes keep what they showed.
    if (!entry) return;
    const { day, hasGet, item } = entry;
    this.nodes.labDay.text = StrTools.getLocalText(DAY, [day]);
    this.nodes.item.dataSource = item;
    this.nodes.item.alpha = hasGet ? 0.4 : 1;
    this.nodes.got.visible = hasGet;
    this.nodes.labItem.text = item.baseInfo.name;
  }
}
