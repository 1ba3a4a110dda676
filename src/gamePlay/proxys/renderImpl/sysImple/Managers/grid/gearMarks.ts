import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { CardCamp } from '../card/type/CardCamp';
import { GemAttrTpl } from '../gem/GemAttrTpl';
import { ItemType } from '../item/ItemType';
import type { GridItem } from './GridItem';

const TREASURE = 4;
const FAIRY = 5;

/** The level of an exotic treasure, and that of a fairy artifact: "+3". Fate charms have theirs plain. */
export function gearLevelOf(item: GridItem, showMark: boolean): string {
  if (item.fateLev) return `${item.fateLev}`;
  const slot = ItemType.isEquip(item) ? item.equipInfo?.index : undefined;
  const level = slot === TREASURE ? item.jewIntens : slot === FAIRY && showMark ? item.param1 : 0;
  return level ? `+${level}` : '';
}

/** The flag of the camp that gear is marked for. */
export function markOf(item: GridItem): string {
  const { equipInfo, mark = -1 } = item;
  return equipInfo && equipInfo.index <= FAIRY && mark >= 0 ? CardCamp.getGridFlagRes(mark) : '';
}

export function runeStarOf({ dwBaseId, tpl }: GridItem): number {
  if (tpl) return tpl.star ?? 0;
  const row = TplTable.getTbl('mydb_fuwenshuxing_tbl')?.getTplInfo(dwBaseId) as { readonly star?: number } | null;
  return row?.star ?? 0;
}

/** The gem in a piece of gear. */
export function inlaidGemOf(item: GridItem): GemAttrTpl | null {
  if (!ItemType.isEquip(item) || item.gemgrid) return null;
  return item.gemTpl ?? (item.gemstoneID ? GemAttrTpl.queryByID(item.gemstoneID) : null);
}

export function gemLevelOf({ baseInfo, data, tpl }: GridItem): number {
  const row = GemAttrTpl.queryByID(baseInfo?.gemID ?? data?.baseInfo?.gemID ?? 0);
  return tpl?.lev ?? data?.tpl?.lev ?? row?.lev ?? 1;
}
