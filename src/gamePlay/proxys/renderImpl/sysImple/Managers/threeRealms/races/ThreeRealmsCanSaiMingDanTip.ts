import { xianmengliansai4UI } from '#views';
import { SignedList } from './SignedList';

/** Who races in the season. */
export class ThreeRealmsCanSaiMingDanTip extends SignedList {
  constructor() {
    super(xianmengliansai4UI);
  }
}
