import type { CardTpl, Wearable } from '#game';
import { bestFirst, isPlainGear, MyLogicData, pileUp, TplTable } from '#game';
import type { Gear } from './Gear';
import { attrsOf, powerOf, TREASURE } from './gearAttrs';

export interface GearChoice extends Wearable {
  readonly item: Gear;
}

export const choiceOf = (item: Gear, camp: number): GearChoice => ({
  item,
  attrs: attrsOf(item, camp),
  power: powerOf(item, camp),
});

/** What the bag holds for a slot, the best for the hero first. */
export function gearChoices(slot: number, { camp }: Pick<CardTpl, 'camp'>): GearChoice[] {
  const pieces = MyLogicData.data.bag.getEquipsByPos(slot) as Gear[];
  const piles = pileUp(pieces, (piece) => `${isPlain(piece) ? piece.dwBaseId : `${piece.i64Id}`}`);
  const all = piles.map((item) => choiceOf(item, camp));
  if (slot === TREASURE) return all.sort((a, b) => treasureRank(b.item, camp) - treasureRank(a.item, camp));
  // At equal power those that are marked for its camp.
  return bestFirst(all.sort((a, b) => Number(b.item.mark === camp) - Number(a.item.mark === camp)));
}

const isPlain = (piece: Gear): boolean => isPlainGear(piece) && !piece.endtime;

const BY_TYPE = 1e6;
const BY_CAMP = 1e4;
const BOUND = 1;

/** Rarer types first, among those of a camp the hero's own, then by level. */
function treasureRank({ dwBaseId, param1 = 0 }: Gear, camp: number): number {
  const row = TplTable.getTbl('mydb_yibao_tbl_utf8')?.getTplInfo(dwBaseId) as {
    readonly type?: number;
    readonly camp?: number;
  } | null;
  const { type = 0 } = row ?? {};
  return type * BY_TYPE + (type === BOUND && row?.camp === camp ? BY_CAMP : 0) + param1;
}
