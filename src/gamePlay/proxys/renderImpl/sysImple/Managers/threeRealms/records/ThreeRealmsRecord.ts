import { ManagerBase, UIStage } from '#game';
import { xianmengliansai13UI } from '#views';
import type { Report, ReportDetail } from '../messages';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { ThreeRealmsRecordDetail } from './ThreeRealmsRecordDetail';

const OWN = 0;

/** Fights of the race: the player's own, and those of the guild. */
export class ThreeRealmsRecord extends ManagerBase<xianmengliansai13UI> {
  /** What the server has told already, by the fights' numbers. */
  readonly jianDanDictionary = new Map<string, Report>();
  readonly xiangXiDictionary = new Map<string, ReportDetail>();
  /** The fight whose details are shown; -1 is none. */
  touchDetailIndex = -1;

  constructor() {
    super(xianmengliansai13UI);
  }

  protected override initManager(): void {
    this.follow({ realmsRecordClosed: () => (this.touchDetailIndex = -1) });
    this.followOpen({
      '5.21': ({ reports }) => this._show(reports, false),
      '5.22': ({ reports }) => this._show(reports, true),
      '5.23': (detail) => {
        this.xiangXiDictionary.set(`${detail.recordID}`, detail);
        if (Number(detail.recordID) === this.touchDetailIndex) ThreeRealmsRecordDetail.getMe().showMe(detail);
      },
    });
  }

  open(_info: null): void {
    this.openMe();
  }

  /** The details of a fight; with `show` they open when they are there. */
  req(recordID: Report['recordID'], show: boolean): void {
    if (show) this.touchDetailIndex = Number(recordID);
    const known = this.xiangXiDictionary.get(`${recordID}`);
    if (!known) this.sendRpcNotice(Cmd.REQ_BATTLE_REPORT_XIANGXI, { recordID });
    else if (show) ThreeRealmsRecordDetail.getMe().showMe(known);
  }

  /** A race is over: its fights can't be seen any more. */
  forget(): void {
    this.jianDanDictionary.clear();
    this.xiangXiDictionary.clear();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._turn);
  }

  protected override afterOpen(): void {
    this._turn();
  }

  private get _isOwn(): boolean {
    return this._ui.tabType.selectedIndex === OWN;
  }

  private _turn(): void {
    // Whoever has fought nobody gets no answer.
    this._ui.list.array = [];
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(this._isOwn ? Cmd.REQ_BATTLE_REPORT_JIANDAN : Cmd.REQ_BATTLE_REPORT);
  }

  private _show(reports: readonly Report[], isOwn: boolean): void {
    if (isOwn !== this._isOwn) return;
    for (const report of reports) this.jianDanDictionary.set(`${report.recordID}`, report);
    this._ui.list.array = [...reports];
  }
}
