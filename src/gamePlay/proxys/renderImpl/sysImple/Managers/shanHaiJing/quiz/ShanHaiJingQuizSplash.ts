/*
 * Announces a quiz event with its text and both kinds of reward, and hands it to ShanHaiJingQuiz
 * when btnGo is clicked. It has to be opened through open(), which stores the event before the
 * panel shows and sets SysRef.shanHaiJing.lastEvent, where the quiz later looks for the outcome.
 */
import { ManagerBase, SysRef, UIStage } from '#game';
import { shanhaijing6UI } from '#views';
import type { ShanHaiJingEventVO } from '../vo/ShanHaiJingEventVO';
import { ShanHaiJingQuiz } from './ShanHaiJingQuiz';

/** Somebody has questions. */
export class ShanHaiJingQuizSplash extends ManagerBase<shanhaijing6UI> {
  private _event: ShanHaiJingEventVO | null = null;

  constructor() {
    super(shanhaijing6UI);
  }

  open(event: ShanHaiJingEventVO): void {
    this._event = event;
    SysRef.shanHaiJing.lastEvent = event;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnGo.on('click', this, () => {
      if (this._event) ShanHaiJingQuiz.getMe().openByEvent(this._event);
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const tpl = this._event?.tpl;
    this._ui.labDesc.text = tpl?.eventDesc ?? '';
    this._ui.listRwd.array = [...(tpl?.reward ?? []), ...(tpl?.specialReward ?? [])];
  }
}
