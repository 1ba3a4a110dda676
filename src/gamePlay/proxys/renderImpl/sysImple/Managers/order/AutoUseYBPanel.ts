import { SysRef } from '#game';
import { AutoQuestion } from './AutoQuestion';

/** Asks before jade is spent on it. */
export class AutoUseYBPanel extends AutoQuestion {
  protected override readonly text = 1192;

  protected override confirmed(index: number): void {
    SysRef.orderManager.reqOper(index, true);
  }
}
