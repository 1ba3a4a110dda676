/*
 * Translates the server's description of a creature into the names used by the game logic. Values
 * are passed on as they are, without checks or defaults; only sex, job and models are gathered in
 * a nested object.
 */
import type { Int64, stCretFeature } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';

/** Who a creature is, and how it looks. */
export interface Feature {
  readonly btCretType: number;
  readonly i64OnlyId: Int64;
  readonly szGuildName: string;
  readonly dwGuildId: Int64;
  readonly btVipLev: number;
  readonly dwCurHP: Int64;
  readonly dwMaxHP: Int64;
  readonly dwLevel: number;
  readonly nTitleID: number;
  readonly dwMasterTmpID: number;
  readonly nCardLev: number;
  /** The player's own. */
  readonly bMainRole: boolean;
  readonly dwCurMP: Int64;
  readonly dwMaxMP: Int64;
  readonly head: number;
  readonly model: number;
  /** The first model is the body. */
  readonly Feature: { readonly sex: number; readonly job: number; readonly arModels: readonly number[] };
}

export class FeatureCus implements ICmdCustomizer {
  /**
   * Nothing is spread from `old`, so a field that isn't listed here is lost: a new one must be
   * added both to the interface and to this object. `arModels` is the very array of the notice,
   * not a copy, so changing one changes both.
   */
  customizeBody(old: stCretFeature): Feature {
    const { btCretType, sex, job } = old;
    return {
      btCretType,
      i64OnlyId: old.dwOnlyID,
      szGuildName: old.szClanName,
      dwGuildId: old.ClanID,
      btVipLev: old.VIPLevel,
      dwCurHP: old.nowhp,
      dwMaxHP: old.maxhp,
      dwLevel: old.level,
      nTitleID: old.TitleID,
      dwMasterTmpID: old.mastertempid,
      nCardLev: old.cardLev,
      bMainRole: old.isPlayer,
      dwCurMP: old.nowMP,
      dwMaxMP: old.maxMP,
      head: old.HeadId,
      model: old.BodyId,
      Feature: { sex, job, arModels: old.resfeature },
    };
  }
}
