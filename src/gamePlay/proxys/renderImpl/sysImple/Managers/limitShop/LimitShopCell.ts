import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { EconomySrv, NetUtils, ReChargeTpl, SysRef, UtilTool } from '#game';
import { LimitShopCmd } from './LimitShopCmd';

export interface LimitPack {
  readonly nrechargeid: number;
  /** Bought in this period, of `count`. */
  readonly limit: number;
  readonly count: number;
  readonly price: string;
  readonly reward: readonly ItemEntry[];
  /** One of `Period`. */
  readonly type: number;
  readonly desc: string;
}

const periods = ['day', 'week', 'month'] as const;

/** A pack for money, or a free one, with how often it was taken. */
export class LimitShopCell extends Box<LimitPack> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnCharge.on('click', this, this._buy);
  }

  override set dataSource(pack: LimitPack) {
    super.dataSource = pack;
    if (!pack) return;
    const { count, desc, limit, nrechargeid, price, reward, type } = pack;
    const isDone = limit >= count;
    const button = this.nodes.btnCharge;
    button.visible = !isDone;
    button.disabled = isDone;
    button.priceLabel = price;
    this.nodes.hadGet.visible = isDone;
    button.nodes.imgFreeTip.visible = nrechargeid < 0 && !isDone;
    this.nodes.listItem.array = reward;
    this.nodes.desc.text = desc;
    for (const [i, name] of periods.entries()) {
      const box = this.nodes[name];
      box.visible = type === i + 1;
      box.nodes.count.text = `${Math.min(limit, count)}/${count}`;
    }
  }

  private _buy(): void {
    const { dataSource: pack } = this;
    if (!pack) return;
    const { nrechargeid } = pack;
    const tier = ReChargeTpl.queryByID(nrechargeid);
    if (nrechargeid < 0) SysRef.sendRpcNotice(LimitShopCmd.REQ_LIMITSHOP_REWARD, { nrechargeid });
    else if (tier) EconomySrv.gotoPrepay(tier);
    else {
      const lines = ['LimitShopCell.onClick 错误日志:', `充值档位${nrechargeid}没有模板`];
      NetUtils.submitErrorInfo([...lines, `[dataSource]${UtilTool.objectToString(pack)}`].join('\n'));
      NetUtils.submitErrorImage('LimitShopCell.onClick问题');
    }
  }
}
