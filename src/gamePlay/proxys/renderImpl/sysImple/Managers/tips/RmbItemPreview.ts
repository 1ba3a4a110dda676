import { UIStage } from '../../UIStage';
import { KoiPreview } from '../Others/KoiPreview';

/** What a paid pack holds. The tip beneath stays open. */
export class RmbItemPreview extends KoiPreview {
  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }
}
