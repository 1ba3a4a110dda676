/*
 * Shows a price as currency icon and shortened number, coloured by comparing it with what the
 * player holds. The icon joins its container once in onAwake; each new dataSource then sets
 * picture, text and colour together. Nothing here listens for changes in the player's holdings, so
 * the colour is as fresh as the last price set.
 */
import type { Label, Sprite } from '#engine';
import { Box, create } from '#engine';
import { ResImage } from '#src/game/orv/render/sysTools/comp/ResImage';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { neighboursOf } from '../../neighboursOf';
import { CoinType } from '../economy/CoinType';
import { ItemTips } from '../tips/ItemTips';

interface Price {
  /** The currency. */
  readonly type: number;
  readonly value: number;
}

const ENOUGH = '#2cb48b';
const TOO_LITTLE = '#cf4343';

/** What something costs of a currency, in red when the player has less. */
export class WealthNumGrid extends Box<Price> {
  private readonly _icon = create(ResImage, { left: 0, right: 0, top: 0, bottom: 0 });

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.ctn.addChild(this._icon);
    // Typed as optional because a layout may have no such button; the listener is then skipped.
    const { add }: { readonly num: Label; readonly add?: Sprite } = this.nodes;
    add?.on('click', this, this._getMore);
  }

  override set dataSource(price: Price) {
    super.dataSource = price;
    if (!price) return;
    const { type, value } = price;
    const num = this.nodes.num;
    this._icon.skin = CoinType.getCoinIcon(type);
    num.text = StrTools.getCurrencyStr(value);
    // Holding exactly the price is enough: 100 held against a price of 100 is green, 99 is red.
    num.color = CoinType.getCoinNum(type) >= value ? ENOUGH : TOO_LITTLE;
  }

  private _getMore(): void {
    const { goldManager } = neighboursOf<{ readonly goldManager?: { openMe(): void } }>();
    const type = this.dataSource?.type;
    if (type === WealthType.GOLD) goldManager?.openMe();
    if (type === WealthType.CONTRIBUTE) ItemTips.getMe().openId(CoinType.getCoinItem(type));
  }
}
