/*
 * Keeps which guild holds which fort and where each guild has its home, and works out what the
 * running season changes. The state is static and shared: enter replaces it as a whole, the two
 * update methods change single entries, and the fort questions read it. Season values go through
 * affectViewBySeasonId, which hands the parameters of the current season to the functions in
 * seasonRules. The class also sends the player's choices to the server.
 */
import { onReset } from '#engine';
import type { Int64 } from '#netData';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import type { ThreeRealmsFortTpl } from '../forts/ThreeRealmsFortTpl';
import type { Entry, Stronghold, TeamFormation } from '../messages';
import { neighbours } from '../neighbours';
import type { ThreeRealmsBaseTpl } from '../races/ThreeRealmsBaseTpl';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import type { SeasonRules } from './seasonRules';
import { asksForOption, fortLifeIn, protectsIn, speedIn, staminaIn } from './seasonRules';
import { ThreeRealmsSeason } from './ThreeRealmsSeason';
import type { ParamValue } from './ThreeRealmsSeasonParms';

/**
 * The key is a guild and val the fort that is its home. lastBirthPoint is filled when the home
 * moves.
 */
interface BirthPoint {
  readonly key: Int64;
  readonly val: number;
  readonly lastBirthPoint?: number;
}

/** Who or what a season may change. */
interface Affected {
  readonly tpl?: ThreeRealmsBaseTpl | ThreeRealmsFortTpl;
  /** The option that its player chose. */
  readonly featureData?: readonly number[];
  /**
   * Finds the guild's gain in hastes; without it 0 is looked up.
   */
  readonly sectID?: Int64;
}

/**
 * Each key is a sign that can be asked for, with the type of its answer. A new key also needs its
 * function in affectViewBySeasonId, or that no longer compiles.
 */
interface Effects {
  readonly moveSpeedValue: number;
  readonly stamCostValue: number;
  readonly fortLifeValue: number;
  readonly fortProjectValue: boolean;
  readonly takeIcon: string;
  readonly takeLabel: string;
}

/** What the map war works out for all its screens. */
export class ThreeRealmsTools {
  /**
   * Updates here put a new array in place instead of changing the old one, so a list read earlier
   * stays as it was.
   */
  static saveSectBirthPoints: readonly BirthPoint[] = [];
  static saveStrongholds: readonly Stronghold[] = [];
  /** What guilds gain by marches, in ten-thousandths. */
  static readonly hastes = new Map<string, number>();
  /**
   * Not cleared by enter, so a sign stays reported when a new record arrives.
   */
  private static readonly _recordLogErrorByTpl: Record<string, boolean> = {};

  /** Everything stands as this record says. */
  static enter({ sectBirthPoints, strongholds }: Pick<Entry, 'sectBirthPoints' | 'strongholds'>): void {
    ThreeRealmsTools.saveSectBirthPoints = sectBirthPoints;
    ThreeRealmsTools.saveStrongholds = strongholds;
    // The gains belong to the former record and would otherwise still speed up marches in the new
    // one.
    ThreeRealmsTools.hastes.clear();
  }

  // --- Forts and their guilds
  static updateSaveSectBirthPoints({ sectID, strongholdID }: { sectID: Int64; strongholdID: number }): void {
    // A guild id of 0 means the player's own guild.
    const key = Number(sectID) || neighbours.myClanData.ClanId;
    // A guild that moves from fort 12 to fort 30 gets val 30 and lastBirthPoint 12. A guild that
    // isn't in the list is not added.
    ThreeRealmsTools.saveSectBirthPoints = ThreeRealmsTools.saveSectBirthPoints.map((point) =>
      Number(point.key) === Number(key) ? { ...point, lastBirthPoint: point.val, val: strongholdID } : point,
    );
  }

  static updateSaveStrongholds({ shd }: { readonly shd: Stronghold }): void {
    // The fort's old entry is taken out first, so there is one entry for each ID. A fort not seen
    // before is simply added.
    const others = ThreeRealmsTools.saveStrongholds.filter(({ ID }) => ID !== shd.ID);
    ThreeRealmsTools.saveStrongholds = [...others, shd];
  }

  static getSectBirthInfoByFortId(fortId: number): BirthPoint | null {
    // Entries with a guild or fort of 0 are passed over, so fort 0 is nobody's home.
    return ThreeRealmsTools.saveSectBirthPoints.find(({ key, val }) => Number(key) && val && val === fortId) ?? null;
  }
  static isSectBirthPoint(fortId: number): boolean {
    return ThreeRealmsTools.getSectBirthInfoByFortId(fortId) !== null;
  }

  /** The guild that holds a fort; 0 is none. */
  static strongholdSectId(fortId: number): number {
    return Number(ThreeRealmsTools.saveStrongholds.find(({ ID }) => ID === fortId)?.sectID ?? 0);
  }
  static isMineFort(fortId: number): boolean {
    const holder = ThreeRealmsTools.strongholdSectId(fortId);
    // An empty fort has holder 0. Without the first test, a clanID of 0 would make every empty
    // fort the player's own.
    return holder !== 0 && holder === ThreeRealmsInfo.clanID;
  }
  static isEnemyFort(fortId: number): boolean {
    const holder = ThreeRealmsTools.strongholdSectId(fortId);
    // An empty fort is neither the player's nor an enemy's, so this is not the opposite of
    // isMineFort.
    return holder !== 0 && holder !== ThreeRealmsInfo.clanID;
  }

