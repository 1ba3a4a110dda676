import { MapActType } from '#game';
import { GodCastLeftField } from './GodCastLeftField';

/** Where the right pillar is held. */
export class GodCastRightField extends GodCastLeftField {
  protected override get playsType(): number {
    return MapActType.GODCAST_RIGHT;
  }
}
