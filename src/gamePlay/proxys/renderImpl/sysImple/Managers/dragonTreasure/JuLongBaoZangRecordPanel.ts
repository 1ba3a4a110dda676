import { lingqujiluUI } from '#views';
import { UIStage } from '../../UIStage';
import { TipsBase } from '../tips/TipsBase';

interface Records {
  readonly log: readonly { readonly desc: string }[];
}

/** What somebody got, line by line. */
export class JuLongBaoZangRecordPanel extends TipsBase<lingqujiluUI, Records> {
  constructor() {
    super(lingqujiluUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.29': this.closeMe });
  }

  protected override initPanel(): void {
    super.initPanel();
    UIStage.getMe().setFree(this);
  }

  get log(): readonly { readonly desc: string }[] {
    return this._info?.log ?? [];
  }

  protected renderInfo(): void {
    this._ui.listSelfLog.array = this.log.map(({ desc }) => desc);
  }
}
