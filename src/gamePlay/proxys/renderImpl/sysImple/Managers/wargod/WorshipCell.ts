import { CoinType, CostShow, IconGridNameCellL, StrTools } from '#game';

/** What the cell shows of an offering. */
interface OfferView {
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
    this.nodes.btnBuy.on('click', this, () => this.dataSource.tplData.buy?.());
  }

  override get dataSource(): Offer {
    return super.dataSource as Offer;
  }
  override set dataSource(offer: Offer) {
    super.dataSource = offer;
    if (!offer?.tplData) return;
    const { coinType, cost, discount, hasGet, prog } = offer.tplData;
    const button = this.nodes.btnBuy;
    const price = button.nodes.boxCost;
    price.Icon!.coinType = coinType;
    price.setCost(CoinType.getCoinNum(coinType), cost, { show: CostShow.NEED });
    price.visible = !hasGet;
    button.nodes.gotted.visible = button.disabled = hasGet;
    this.nodes.prog.text = StrTools.getLocalText(PROGRESS, [prog]);
    const tag = this.nodes.count;
    tag.visible = discount < 1;
    tag.nodes.discount.text = `${Math.round(discount * 100) / 10}`;
  }
}
