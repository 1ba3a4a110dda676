/*
 * Opens on one battle briefing and writes both names, the score and a list of a single row from
 * it. showRcdDetail has to store the briefing before it opens the panel, because afterOpen draws
 * from the stored one.
 */
import { ManagerBase, SysRef, UIStage, UITools } from '#game';
import type { stReturnDuanweiBattleBriefing } from '#netData';
import { chaofanduanwei3UI } from '#views';

/** Both line-ups of a fight on the ladder, and its replay. */
export class KRChlgRcdDetailPanel extends ManagerBase<chaofanduanwei3UI> {
  private _detail: stReturnDuanweiBattleBriefing | null = null;

  constructor() {
    super(chaofanduanwei3UI);
  }

  /** The last one that was shown. */
  get detail(): stReturnDuanweiBattleBriefing | null {
    return this._detail;
  }

  showRcdDetail(detail: stReturnDuanweiBattleBriefing | null): void {
    // Without a briefing the panel stays as it is, and the last one is kept.
    if (!detail) return;
    this._detail = detail;
    this.openMe();
  }

  protected override initPanel(): void {
    const { imgTipMore, listChlgRcd } = this._ui;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(listChlgRcd, imgTipMore);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _detail: detail, _ui } = this;
    const { leftPlayer, rightPlayer, winside } = detail?.briefinginfo ?? {};
    const nameOf = (who?: { name: string } | null): string => SysRef.othersManager.getPlatformName(who?.name ?? '');
    _ui.labLeftName.text = nameOf(leftPlayer);
    _ui.labRightName.text = nameOf(rightPlayer);
    // winside is falsy when the left side has won: 0 gives 1:0, and 1 gives 0:1.
    _ui.labScore.text = winside ? '0:1' : '1:0';
    _ui.listChlgRcd.array = detail ? [detail] : [];
  }
}
