import { RDType } from '#game';
import { IndulgenceManager } from './IndulgenceManager';

const TAB = 370;
const HALL = 1100;

/** The luxury fund: dearer, and it pays more. */
export class LuxuryManager extends IndulgenceManager {
  override get type(): number {
    return 2;
  }

  protected override get dots(): readonly number[] {
    return [TAB, HALL, RDType.FUND_ALL];
  }
}
