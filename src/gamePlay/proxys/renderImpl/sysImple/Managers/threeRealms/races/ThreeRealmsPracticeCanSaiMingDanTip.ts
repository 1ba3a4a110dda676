import { xianmengliansai4UI } from '#views';
import { SignedList } from './SignedList';

/** Who takes part in the practice. */
export class ThreeRealmsPracticeCanSaiMingDanTip extends SignedList {
  constructor() {
    super(xianmengliansai4UI);
  }

  /** Practice counts for nothing. */
  override get gradeVis(): boolean {
    return false;
  }
}
