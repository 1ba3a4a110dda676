import { Button, Label } from '#engine';
import { CoinType, CostHtml, CostShow, IconGridNameCellL, StrTools } from '#game';

/** What the cell shows of an offering. */
export interface OfferView {
  readonly coinType: number;
  readonly cost: number;
  /** What it adds to the worship. */
  readonly prog: number;
  readonly hasGet: boolean;
  /** Of the full price; below 1 it is told in tenths. */
  readonly discount: number;
  /** What the button does: the page buys. */
  readonly buy?: () => void;
}
type Offer = Parameters<IconGridNameCellL['initIcon']>[0] & { readonly tplData: OfferView };

const PROGRESS = 1466; // 进度：&0&

/** Something to offer, with its price. */
export class WorshipCell extends IconGridNameCellL {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnBuy')!.on('click', this, () => this.dataSource.tplData.buy?.());
  }

  override get dataSource(): Offer {
    return super.dataSource as Offer;
  }
  override set dataSource(offer: Offer) {
    super.dataSource = offer;
    if (!offer?.tplData) return;
    const { coinType, cost, discount, hasGet, prog } = offer.tplData;
    const button = this.getChildByName('btnBuy', Button)!;
    const price = button.getChildByName('boxCost', CostHtml)!;
    price.Icon!.coinType = coinType;
    price.setCost(CoinType.getCoinNum(coinType), cost, { show: CostShow.NEED });
    price.visible = !hasGet;
    button.getChildByName('gotted')!.visible = button.disabled = hasGet;
    this.getChildByName('prog', Label)!.text = StrTools.getLocalText(PROGRESS, [prog]);
    const tag = this.getChildByName('count')!;
    tag.visible = discount < 1;
    tag.getChildByName('discount', Label)!.text = `${Math.round(discount * 100) / 10}`;
  }
}
