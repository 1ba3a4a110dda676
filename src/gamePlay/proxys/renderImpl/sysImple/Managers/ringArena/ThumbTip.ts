/*
 * Keeps the ranking of the ring and shows its first three. The ranks are followed even while the
 * window is closed, because `thumb` and the manager's refresh depend on them; drawing happens only
 * while it is open. All of it goes through `refresh`, which is why `renderInfo` stays empty.
 */
import { timer } from '#engine';
import { MyLogicData, SendMsgTools, SysRef, TipsBase } from '#game';
import type { pbLeiTaiRankSingleInfo } from '#netData';
import { kuafuleitai5UI } from '#views';
import { CSArenaCmd } from './CSArenaCmd';

const FUNCTION = 38;
const PODIUM = [0, 1, 2];

/** The first three of the ring, to be honoured by others. */
export class ThumbTip extends TipsBase<kuafuleitai5UI, true> {
  /**
   * Null until the first ranking has come, which `thumb` takes as "not known yet".
   */
  private _ranks: readonly pbLeiTaiRankSingleInfo[] | null = null;

  constructor() {
    super(kuafuleitai5UI);
  }

  protected override initManager(): void {
    this.follow({
      '2.47': () => {
        if (SysRef.funcopenManager.sysAvailable(FUNCTION)) SysRef.csArenaManager.reqMsg(CSArenaCmd.TYPE_RANK);
      },
      '31.17': ({ infos }) => {
        this._ranks = infos;
        // Tells the manager whether one of the first three is no robot: robots have a negative
        // `botid`.
        SysRef.csArenaManager.isRobotFunction(infos.slice(0, PODIUM.length).some(({ botid }) => botid >= 0));
        SysRef.csArenaManager.refreshThumbTip();
        if (this.isOpen) this.refresh();
      },
      '31.19': ({ targetonlyid, thecode }) => {
        SendMsgTools.msgByOper('31.19', thecode);
        if (thecode !== 0) return;
        // Counts the new thumb here instead of asking for the ranking again; the row is replaced,
        // not changed.
        this._ranks = (this._ranks ?? []).map((row) =>
          `${row.sinfo?.onlyId}` === `${targetonlyid}` ? { ...row, thumnum: row.thumnum + 1 } : row,
        );
        if (this.isOpen) this.refresh();
      },
    });
    // Drawn later, since the boxes read `hasThumbTime` from the manager, which may take its count
    // from the same message.
    this.followOpen({ '31.16': () => timer.callLater(this, this.refresh) });
  }

  /** Somebody else could be honoured, as far as is known. */
  get thumb(): boolean {
    const { roleOnlyId } = MyLogicData;
    const isOther = ({ sinfo }: pbLeiTaiRankSingleInfo): boolean => !!sinfo && `${sinfo.onlyId}` !== `${roleOnlyId}`;
    // With the player and two robots on the podium nobody else is left, so this is false and the
    // hint changes.
    return !this._ranks || this._ranks.slice(0, PODIUM.length).some(isOther);
  }

  override refresh(): void {
    for (const [i, box] of [this._ui.box1, this._ui.box2, this._ui.box3].entries())
      box.dataSource = { ...this._ranks?.[i], index: i } as never;
    this._ui.labHint.text = this.thumb ? '每天可以赞三次' : '台上还没有道友，赞先留着';
  }

  protected override afterOpen(): void {
    this.keepAsking(this._ask);
    this.refresh();
  }

  private _ask(): void {
    SysRef.csArenaManager.reqMsg(CSArenaCmd.TYPE_RANK);
  }

  protected override renderInfo(): void {}
}
