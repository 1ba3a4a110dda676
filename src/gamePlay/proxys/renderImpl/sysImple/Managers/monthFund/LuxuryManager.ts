import { RDType } from '#game';
import { IndulgenceManager } from './IndulgenceManager';

const TAB = 370;

/** The luxury fund: dearer, and it pays more. */
export class LuxuryManager extends IndulgenceManager {
  override get type(): number {
    return 2;
  }

  protected override get dots(): readonly number[] {
    return [TAB, RDType.FUND_ALL];
  }
}
