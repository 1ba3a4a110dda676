import type { AttrEntry, AttrPair } from '#game';
import { AttrType, CardTool, GemAttrTpl, ItemTool } from '#game';
import { EquipMarkTpl } from './EquipMarkTpl';
import { EquipSuitTpl } from './EquipSuitTpl';
import type { Gear } from './Gear';
import { neighbours } from './neighbours';

/** The last place of what counts as gear: fairy artifacts and divine gear tell themselves what they give. */
export const TREASURE = 4;

const gemOf = ({ gemTpl, gemstoneID = 0 }: Gear): GemAttrTpl | null =>
  gemTpl ?? (gemstoneID ? GemAttrTpl.queryByID(gemstoneID) : null);

/** Of its mark: only heroes of its camp have it. */
const markAttrs = ({ mark = -1, markInfo }: Gear, camp: number): readonly AttrPair[] =>
  mark >= 0 && mark === camp ? (markInfo?.mark_attr ?? []) : [];

/** Of the piece and its gem. */
function ownAttrs(piece: Gear, camp: number): readonly AttrPair[] {
  const { equipInfo } = piece;
  if (equipInfo?.index === TREASURE) return neighbours.jewelMan?.getAttrs?.(piece, camp) ?? equipInfo.attrs;
  const gem = gemOf(piece);
  return [...(equipInfo?.attrs ?? []), ...(gem ? [...gem.attr, ...gem.specialAttr, ...gem.upAttr] : [])];
}

/** What a single piece gives a hero of the camp. */
export const attrsOf = (piece: Gear, camp: number): AttrEntry[] =>
  AttrType.combineAttrs([], [...(ItemTool.expired(piece) ? [] : ownAttrs(piece, camp)), ...markAttrs(piece, camp)]);

/** All that pieces give together: themselves, their suits, and the entries whose points add up. */
export function attrsTogether(pieces: readonly Gear[], camp: number): AttrEntry[] {
  const suits = new Map<number, number>();
  const echo: Record<number, number> = {};
  for (const piece of pieces) {
    const suit = ItemTool.expired(piece) ? 0 : (piece.equipInfo?.suitID ?? 0);
    if (suit) suits.set(suit, (suits.get(suit) ?? 0) + 1);
    CardTool.toEchoDictionary(piece.markInfo?.entry_attr ?? [], echo);
  }
  const all = [
    ...pieces.flatMap((piece) => attrsOf(piece, camp)),
    ...[...suits].flatMap(([suit, count]) => EquipSuitTpl.reachedBy(suit, count).flatMap(({ attrs }) => attrs)),
    ...Object.entries(echo).flatMap(([id, points]) => EquipMarkTpl.getByCondition(Number(id), points)?.attrs ?? []),
  ];
  return AttrType.combineAttrs([], all);
}

/** Combat power of one piece; with a camp also that of its mark. */
export const powerOf = (piece: Gear, camp = -1): number =>
  (piece.equipInfo?.cp ?? 0) + (gemOf(piece)?.score ?? 0) + AttrType.getCPByAttrs(markAttrs(piece, camp));
