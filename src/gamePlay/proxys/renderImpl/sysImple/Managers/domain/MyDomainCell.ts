import { Box } from '#engine';
import type { AnyCard, GridEntry } from '#game';
import { MessageBox, StrTools, SysRef, Time, TimerCountMode, TimerServer, UITools } from '#game';
import type { DomainInfoTpl } from './DomainInfoTpl';
import { DomainOperType } from './DomainOperType';
import { MyDomainPanel } from './MyDomainPanel';

const CLOCK = '[hour]:[mm]:[ss]';
const MINUTE = 60_000;
const LEAVE = 1537; // 确定放弃这块领地吗？

/** A cell of the player's. */
export interface OwnCell {
  /** Its area, and its place there. */
  readonly type: number;
  readonly index: number;
  readonly cp: number;
  /** What it has brought, and in how many minutes. */
  readonly minutes: number;
  readonly rwd: readonly GridEntry[];
  readonly card: readonly AnyCard[];
  readonly tpl: DomainInfoTpl;
  /** Server seconds. */
  readonly time: number;
}

export class MyDomainCell extends Box<OwnCell> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_FORWARD, true, CLOCK, this);

  protected override onAwake(): void {
    super.onAwake();
    const ask = (opttype: number): void => {
      const { index: cellindex, type: areatype } = this.dataSource;
      SysRef.sendRpcNotice('31.59', { opttype, areatype, cellindex });
    };
    this.nodes.btnRwd.on('click', this, () => ask(DomainOperType.REQ_RWD));
    this.nodes.btnCancel.on('click', this, () =>
      MessageBox.showMsg(StrTools.getLocalText(LEAVE), () => ask(DomainOperType.REQ_CANCEL)),
    );
    UITools.bindListScrollTip(this.nodes.item, this.nodes.tipNext);
    this._timer.timerListener = (ms, text) => {
      if (ms >= this.dataSource.tpl.max * 1000) this._timer.stopCount();
      const panel = MyDomainPanel.getMe();
      if (!panel.isOpen) return;
      this.nodes.time.text = text;
      if (Math.floor(ms / MINUTE) > this.dataSource.minutes) panel.lookAgain();
    };
  }

  override set dataSource(cell: OwnCell) {
    super.dataSource = cell;
    this._timer.stopCount();
    if (!cell) return;
    const { card, cp, rwd, time, tpl } = cell;
    this.nodes.name.text = tpl.name;
    this.nodes.cp.text = StrTools.getCpStr(cp);
    this.nodes.item.array = [...rwd];
    this.nodes.card.array = card.map((hero) => ({ dwBaseId: 0, dwCount: 1, card: hero }));
    this.nodes.rwd.array = SysRef.domainManager.getEarn(tpl);
    const passed = Time.since(time);
    const most = tpl.max * 1000;
    if (passed >= most) this.nodes.time.text = TimerServer.formatByMiniSec(CLOCK, most, true);
    else this._timer.startCount(passed);
  }
}