  /** In the season that asks for it: a held fort, no home, without a neighbour of its guild. */
  static isAloneFort(fortId: number): boolean {
    const holder = ThreeRealmsTools.strongholdSectId(fortId);
    const row = ThreeRealmsInfo.getFortTplById(fortId);
    if (ThreeRealmsInfo.seasonFeatureID !== ThreeRealmsSeason.SEASON_4 || !holder || !row) return false;
    if (ThreeRealmsTools.isSectBirthPoint(fortId)) return false;
    // One neighbour with the same holder is enough to be not alone. A fort whose row names no
    // neighbours counts as alone.
    return !row.neighborFort.some((id) => ThreeRealmsTools.strongholdSectId(id) === holder);
  }

  // --- The season
  static getSeasonParams(id: number): ParamValue | undefined {
    const { seasonFeatureID } = ThreeRealmsInfo;
    // The rows of a season are stored under a key made of the season and the parameter's id. An
    // unknown season or id gives undefined.
    const key = SysRef.bottomViewManager.getSubKey(seasonFeatureID, `${id}`);
    return ThreeRealmsOtherData.seasonParamTpls.get(seasonFeatureID)?.get(key)?.parseValue;
  }

  private static get _rules(): SeasonRules {
    // The rules take one number, whatever the parameter's shape: [[15, 2], [3]] gives 15, and
    // null, an empty list or a missing parameter gives 0.
    const first = (value: ParamValue | undefined): number =>
      Array.isArray(value) ? first(value[0]) : Number(value ?? 0);
    return {
      feature: ThreeRealmsInfo.seasonFeatureID,
      param: (id) => first(ThreeRealmsTools.getSeasonParams(id)),
    };
  }

  /** What the running season makes of something. */
  static affectViewBySeasonId<K extends keyof Effects>(sign: K, affected: Affected): Effects[K] {
    const { featureData = [], sectID = 0, tpl } = affected;
    // Only the first entry counts as the player's option; without one it is 0.
    const [option = 0] = featureData;
    const rules = ThreeRealmsTools._rules;
    // Rows of races and of forts come through the same field and are told apart by the properties
    // they have. The flag is a text, so it is compared with '1'.
    const isHome = (): boolean => !!tpl && 'isInitFort' in tpl && tpl.isInitFort === '1';
    const race = tpl && 'speed' in tpl ? tpl : null;
    // These are functions, not values, so that only the effect asked for is worked out.
    const effects: { readonly [S in keyof Effects]: () => Effects[S] } = {
      moveSpeedValue: () => speedIn(rules, race?.speed ?? 0, option, ThreeRealmsTools.hastes.get(`${sectID}`)),
      stamCostValue: () => staminaIn(rules, race?.moveStamina ?? 0, option),
      fortLifeValue: () => fortLifeIn(rules, tpl && 'fortLife' in tpl ? tpl.fortLife : 0, isHome()),
      fortProjectValue: () => protectsIn(rules, isHome()),
      takeIcon: () => `${option}`,
      // The third field of an option is its name, the same one that seasonOptions reads. An
      // unknown season or option gives an empty text.
      takeLabel: () => ThreeRealmsOtherData.getSeasonInfoById(rules.feature)?.specialContentObj[option]?.[2] ?? '',
    };
    return effects[sign]();
  }

  /** Names have the sign of what their players chose. */
  static get isShowSeasonWithNameIcon(): boolean {
    return asksForOption(ThreeRealmsInfo.seasonFeatureID);
  }

  static isCanOpenThreeRealmsSelectPanel(formations: readonly TeamFormation[]): boolean {
    const { seasonFeatureID } = ThreeRealmsInfo;
    const isOnMap = !!neighbours.threeRealmsMap?.isOpen;
    // Orders don't concern teams and need only the open map; elsewhere there must be at least one
    // formation to send.
    return seasonFeatureID === ThreeRealmsSeason.SEASON_6
      ? isOnMap
      : asksForOption(seasonFeatureID) && !!formations.length;
  }

  // --- To the server
  static sendFormat(formations: readonly TeamFormation[], option = 0): void {
    // Option 0 is sent when the caller names none.
    SysRef.sendRpcNotice(Cmd.REQ_SET_TEAM, { formations: [...formations], option });
  }
  static sendSeasonFeature(skillID: number): void {
    SysRef.sendRpcNotice(Cmd.REQ_USED_SKILL_DATA, { skillID });
  }

  /** Once for each sign. */
  static logErrorByTpl(value: unknown, sign: string): void {
    const signs = ThreeRealmsTools._recordLogErrorByTpl;
    // Only a missing value is reported, and only the first time for its sign.
    if (value || signs[sign]) return;
    // Marked before the report is written, so the list in the report includes this sign.
    signs[sign] = true;
    const lines = ['错误日志:', '"tpl" of logErrorByTpl  -  ThreeRealmsTools', '[sign]:', sign];
    NetUtils.submitErrorInfo([...lines, '[_recordLogErrorByTpl]:', JSON.stringify(signs)].join('\n'));
  }
}

/**
 * Compared as text, so 5 and '5' are the same player.
 */
export const isOwnRole = (roleID: Int64): boolean => `${roleID}` === `${MyLogicData.roleOnlyId}`;
export const nameOfSect = (name: string, id: Int64): string => StrTools.nameWithZone(name, 0, Number(id));

// A reset goes through enter as well, which empties the gains along with both lists.
onReset(() => ThreeRealmsTools.enter({ sectBirthPoints: [], strongholds: [] }));
