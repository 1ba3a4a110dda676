import type { AttrPair, Card, GridEntry, ItemEntry } from '#game';
import { AttrType, CardTool, EquipTpl, pileUp, SkillTpl, SysRef } from '#game';
import type { Int64 } from '#netData';
import { JewelIntenTpl } from './JewelIntenTpl';
import { JewelTpl } from './JewelTpl';
import { JewelUpgradeTpl } from './JewelUpgradeTpl';

export const SLOT = 4;
const OF_CAMP = 1;

/** A treasure with its level and grade: a hero's own one, or an item in the bag or on a hero. */
export type Treasure = GridEntry & {
  readonly param1: number;
  readonly param2: number;
  /** Who has it; 0 in the bag. */
  readonly onlyId: number;
  /** 0 for a hero's own one, which is no item. */
  readonly itemId: Int64;
  /** What has gone into one that was another treasure then: items and their counts in turn. */
  readonly swattridpreview?: readonly number[];
};

interface Grown {
  readonly yibaolv?: number;
  readonly yibaorank?: number;
}

export const ownOf = (id: number, { yibaolv = 0, yibaorank = 0 }: Grown, onlyId = 0): Treasure | null =>
  id ? { dwBaseId: id, dwCount: 1, jewIntens: yibaolv, param1: yibaolv, param2: yibaorank, onlyId, itemId: 0 } : null;

export const ownTreasure = ({ Data, OnlyID, Tpl }: Card): Treasure | null =>
  ownOf(OnlyID ? (Tpl?.equipJewelId ?? 0) : 0, Data, OnlyID);

/** One that is an item. */
export const asTreasure = (
  item: Pick<GridEntry, 'dwBaseId' | 'param1' | 'param2' | 'i64Id' | 'i64ItemID'> & Pick<Treasure, 'swattridpreview'>,
  onlyId = 0,
): Treasure => {
  const { param1 = 0, param2 = 0 } = item;
  const itemId = item.i64ItemID || item.i64Id || 0;
  return { ...item, dwCount: 1, jewIntens: param1, param1, param2, onlyId, itemId };
};

export const wornTreasure = (onlyId: number): Treasure | null => {
  const item = SysRef.cardEquipManager.getEquip(onlyId, SLOT);
  return item && asTreasure(item, onlyId);
};

/** What it gives a hero of a camp; below 0 whoever it is meant for. */
export function attrsOf({ dwBaseId, itemId, param1, param2 }: Omit<Treasure, 'onlyId'>, camp = -1): AttrPair[] {
  const row = JewelTpl.queryByID(dwBaseId);
  const half = itemId !== 0 && row?.type === OF_CAMP && camp >= 0 && row.camp !== camp;
  const all = [
    ...(itemId ? (EquipTpl.queryByID(dwBaseId)?.attrs ?? []) : []),
    ...(JewelIntenTpl.of(dwBaseId, param1)?.attrs ?? []),
    ...(JewelUpgradeTpl.of(dwBaseId, param2)?.attrs ?? []),
  ];
  return all.map(({ type, value }) => ({ type, value: half ? value / 2 : value }));
}

/** The effect that its level has. */
export const skillOf = ({ dwBaseId, param1 }: Pick<Treasure, 'dwBaseId' | 'param1'>): SkillTpl | null => {
  const [id = 0, level = 0] = JewelIntenTpl.of(dwBaseId, param1)?.buff ?? [];
  return id ? SkillTpl.queryByIDNLevel(id, level) : null;
};

export const powerOf = (treasure: Treasure, camp = -1): number =>
  AttrType.getCPByAttrs(attrsOf(treasure, camp)) + (skillOf(treasure)?.bonusCP ?? 0);

/** What a reset gives back: what was paid, whatever it was then. */
export function backOf({ dwBaseId, param1, param2, swattridpreview: paid = [] }: Treasure): readonly ItemEntry[] {
  if (paid.length) return paid.flatMap((item, i) => (i % 2 || !item ? [] : { dwBaseId: item, dwCount: paid[i + 1] }));
  const listed = [
    ...(JewelIntenTpl.of(dwBaseId, param1)?.backItem ?? []),
    ...(JewelUpgradeTpl.of(dwBaseId, param2)?.returnMat ?? []),
  ];
  return pileUp(listed, ({ dwBaseId: item }) => `${item}`);
}

/** As it is now; null when it is gone. */
export function renewed({ dwBaseId, itemId, onlyId }: Treasure): Treasure | null {
  const card = CardTool.getCard(onlyId);
  if (!itemId) return card && ownTreasure(card);
  const worn = onlyId ? wornTreasure(onlyId) : null;
  return worn?.dwBaseId === dwBaseId ? worn : null;
}
