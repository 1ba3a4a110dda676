import type { ActFrameManager } from '#game';
import { ActivityGiftListPanel, ActivityType } from '#game';
import { chengzhanglibaosanxiUI } from '#views';

/** Packs for growing heroes. One that follows another is for sale as soon as that is bought. */
export class SanXiLiBaoManager extends ActivityGiftListPanel {
  constructor(subType: number, master: ActFrameManager) {
    super(ActivityType.CHENGZHANGLIBAO, subType, master, chengzhanglibaosanxiUI);
  }

  /** Whether there is a way to advice on line-ups. */
  protected get isShowGongLue(): boolean {
    return false;
  }

  protected override initPanel(): void {
    super.initPanel();
    this._strategy.visible = this.isShowGongLue;
    this._strategy.on('click', this, this.openStrategy);
  }

  protected openStrategy(): void {}

  private get _strategy() {
    return (this._ui as chengzhanglibaosanxiUI).btn_strategy;
  }
}
