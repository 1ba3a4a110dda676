import type { Card, ItemRecord } from '#game';
import { GemAttrTpl, MyLogicData, QueryTools, SysRef } from '#game';
import type { GemEntry } from './GemEntry';
import { gemBag } from './GemEntry';

export const SLOTS = [0, 1, 2, 3] as const;
/** Of gear whose sockets call for gems by themselves. */
const RARE = 3;

/** A piece of gear with what sits in its socket. */
export type Socket = Pick<ItemRecord, 'equipInfo' | 'gemstoneID' | 'gemTpl'> & Partial<ItemRecord>;

export const gearIn = (card: Card, slot: number): ItemRecord | null =>
  SysRef.cardEquipManager.getEquip(card.OnlyID, slot);

export const inlaidIn = ({ gemTpl, gemstoneID = 0 }: Socket): GemAttrTpl | null =>
  gemTpl ?? (gemstoneID ? GemAttrTpl.queryByID(gemstoneID) : null);

export const gemsFor = (slot: number): GemEntry[] => gemBag().filter(({ tpl }) => tpl.pos === slot);

export const checkMaxGem = (level: number, gems: readonly GemEntry[]): boolean =>
  gems.some(({ tpl }) => tpl.lev > level);

/** What refines the gem lies in the bag. */
export function checkGemShenLian(gear: Socket): boolean {
  const gem = inlaidIn(gear);
  const [item = 0, count = 0] = gem?.refineCost ?? [];
  return !!gem?.refineId && item > 0 && MyLogicData.data.bag.getItemCountByBaseId(item) >= count;
}

/** An empty socket of rare gear, and a gem for it. */
export function canInlay(gear: Socket): boolean {
  const { equipInfo } = gear;
  const quality = (gear.baseInfo ?? QueryTools.readItemTemplate({ dwBaseId: gear.dwBaseId ?? 0, dwCount: 1 }).baseInfo)
    ?.quality;
  return !!equipInfo?.inlayGem && (quality ?? 0) >= RARE && !gear.gemstoneID && gemsFor(equipInfo.index).length > 0;
}

export const isOpen = (): boolean => SysRef.funcopenManager.sysAvailable(39);
