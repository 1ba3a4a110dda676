import type { Int64, stItemInfo } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import { GemAttrTpl } from '../../renderImpl/sysImple/Managers/gem/GemAttrTpl';

/** Marks are counted from here, so that 0 means an item without any. */
const NO_MARK = 100;

/** An item as the server tells it. */
export interface ItemBody {
  readonly i64Id: Int64;
  readonly i64ItemID: Int64;
  readonly dwBaseId: number;
  readonly dwBaseID: number;
  dwCount: number;
  /** Where it lies: the container, its page and the cell. */
  readonly Location: ItemPlace;
  readonly gemstoneID: number;
  /** The gem in its socket. */
  readonly gemTpl: GemAttrTpl | null;
  readonly param1: number;
  /** Server seconds; 0 is never. */
  readonly endtime: number;
  mark: number;
  readonly szSkill2: number;
  readonly swlev: number;
  readonly swhislev: number;
  /** Skill id × 100 + level; 0 is none. */
  readonly swskillinfo: number;
  /** Of a recast that waits to be kept. */
  readonly swrefinepreview: number;
  readonly param2: number;
  readonly swattrid: readonly number[];
  readonly swattridpreview: readonly number[];
}

type ItemPlace = Pick<stItemInfo, 'btLocation' | 'btTableID' | 'btIndex'>;

export class ItemCus implements ICmdCustomizer {
  customizeBody(old: stItemInfo): ItemBody {
    const { i64ItemID, dwBaseID, dwCount, gemstoneID, endtime, nparm, swlev, swhislev } = old;
    return {
      i64ItemID,
      i64Id: i64ItemID,
      dwBaseID,
      dwBaseId: dwBaseID,
      dwCount,
      Location: this.customizeLoc(old),

      gemstoneID,
      gemTpl: gemstoneID ? GemAttrTpl.queryByID(gemstoneID) : null,
      param1: gemstoneID,
      endtime,
      mark: nparm - NO_MARK,
      szSkill2: nparm,
      swlev,
      swhislev,
      swskillinfo: old.swskillinfo,
      swrefinepreview: old.swrefinepreview,
      param2: old.nGrade,
      swattrid: old.swattrid ?? [],
      swattridpreview: old.swattridpreview ?? [],
    };
  }

  customizeLoc({ btLocation, btTableID, btIndex }: ItemPlace): ItemPlace {
    return { btLocation, btTableID, btIndex };
  }
}
