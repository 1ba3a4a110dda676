/*
 * Lists the goals for throws with their rewards. `openPanel` keeps the rows and the count it is
 * given, then asks the server which rewards can be claimed or are claimed; the list is filled once
 * that answer comes. A claim leads to the same question again, so the rows change by the server's
 * word.
 */
import type { ActFrameManager, ActivitySubTpl } from '#game';
import { ManagerBase, UIStage, UITools } from '#game';
import type { stQueryDetailOAInfo_RET } from '#netData';
import { huodongzi132UI } from '#views';
import { goalOrder } from './goalOrder';

interface Source {
  readonly rows: readonly ActivitySubTpl[];
  readonly type: number;
  readonly entry: number;
  /**
   * Taken when the panel is opened; it doesn't grow while the panel stays open.
   */
  readonly count: number;
}

/** What so many throws bring. */
export class FestDiscMBManager extends ManagerBase<huodongzi132UI> {
  private _from: Source | null = null;
  private _info: stQueryDetailOAInfo_RET | null = null;

  constructor() {
    super(huodongzi132UI);
  }

  /** `count` is how often the player has thrown. */
  openPanel(rows: readonly ActivitySubTpl[], type: number, subType: number, master: ActFrameManager, count: number) {
    this._from = { rows, type, entry: master.getSubID(type, subType), count };
    this.openMe();
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
    // 28.12 names the entry in `mainid`, whereas 28.22 has the type there and the entry in
    // `subid`.
    this.followOpen({
      '28.12': ({ mainid }) => mainid === this._from?.entry && this._ask(),
      '28.22': this._told,
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listItem, this._ui.imglistTps);
  }

  protected override afterOpen(): void {
    this._ask();
  }

  private _ask(): void {
    const { entry = 0, type = 0 } = this._from ?? {};
    this.sendRpcNotice('28.21', { mainid: type, subid: entry });
  }

  private _told(info: stQueryDetailOAInfo_RET): void {
    // Drops failures and answers about other entries, which would otherwise be drawn as this one's
    // state.
    if (info.thecode || info.mainid !== this._from?.type || info.subid !== this._from.entry) return;
    this._info = info;
    this._render();
  }

  private _render(): void {
    const { awardedBit = 0, canAwardBit = 0 } = this._info ?? {};
    const { count, rows } = this._from!;
    // Bit 0 belongs to subID 1: with bits 0b101, subIDs 1 and 3 are set and 2 isn't.
    const isSet = (bits: number, subID: number): boolean => ((bits >>> (subID - 1)) & 1) === 1;
    this._ui.listItem.array = rows
      .map((tpl) => ({ tpl, count, canGet: isSet(canAwardBit, tpl.subID), hasGet: isSet(awardedBit, tpl.subID) }))
      .map((goal) => ({
        goal,
        subID: goal.tpl.subID,
        isClaimed: goal.hasGet,
        isReached: count >= goal.tpl.param1,
      }))
      .sort(goalOrder)
      .map(({ goal }) => goal);
  }
}
