import { Box, Button, List, RichText } from '#engine';
import { CardTool, StrTools, UITools } from '#game';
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
    UITools.getFirstChildByName(this, 'btnBuy')!.on('click', this, () =>
      CardConvertBag.getMe().sendCardConvert(this.dataSource.tpl.index),
    );
  }

  override set dataSource(conversion: Conversion) {
    super.dataSource = conversion;
    if (!conversion) return;
    const { convertNum, mainId, tpl } = conversion;
    const ranges = rangesOf(tpl);
    const places = ranges.map((_, i) => ({
      item: null,
      card: CardTool.getCard(CardConvertBag.getMe().getConvertCard(tpl.index, i + 1)),
      choose: () => convertNum > 0 && CardConvertBag.getMe().showPanel(ranges.length, tpl, i, mainId),
    }));
    const fixed = (items: typeof tpl.spendItem) => items.map((item) => ({ item, card: null }));
    UITools.getFirstChildByName(this, 'listCost', List)!.array = [...places, ...fixed(tpl.spendItem)];
    UITools.getFirstChildByName(this, 'listAim', List)!.array = fixed(tpl.aimCard);
    const rest = StrTools.getLocalText(REST, [convertNum > 0 ? SOME : NONE, convertNum]).replace('edeef0', '5a5a5a');
    UITools.getFirstChildByName(this, 'labRestNum', RichText)!.innerHTML = StrTools.formatHTML(rest);
    UITools.getFirstChildByName(this, 'btnBuy', Button)!.disabled = convertNum <= 0;
  }
}
