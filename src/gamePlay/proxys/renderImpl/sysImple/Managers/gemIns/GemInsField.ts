import type { ChlgRwdPanel, ManagerBase } from '#game';
import { MapActType, StageField, SysRef } from '#game';
import { GemInsRetPanel } from './GemInsRetPanel';

/** Where those are fought who hang on the board of the gem bounty. */
export class GemInsField extends StageField {
  protected override get playsType(): number {
    return MapActType.GEM;
  }
  protected override get home(): ManagerBase {
    return SysRef.gemInsManager;
  }
  protected override get victory(): ChlgRwdPanel {
    return GemInsRetPanel.getMe();
  }

  protected override lost(): void {
    SysRef.gemInsManager.tip = false;
  }
}
