import { MapActType } from '../../Others/MapActType';
import { neighbours } from './neighbours';

/** A mode whose next floor can follow at once. */
interface Tower {
  readonly isAtTop: boolean;
  /** The floor reached so far. */
  readonly floor: number;
  /** Asks for the battle on the next one. */
  goOn(): void;
}

/** Null for modes without floors, and for those that are still to come. */
export function towerOf(mapActType: number): Tower | null {
  const { lianyuPagoda: pagoda, practiceTower: tower } = neighbours;
  if (mapActType === MapActType.PRACTICE_TOWER && tower)
    return {
      isAtTop: tower.maxFloor,
      floor: tower.myInfo?.topfloor ?? 0,
      goOn: () => {
        if (!tower.maxFloor && tower.isOpenDay(true)) tower.reqChaNextStage();
      },
    };
  if (mapActType === MapActType.LIANYUPAGODA && pagoda)
    return {
      isAtTop: pagoda.maxFloor,
      floor: pagoda.playerInfo?.curfloor ?? 0,
      goOn: () => {
        if (!pagoda.maxFloor) pagoda.reqChaNextStage();
      },
    };
  return null;
}
