/*
 * Reuses the battle flow of GemInsField and changes only three answers: the kind of play, the
 * manager it belongs to and the panel that shows a victory.
 */
import type { ChlgRwdPanel, ManagerBase } from '#game';
import { MapActType, SysRef } from '#game';
import { GemInsField } from './GemInsField';
import { SecretInsRetPanel } from './SecretInsRetPanel';

/** Where the stages of the secret passage are fought. */
export class SecretField extends GemInsField {
  protected override get playsType(): number {
    return MapActType.SECRET_ROAD;
  }
  protected override get home(): ManagerBase {
    return SysRef.secretRoad;
  }
  protected override get victory(): ChlgRwdPanel {
    return SecretInsRetPanel.getMe();
  }
}
