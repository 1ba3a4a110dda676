import type { ManagerBase, Tower } from '#game';
import { MapActType, ModeField, SysRef } from '#game';

/** Where the floors of the purgatory tower are fought for. */
export class LianyuPagodaField extends ModeField {
  protected override get playsType(): number {
    return MapActType.LIANYUPAGODA;
  }
  protected override get home(): ManagerBase {
    return SysRef.lianyuPagoda;
  }

  override get tower(): Tower {
    const { lianyuPagoda: pagoda } = SysRef;
    return {
      isAtTop: pagoda.maxFloor,
      floor: pagoda.playerInfo?.curfloor ?? 0,
      goOn: () => {
        if (!pagoda.maxFloor) pagoda.reqChaNextStage();
      },
    };
  }
}
