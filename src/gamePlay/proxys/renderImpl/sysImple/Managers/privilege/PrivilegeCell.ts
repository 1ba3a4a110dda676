import { Box } from '#engine';
import type { ReChargeTpl } from '#game';
import { EconomySrv, MyLogicData, StrTools, TimerServer } from '#game';
import { PfApi } from '#src/pf/PfApi';
import type { SPMallTpl } from './SPMallTpl';

export interface PrivilegePack {
  readonly tpl: SPMallTpl;
  readonly goods: ReChargeTpl | null;
  readonly isSold: boolean;
  /** Server seconds; -1 is never, 0 when the player doesn't have it. */
  readonly end: number;
}

const RUNS = '#147558';
const OFFERED = '#5A5A5A';
const DAYS = 64614000; // [0]天
const FOR_EVER = 64614001; // 永久
const LEFT = 64614002; // 还有[0]天
const OWNED = 64614003; // 永久拥有
/** Ms that the client's clock may be behind: thirty days that have just begun are not thirty-one. */
const BEHIND = 60_000;

/** A privilege to buy, or how long the player still has it. */
export class PrivilegeCell extends Box<PrivilegePack> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnBuy.on('click', this, () => {
      const { goods } = this.dataSource ?? {};
      if (goods) EconomySrv.gotoPrepay(goods);
    });
  }

  /** What it brings. */
  protected tell(sentence: string): void {
    this.nodes.labDesc!.innerHTML = StrTools.formatHTML(sentence);
  }

  override set dataSource(pack: PrivilegePack) {
    super.dataSource = pack;
    if (!pack) return;
    const { end, goods, isSold, tpl } = pack;
    const button = this.nodes.btnBuy;
    const state = this.nodes.labState;
    // The description begins with the name.
    const [name, words] = tpl.desc.split('：');
    this.nodes.icon.resID = tpl.pic;
    this.nodes.labName.text = name;
    this.tell(words ?? name);
    this.nodes.listRwd.array = tpl.rwds;
    state.text = stateOf(tpl.time, end);
    state.color = end ? RUNS : OFFERED;
    // What runs can be made longer.
    button.visible = isSold && end !== -1;
    button.priceLabel = PfApi.getMe().rmb2PFMoneyDesc(goods?.needMoney ?? tpl.price);
  }
}

function stateOf(days: number, end: number): string {
  if (end === -1) return StrTools.toStr(OWNED);
  if (!end) return days === -1 ? StrTools.toStr(FOR_EVER) : StrTools.toStr(DAYS, [days]);
  const left = 1000 * (end - MyLogicData.data.srvSysSec) - BEHIND;
  return StrTools.toStr(LEFT, [Math.max(1, Math.ceil(left / TimerServer.oneDay))]);
}
