import { Box, Ease, Tween } from '#engine';
import { ItemTool, QueryTools, SysRef } from '#game';
import type { Bag } from './bagFloors';

const TIED = 'ui/luckyBag/bagTied.webp';
const LOOSE = 'ui/luckyBag/bagLoose.webp';

/** Where a find lies in its bag. */
const INSIDE = 24;
/** Where it lies when it has fallen out. */
const BELOW = 100;

/** A bag on its string: tied, with the best that may be in it below, or open. A tap opens it. */
export class LuckyBagCell extends Box<Bag> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => SysRef.luckyWelfareBagManager.openBag(this.dataSource));
  }

  override set dataSource(bag: Bag) {
    super.dataSource = bag;
    if (!bag) return;
    const { bOpen, curFloor, data, floor, nPos, rwd } = bag;
    const isFound = data?.nIndex === nPos;
    const picture = this.nodes.bag;
    const icon = this.nodes.icon;
    picture.skin = data ? LOOSE : TIED;
    picture.alpha = isFound || floor === curFloor + 1 ? 1 : 0.45;
    icon.visible = isFound || !data;
    icon.alpha = data ? 1 : 0.6;
    icon.dataSource = isFound ? QueryTools.genItemFromServer([data!.item!])[0] : ItemTool.splitAsItem(rwd);
    Tween.clearAll(icon);
    icon.y = BELOW;
    if (bOpen || !isFound || floor !== curFloor) return;
    icon.y = INSIDE;
    Tween.to(icon, { y: BELOW }, 500, { ease: Ease.bounceOut });
  }
}
