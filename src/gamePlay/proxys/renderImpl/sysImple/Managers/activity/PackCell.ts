/*
 * Works out how many purchases of a paid pack remain and fills a list cell from that. Setting the
 * data source runs packsLeft, whose result decides the limit text and whether a price button or
 * the sold-out label shows. A click passes the pack's id to EconomySrv. From the same purchase
 * data, isChained tells whether an earlier pack still has to be bought.
 */
import type { Button } from '#engine';
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { CoinTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/CoinTpl';
import { CoinIcon } from '#src/script/CoinIcon';
import { SysRef } from '../../SysRef';
import { EconomySrv } from '../economy/EconomySrv';
import { ReChargeTpl } from '../economy/ReChargeTpl';
import type { RmbTpl } from '../economy/RmbTpl';

/** As good as no limit: nothing is counted. */
const ENDLESS = 99;
const LEFT = 64906001; // 还可购买&0&次
const LEFT_TODAY = 64906002; // 今日还可购买&0&次
const SOLD_OUT = 64906003; // 已售罄

/** How often a pack can still be bought. */
export const packsLeft = ({ id, limitCnt }: RmbTpl): number =>
  Math.max(0, limitCnt - (SysRef.activityMan.getChargeData(id)?.boughttimes ?? 0));

/** A pack waits for the one before it. */
export const isChained = ({ prePackId }: RmbTpl): boolean =>
  prePackId > 0 && !SysRef.activityMan.getChargeData(prePackId)?.boughttimes;

/** A paid pack in a list: what it holds, how often it can still be had, and its price as the button. */
export class PackCell extends Box<{ readonly tpl: RmbTpl }> {
  protected override onAwake(): void {
    super.onAwake();
    // The handler reads the data source at the moment of the click, so a cell that was given
    // another pack since then buys that one.
    for (const name of ['btnMoney', 'btnCoin'] as const)
      this.nodes[name].on('click', this, () => this.buy(this.dataSource.tpl));
  }

  override set dataSource(pack: { readonly tpl: RmbTpl }) {
    super.dataSource = pack;
    if (!pack) return;
    const { limitCnt, name, reset, rwd } = pack.tpl;
    const left = packsLeft(pack.tpl);
    this.nodes.labName.text = name;
    // With a limit of 5 and 2 bought it tells that 3 are left; it is blank when none are left or
    // the limit is 99 or more.
    this.nodes.labLeft.text =
      left > 0 && limitCnt < ENDLESS ? StrTools.getLocalText(reset ? LEFT_TODAY : LEFT, [left]) : '';
    this.nodes.listItem.array = rwd;
    this._showPrice(pack.tpl, left > 0);
  }

  protected buy({ id }: RmbTpl): void {
    EconomySrv.BuyLibao(id);
  }

  private _showPrice({ id, resNum, resType }: RmbTpl, isLeft: boolean): void {
    const goods = resType ? null : ReChargeTpl.queryByID(id);
    const isFree = !resType && !goods?.needMoney;
    const money = this.nodes.btnMoney;
    const coin = this.nodes.btnCoin as Button;
    // At most one of the two buttons shows. A free pack takes the coin button, with the icon
    // hidden and the tip lit; with none left both are hidden.
    money.visible = isLeft && !resType && !isFree;
    money.priceLabel = goods?.name ?? '';
    coin.visible = isLeft && (!!resType || isFree);
    coin.label = isFree ? StrTools.getLocalText(Texts.FREE) : `${resNum}`;
    const icon = this.nodes.btnCoin.nodes.icon;
    icon.visible = !isFree;
    if (resType) icon.getComponent(CoinIcon)!.itemID = CoinTpl.queryByID(resType)?.item ?? 0;
    this.nodes.btnCoin.nodes.tip.visible = isLeft && isFree;
    this.nodes.labSold.text = isLeft ? '' : StrTools.getLocalText(SOLD_OUT);
  }
}
