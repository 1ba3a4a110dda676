import type { Int64, stCretValueChange } from '#netData';
import type { CretAttr } from './cmd/CretAttrCus';
import type { ItemUpdate } from './cmd/ItemUpdateCus';
import type { MapChange } from './cmd/MapChangeCus';
import type { ItemRecord } from './ItemRecord';
import type { Cret } from './materias/Cret';
import type { Role } from './materias/Role';

/** An item came, changed or went. Its template id is the key; -1, without an item, is all that a bag holds which was empty. */
export interface ItemChange {
  readonly type: 'itemCmdAdd' | 'itemCmdUpdate' | 'itemCmdSubDelete';
  readonly tplID: number;
  readonly opItem: ItemRecord | null;
}

/** What changed in the player's data. */
export interface PlayerNotices {
  masterBaseAttriChange: CretAttr;
  masterAbilityChange: { readonly role: Role };
  /** The currency is the key. */
  updateBagWealth: stCretValueChange;
  masterExpChange: Pick<stCretValueChange, 'type' | 'finalValue'>;
  masterLevelChange: stCretValueChange;
  /** The data still has the old level. */
  playerLevelChange: { readonly oldLv: number; readonly curLv: number };
  vipLevChange: { readonly value: number };

  /** A container has been filled anew. */
  propsInitBack: { readonly btPosition: number };
  propsAddBack: ItemUpdate & { readonly oldItem?: ItemRecord };
  propsDeleteBack: {
    readonly dwPos: number;
    readonly index: number;
    readonly i64Id: Int64;
    /** -1 unless it lay in the bag. */
    readonly dwBaseId: number;
    readonly item: ItemRecord | null;
  };
  itemCmdUpdateBagItem: ItemChange;
  bagSlotsChange: null;
  updateMark: { readonly onlyid: Int64 };

  // --- On the map
  /** The role stands elsewhere, or something else goes on. */
  uiMapChange: MapChange | null;
  /** The role that the player steers stands in another cell. */
  masterServerGridChange: null;
  mapCreateCret: { readonly dwTmpId: number };
  removeCret: { readonly dwTmpId: number };
  cretLifeStateChange: { readonly cret: Cret };
  /** One of the player's own. */
  troopsHealthChange: { readonly cret: Cret };
  /** Of the one that the player's role turns to. */
  targetInfoChange: { readonly dwLevel: number } | null;
  targetStatusChange: null;
  /** It has turned away from there. */
  hideTargetInfoPanel: null;
  /** The player's role begins or ends to hunt by itself. */
  autoHuntingChange: null;
  /** Skills of the player's role, and for how many ms they rest. */
  showCoolDown: {
    readonly arr: readonly { readonly bUsing: boolean; readonly dwBaseId: number; readonly dwCD: number }[];
    readonly type: number;
  };
  /** The player's role begins to chant, for so many ms, or ends. */
  skillChantSync: { readonly bStart: boolean; readonly nTime: number };
  masterNameChange: { readonly szShowName: string };

  // --- Single counters
  clanupdated: null;
  refreshClanTreasury: stCretValueChange;
  masterRuneChange: stCretValueChange;
  masterLadderScoreChange: stCretValueChange;
  masterDailyScoreChange: stCretValueChange;
  masterWarScoreChange: stCretValueChange;
  masterDomainChange: stCretValueChange;
  masterVideoLikeChange: stCretValueChange;
  masterTurnTableChange: stCretValueChange;
  vstreborntimes: stCretValueChange;
  vchantachawarddot: stCretValueChange;
  goldeggtimechange: stCretValueChange;
  slbosschange: stCretValueChange;
  dwrchange: stCretValueChange;
  guanjunjifenchange: stCretValueChange;
  modaochange: stCretValueChange;
}
