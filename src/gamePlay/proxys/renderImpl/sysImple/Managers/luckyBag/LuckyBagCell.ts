import { Box, Ease, Tween } from '#engine';
import { QueryTools, SysRef } from '#game';
import type { Bag } from './bagFloors';

/** Each floor dyes its bags in another colour. */
const DYES = [
  'ui/tide/hoursPouch1.png',
  'ui/tide/hoursPouch2.png',
  'ui/tide/hoursPouch0.png',
  'ui/tide/hoursPouch3.png',
  'ui/tide/hoursPouch4.png',
];

/** What was found hangs where the bag was; it falls from here. */
const FOUND = 44;
const ABOVE = 4;

/** A bag on its string, or what was found in it. A tap opens it. */
export class LuckyBagCell extends Box<Bag> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => SysRef.luckyWelfareBagManager.openBag(this.dataSource));
  }

  override set dataSource(bag: Bag) {
    super.dataSource = bag;
    if (!bag) return;
    const { bOpen, curFloor, data, floor, nPos } = bag;
    const isFound = data?.nIndex === nPos;
    const picture = this.nodes.bag;
    const icon = this.nodes.icon;
    picture.skin = DYES[(floor - 1) % DYES.length];
    picture.visible = !isFound;
    picture.alpha = data ? 0.5 : 1;
    this.nodes.luck.visible = !isFound;
    icon.visible = isFound;
    if (!isFound) return;
    icon.dataSource = QueryTools.genItemFromServer([data.item!])[0];
    Tween.clearAll(icon);
    icon.y = FOUND;
    if (!bOpen && floor === curFloor) Tween.from(icon, { y: ABOVE }, 500, { ease: Ease.bounceOut });
  }
}
