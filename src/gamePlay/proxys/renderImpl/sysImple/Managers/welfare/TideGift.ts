import { Box } from '#engine';
import type { OnlineRwd } from './OnlineRwdBox';

const MINUTE = 60;

/** A gift that the tide brings: its bag is dyed by its number, the last one is a chest. */
export class TideGift extends Box<OnlineRwd | null> {
  override set dataSource(gift: OnlineRwd | null) {
    super.dataSource = gift;
    this.visible = !!gift;
    if (!gift) return;
    const { dwBaseId, tpl } = gift;
    const { imgBag, imgIcon, labTime } = this.nodes;
    imgBag.skin = BAGS[(tpl.id - 1) % BAGS.length];
    imgIcon.dataSource = { dwBaseId, dwCount: 1 };
    if (labTime) labTime.text = `${tpl.seconds / MINUTE}分`;
  }
}

const BAGS = [
  'ui/tide/hoursPouch0.png',
  'ui/tide/hoursPouch1.png',
  'ui/tide/hoursPouch2.png',
  'ui/tide/hoursPouch3.png',
  'ui/tide/hoursPouch4.png',
];
