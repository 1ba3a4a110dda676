import type { Int64, pbAmuletInfo, stBaseItemInfo } from '#netData';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import { neighboursOf } from '#src/gamePlay/proxys/renderImpl/sysImple/neighboursOf';
import type { AnyCard, Card } from './Card';

/** A pet as its wearer sees it. Rates are in ten-thousandths. */
export interface WornPet {
  readonly sign: number;
  readonly cardOnlyid: number;
  /** What share of the hero's attributes it takes over. */
  readonly attr: readonly AttrPair[];
  readonly cp: number;
}

/** Another look of a hero. */
export interface WornSkin {
  readonly modelScene: number;
  readonly modelUI: number;
  readonly res: string;
}

/** Features that use heroes or add to them, as soon as there are such. */
interface Neighbours {
  readonly cardFormatManager?: {
    isInTeam(onlyId: number): boolean;
    getFmtsByID(onlyId: number): readonly number[];
    getCP?(type: number): number;
    checkCanFmt?(card: Card, tip: boolean, addFunc?: (card: Card) => boolean): boolean;
  };
  /** With `tip` these offer the player a way out. */
  readonly cardFukushoGrid?: {
    isSISCard(onlyId: number, tip?: boolean): boolean;
    canHasSisCard(onlyId: number, tip?: boolean): boolean;
  };
  readonly conferGodManager?: { isUnSet(card: AnyCard, tip?: boolean): boolean };
  readonly yyTransAct?: { isAdded(onlyId: number): boolean; resultOf?(onlyId: number): number };
  readonly wishExchange?: { isAdded(onlyId: number): boolean };
  /** Cells that heroes hold, and the list of these. */
  readonly domainManager?: { isFight(onlyId: number): boolean; showHeld(): void };
  /** The panel of one hero. */
  readonly cardMain?: { readonly isOpen: boolean; readonly card: Card | null };
  readonly breakCardSkill?: {
    open(info: { readonly card: AnyCard }): void;
    /** What a floor makes of a skill. */
    getTplByFloor(skillId: number, floor: number): { readonly lev: number } | null;
  };
  /** The first talent of a job. */
  readonly daoyunManager?: {
    firstOf(job: number): { readonly worn: stBaseItemInfo; readonly attrs: readonly AttrPair[] } | null;
  };
  readonly levState?: {
    checkIsState(onlyId: number): boolean;
    borrowersOf(onlyId: number): number;
    /** Takes it out of the place that lends it a level. */
    release(onlyId: number): void;
  };
  readonly homeland?: {
    getallBuildingInfoByOnlyId?(onlyId: number): { readonly buildid: number; readonly pos: number } | null;
    queryLastBuildTplByType?(buildid: number): { readonly name: string } | null;
  };
  readonly homeLandSelectCard?: {
    closeCardBuff(body: { building: number; operate: number; param1: number; param4: number }): void;
  };
  readonly pet?: {
    getPetByCard(onlyId: number): WornPet | null;
    getAttrPercent(type: number, sign: number): number;
    getOtherRateAttrByType(type: number, sign: number): number;
    getOtherAttrByType(type: number, sign: number): number;
    getAddCp(sign: number): number;
  };

  // --- What heroes wear
  readonly cardFeatureTip?: { getFashionTpl(tpl: { readonly sign?: number }): WornSkin | null };
  /** Rolls runes for heroes that are made up. */
  readonly runeManager?: { genRunes(ids: readonly number[]): pbAmuletInfo[] };
  readonly cardEquipManager?: {
    getEquip(onlyId: number, slot: number): WornThing | null;
    hasEcho?(onlyId: number): boolean;
    /** Points of its awakened gear, by resonance. */
    getAwakeEcho?(onlyId: number): readonly AttrPair[];
  };
  readonly starKingManager?: { getAttrsByID?(onlyId: number): readonly AttrPair[] };
  readonly chipManager?: { getItemByCard(onlyId: number): readonly WornThing[] };
  readonly fateManager?: { readonly openGrid: Readonly<Record<number, FateSlot>> };

  // --- Robots
  readonly overlordPagodaMan?: { getTpl(id: number): object | null };
  readonly arenaManager?: { getTpl(id: number): object | null };
  readonly trugaChapion?: { readonly isOpen: boolean };
}

interface WornThing {
  readonly dwBaseId: number;
  readonly i64Id?: Int64;
  /** The same, in records of worn gear. */
  readonly i64ItemID?: Int64;
}

interface FateSlot {
  /** What the hero and the server need for it. */
  readonly star: number;
  readonly day: number;
  readonly isFairy?: boolean;
}

export const neighbours = neighboursOf<Neighbours>();
