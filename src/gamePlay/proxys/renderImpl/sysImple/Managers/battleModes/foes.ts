import { host } from '#engine';
import { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { InsMonTpl } from '../combat/rows/InsMonTpl';
import { ZhenFaTpl } from '../zhenFa/ZhenFaTpl';

/** A seat of six, three in a row; empty without a monster. */
export interface FoeSeat {
  readonly tpl: MonsterTpl | null;
}

export interface Foes {
  readonly seats: readonly FoeSeat[];
  /** The name of their battle array; '' without one. */
  readonly array: string;
  /** Who stands first. */
  readonly first: MonsterTpl | null;
}

/** Where each position is shown. */
const seatOf = [1, 0, 2, 4, 3, 5];

/** Who waits in a battle against monsters. */
export function foesOf(insID: number): Foes {
  const seats: FoeSeat[] = seatOf.map(() => ({ tpl: null }));
  const group = InsMonTpl.queryByID(insID);
  if (!group) {
    host.alert(`地图id->${insID}`);
    return { seats, array: '', first: null };
  }
  let first: MonsterTpl | null = null;
  for (const [id, position] of group.monInfo.toSorted(([, a], [, b]) => a - b)) {
    const tpl = TplTable.getTbl(MonsterTpl).getTplInfo(id);
    if (!tpl) host.alert(`怪物id->${id}`);
    else if (seatOf[position] !== undefined) seats[seatOf[position]] = { tpl };
    first ??= tpl;
  }
  return { seats, array: ZhenFaTpl.find(group.zhenfatype, Math.max(1, group.zhenfalev))?.name ?? '', first };
}
