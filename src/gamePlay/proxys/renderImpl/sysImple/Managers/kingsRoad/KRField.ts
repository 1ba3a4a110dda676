import { ContestField, MapActType, SysRef } from '#game';

/** Where the ladder is fought for. */
export class KRField extends ContestField {
  protected get act(): number {
    return MapActType.KINGS_ROAD;
  }

  override get endOpenPanel() {
    return SysRef.krManager;
  }
}
