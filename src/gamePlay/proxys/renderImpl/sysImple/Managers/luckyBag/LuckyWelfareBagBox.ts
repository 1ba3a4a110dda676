/*
 * Draws one storey from its BagFloor: number, bags, price and the button for taking a find.
 * Setting dataSource does all the drawing, and a tap passes the find on to the dialog that asks
 * first.
 */
import { Box } from '#engine';
import { CoinIcon, StrTools, Texts } from '#game';
import type { BagFloor } from './bagFloors';
import { LuckyWelfareBagRwdPanel } from './LuckyWelfareBagRwdPanel';

const STOREY = {
  ahead: 'ui/luckyBag/eavesStorey.webp',
  now: 'ui/luckyBag/eavesStoreyLit.webp',
  done: 'ui/luckyBag/eavesStoreyDone.webp',
};

/** A storey, its bags hung from the eaves; only the present one is lit. What was found in it can be taken. */
export class LuckyWelfareBagBox extends Box<BagFloor> {
  protected override onAwake(): void {
    super.onAwake();
    // Reads dataSource at the tap, so a reused cell offers the storey it shows now.
    this.nodes.btnGetPrize.on('click', this, () => {
      const { data, tpl } = this.dataSource;
      if (data) LuckyWelfareBagRwdPanel.getMe().open(data, tpl.floor);
    });
  }

  override set dataSource(floor: BagFloor) {
    super.dataSource = floor;
    if (!floor) return;
    const { data, rwdArr, tpl } = floor;
    const [item, count] = tpl.costItem.split('_').map(Number);
    this.nodes.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [tpl.floor]);
    this.nodes.listGoods.array = rwdArr;
    this.nodes.cost.nodes.imgCostIcon.getComponent(CoinIcon).itemID = item;
    this.nodes.cost.nodes.labNum.text = `×${count}`;
    this.nodes.btnGetPrize.visible = !!data;
    // curFloor is the last row opened: at 2, the third storey is lit and shows its price. One that
    // has been opened is never lit.
    const isNow = !data && rwdArr[0]?.curFloor === tpl.floor - 1;
    this.nodes.imgStorey.skin = STOREY[data ? 'done' : isNow ? 'now' : 'ahead'];
    this.nodes.cost.visible = isNow;
  }
}
