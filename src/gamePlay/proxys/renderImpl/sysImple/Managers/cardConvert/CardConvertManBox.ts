/*
 * Shows one conversion: places for chosen heroes, fixed materials, the hero to be had and the
 * tries left. Choices are not kept here but read from `CardConvertBag`, which also opens on a
 * click on a place and sends the request for the button.
 */
import { Box } from '#engine';
import { CardTool, QueryTools, StrTools } from '#game';
import { CardConvertBag } from './CardConvertBag';
import type { CardConvertTpl } from './CardConvertTpl';
import { rangesOf } from './convertRules';

interface Conversion {
  readonly tpl: CardConvertTpl;
  readonly mainId: number;
  /** How often it can still be done. */
  readonly convertNum: number;
}

const REST = 2542; // 剩余兑换：&1&
const SOME = '147558';
const NONE = 'cf4343';

/** A conversion: heroes and materials in, a hero out. */
export class CardConvertManBox extends Box<Conversion> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnBuy.on('click', this, () => CardConvertBag.getMe().sendCardConvert(this.dataSource.tpl.index));
  }

  override set dataSource(conversion: Conversion) {
    super.dataSource = conversion;
    if (!conversion) return;
    const { convertNum, mainId, tpl } = conversion;
    const ranges = rangesOf(tpl);
    // The bag counts places from 1, hence `i + 1`; `showPanel` below takes the place from 0.
    const places = ranges.map((_, i) => ({
      item: null,
      card: CardTool.getCard(CardConvertBag.getMe().getConvertCard(tpl.index, i + 1)),
      choose: () => {
        // Once no tries are left, the places no longer open the bag, just as the button is
        // disabled.
        if (convertNum > 0) CardConvertBag.getMe().showPanel(ranges.length, tpl, i, mainId);
      },
    }));
    const fixed = (items: typeof tpl.spendItem) =>
      items.map((item) => ({ item: QueryTools.readItemTemplate(item), card: null }));
    this.nodes.listCost.array = [...places, ...fixed(tpl.spendItem)];
    this.nodes.listAimCard.array = fixed(tpl.aimCard);
    // Only the first `edeef0` in the text is replaced.
    const rest = StrTools.getLocalText(REST, [convertNum > 0 ? SOME : NONE, convertNum]).replace('edeef0', '5a5a5a');
    this.nodes.labRestNum.innerHTML = StrTools.formatHTML(rest);
    this.nodes.btnBuy.disabled = convertNum <= 0;
  }
}
