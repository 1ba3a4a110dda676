import type { Card } from '#game';
import { CardTool, StrTools, SysRef } from '#game';
import { CardShangZhenType } from './CardShangZhenType';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandTools } from './HomeLandTools';
import type { PetView } from './neighbours';

const OPENS_AT = 2314; // &0&级开放
const BY_PRIVILEGE = 2316; // 特权开放
const MORE_PLACES = 27;

/** A place in a building. */
export interface Slot {
  /** For heroes, else for pets. */
  readonly isCard: boolean;
  readonly info: Card | PetView | null;
  /** True when it can be used. */
  readonly lock: boolean;
  /** What opens it. */
  readonly desc: string;
  /** The level that does; none if only the privilege does. */
  readonly opener: HomeLandBuildTpl | null;
  /** It is free, and so is somebody for it. */
  readonly red: boolean;
  readonly index: number;
  readonly tpl: HomeLandBuildTpl;
  readonly fun: (index: number) => void;
}

/** The places of a building, those of the privilege last; none if nobody works there. */
export function slotsOf(type: number, fun: Slot['fun']): Slot[] {
  const tpl = HomeLandBuildTpl.queryBy(type, HomeLandTools.getBuildingInfoByType(type)?.level ?? 0);
  const top = HomeLandBuildTpl.lastOf(type);
  if (!tpl || !top?.appear) return [];
  const isCard = top.appear === CardShangZhenType.HERO;
  const extra = SysRef.spMallManager.getConfigValueByType(MORE_PLACES);
  const more = HomeLandTools.isBuyPrivilege ? extra : 0;
  const isWanted = isCard ? HomeLandTools.getCardCanAppear(type) : HomeLandTools.getPitCanAppear(type);
  return Array.from({ length: top.appearNum + extra }, (_, index) => {
    const { itemid = 0 } = HomeLandTools.getBuildIngByPos(type, index, top.appear) ?? {};
    const info = isCard ? CardTool.getCard(itemid) : HomeLandTools.getPitByPitSign(itemid);
    const lock = index < tpl.appearNum + more;
    const opener = lock ? null : HomeLandBuildTpl.firstWith(type, index + 1 - more);
    const desc = opener ? StrTools.getLocalText(OPENS_AT, [opener.level]) : StrTools.getLocalText(BY_PRIVILEGE);
    return { isCard, info, lock, desc, opener, red: lock && !info && isWanted, index, tpl, fun };
  });
}
