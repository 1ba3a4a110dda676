/*
 * Flattens the server's description of the player's role: resources that come as a list of kinds
 * and values become named fields, and some other fields get a second name. On the way it also
 * writes the level and the server's clock into the shared logic data.
 */
import type { Int64, stCretCharBase } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { WealthType } from '../types/WealthType';

/** Resources that have a field of their own. */
export const resourceFields = {
  [WealthType.GOLD]: 'dwGold',
  [WealthType.YB]: 'dwYB',
  [WealthType.CUR_EXP]: 'i64CurExp',
  [WealthType.FRIEND_POINT]: 'dwFriendPoint',
  [WealthType.CONTRIBUTE]: 'contri',
  [WealthType.JJ_POINTS]: 'jjPt',
  [WealthType.FELLOW_SPIRIT]: 'fSpirit',
  [WealthType.EXPERIENCE]: 'experience',
  [WealthType.CARD_SOUL]: 'cardSoul',
  [WealthType.ORDER_ENERGY]: 'dwEnergy',
  [WealthType.WISH_POINT]: 'wishPoint',
  [WealthType.KR_RANK]: 'krRank',
  [WealthType.TURNTABLE]: 'zpPoint',
} as const;

/**
 * All optional, because a field exists only if the server listed its resource.
 */
type Resources = { readonly [K in (typeof resourceFields)[keyof typeof resourceFields]]?: Int64 };

/** The player's role. */
export type CretAttr = stCretCharBase &
  Resources & {
    readonly nCurHP: Int64;
    readonly nCurMP: Int64;
    readonly i64SvrRunT: Int64;
    /** Whole days since the role was made. */
    readonly nRoleCreateT: number;
    readonly renameTime: number;
    readonly cardBagSize: number;
    readonly worldLev: number;
  };

export class CretAttrCus implements ICmdCustomizer {
  /** Level and clock are taken at once, also while a login holds all notices back. */
  customizeBody(old: stCretCharBase): CretAttr {
    const data = OrvRender.logicData;
    // Without logic data the body is still converted, but level and clock are not stored.
    if (data) {
      data.wealth.sv(WealthType.LEVEL, old.dwLevel);
      data.srvSysSec = old.dwSvrTime;
    }
    // A kind without a field is dropped by the empty array. The pair is wrapped twice because
    // flatMap removes one layer: gold of 50 stays ['dwGold', 50]. If a kind is listed twice, the
    // last value wins.
    const named = old.resinfos.flatMap(({ restype, resvalue }) => {
      const field = resourceFields[restype as keyof typeof resourceFields];
      return field ? [[field, resvalue]] : [];
    });
    // Later entries win: resources replace fields of the same name in `old`, which otherwise keeps
    // all its own names.
    return {
      ...old,
      ...(Object.fromEntries(named) as Resources),
      nCurHP: old.nNowHp,
      nCurMP: old.nNowMp,
      i64SvrRunT: old.i64SysTick,
      nRoleCreateT: old.rolecreatetime,
      renameTime: old.changenametime,
      cardBagSize: old.finalherobagsize,
      worldLev: old.worldlev,
    };
  }
}
