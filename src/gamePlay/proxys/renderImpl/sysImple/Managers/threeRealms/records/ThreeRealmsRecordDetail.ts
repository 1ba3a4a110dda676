import { SysRef, TipsBase } from '#game';
import { xianmengliansai12UI } from '#views';
import type { ReportDetail } from '../messages';

/** Both line-ups of a fight, and its replay. */
export class ThreeRealmsRecordDetail extends TipsBase<xianmengliansai12UI, ReportDetail> {
  constructor() {
    super(xianmengliansai12UI);
  }

  showMe(detail: ReportDetail | null): void {
    if (detail) this.open(detail);
  }

  protected override renderInfo(): void {
    const { leftPlayer, rightPlayer } = this._info.briefinginfo ?? {};
    const nameOf = (who?: { name: string } | null): string => SysRef.othersManager.getPlatformName(who?.name ?? '');
    this._ui.labLeftName.text = nameOf(leftPlayer);
    this._ui.labRightName.text = nameOf(rightPlayer);
    this._ui.listChlgRcd.array = [this._info];
  }

  protected override afterClose(): void {
    super.afterClose();
    this.sendNotice('realmsRecordClosed', null);
  }
}

declare module '#game' {
  interface LocalNotices {
    /** The details of a fight are closed. */
    realmsRecordClosed: null;
  }
}
