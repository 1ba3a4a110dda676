/*
 * Answers what the homeland's screens ask about buildings, workers, bonuses, conditions and eggs.
 * The server's last sync lives in the single HomeState, and the static methods read it afresh at
 * each call, so a new `backInfo` takes effect at once. Output is built from a level's row, the
 * privilege and the workers, whose stars lead to their own rows. Conditions run through firstLack,
 * whose text serves both as the answer and as the message to the player.
 */
import type { Card } from '#game';
import {
  CardTool,
  CostMessageBox,
  eTeQuanType,
  FuncOpenTpl,
  GamePlayTpl,
  ItemTpl,
  MyLogicData,
  oneOf,
  QueryTools,
  SendMsgTools,
  StrTools,
  SysRef,
  TplTable,
} from '#game';
import type { pbBuildingInfo, pbBuildingSync, stBaseItemInfo } from '#netData';
import { single } from '#src/kelto/framework/single';
import { CardShangZhenType } from './CardShangZhenType';
import { HomeFunction } from './HomeFunction';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandBuildType } from './HomeLandBuildType';
import { HomeLandCardTpl } from './HomeLandCardTpl';
import { HomeLandPetEggTpl } from './HomeLandPetEggTpl';
import { HomeState } from './HomeState';
import type { Standing } from './homeRules';
import { isUnmet, Lock, outputPrivilege, shortened, withRates } from './homeRules';
import { formatByDate, switchChineseTime } from './homeTimes';
import { initTianLan } from './initTianLan';
import { LockLevelType } from './LockLevelType';
import type { PetView } from './neighbours';
import { ALTAR, neighbours } from './neighbours';

const { HERO, PET } = CardShangZhenType;
const EGG_LIMIT = 1358; // 红色兽蛋的存放上限
const LEVEL = 2082; // 达到&0&级后开放
const MAIN_LEVEL = 2321; // &0&达到&1&级后开放
const MAIN_NOW = 2326; // 主殿等级：&0&/&1&
const DAY = 2078; // 开服第&1&天开放（今天是第&0&天）
const EGGS_FULL = 2328; // &0&快放不下了，请先孵化一些。是否继续？
const EGG_QUESTION = 'petEggTip';

/**
 * In these entries `itemid` is the worker and `itemcount` the place, not an amount. Kinds other
 * than HERO read the pets, and a missing building gives an empty list.
 */
const entriesOf = (building: pbBuildingInfo | null, kind: number): readonly stBaseItemInfo[] =>
  (kind === HERO ? building?.heroid : building?.petid) ?? [];
const holds = (building: pbBuildingInfo | null, id: number, kind: number): boolean =>
  id > 0 && entriesOf(building, kind).some(({ itemid }) => itemid === id);

/** What all screens of the homeland ask. */
export class HomeLandTools {
  static readonly formatByDate = formatByDate;
  static readonly switchChineseTime = switchChineseTime;
  static readonly initTianLan = initTianLan;

  // --- What the server last said
  static get backInfo(): pbBuildingSync | null {
    return single(HomeState).info;
  }
  static set backInfo(info: pbBuildingSync | null) {
    single(HomeState).info = info;
  }
  static get buildings(): readonly pbBuildingInfo[] {
    return single(HomeState).buildings;
  }
  /** How often the guild was asked for help today. */
  static get applyTimes(): number {
    return HomeLandTools.backInfo?.applytimes ?? 0;
  }
  static getBuildingInfoByType(type: number): pbBuildingInfo | null {
    return single(HomeState).of(type);
  }

  // --- Who works where
  static getBuildIngByPos(type: number, pos: number, kind = HERO): stBaseItemInfo | null {
    // Places are compared strictly, with no conversion of `itemcount`.
    const found = entriesOf(HomeLandTools.getBuildingInfoByType(type), kind).find(({ itemcount }) => itemcount === pos);
    return found ?? null;
  }
  static getInBuildCardByOnlyId(type: number, id: number, kind = HERO): boolean {
    return holds(HomeLandTools.getBuildingInfoByType(type), id, kind);
  }
  /** The building in which a hero or pet works, -1 for none. */
  static getallBuildingInfoByType(id: number, kind = HERO): number {
    // Buildings are searched first; the altar is asked for heroes only when none of them holds the
    // hero.
    const found = HomeLandTools.buildings.find((building) => holds(building, id, kind));
    if (found) return found.buildid;
    const card = kind === HERO ? CardTool.getCard(id) : null;
    // Compared with false itself, because a missing manager gives undefined and must not count as
    // being at the altar.
    return card && neighbours.conferGodManager?.isUnSet(card) === false ? ALTAR : -1;
  }
  static getallBuildingInfoByOnlyId(onlyId: number): pbBuildingInfo | null {
    return HomeLandTools.buildings.find((building) => holds(building, onlyId, HERO)) ?? null;
  }
  static getCardPosByOnlyId(onlyId: number): number {
    const building = HomeLandTools.getallBuildingInfoByOnlyId(onlyId);
    // -1 stands for a hero who works in none of the buildings.
    return Number(entriesOf(building, HERO).find(({ itemid }) => itemid === onlyId)?.itemcount ?? -1);
  }

  // --- Rows
  static queryBuildTplByTypeAndLevel(type: number, level: number): HomeLandBuildTpl | null {
    return HomeLandBuildTpl.queryBy(type, level);
  }
  static queryLastBuildTplByType(type: number): HomeLandBuildTpl | null {
    return HomeLandBuildTpl.lastOf(type);
  }
  static queryFirstBuildTplByTypeAndAppear(type: number, num: number): HomeLandBuildTpl | null {
    return HomeLandBuildTpl.firstWith(type, num);
  }
  static queryCardTplsByAppearAndLevel(kind: number, star: number): HomeLandCardTpl | null {
    return HomeLandCardTpl.queryBy(kind, star);
  }
  static isAppearAndLevel(kind: number, star: number): boolean {
    return !!HomeLandCardTpl.queryBy(kind, star)?.isAppear;
  }

  // --- Privileges
  static get isBuyPrivilege(): boolean {
    return SysRef.homeLandPrivilege.isBuy();
  }
  /** What the player's privilege adds; 0 without it. */
  static getAddCountByPrivilege(effect: number): number {
    return HomeLandTools.isBuyPrivilege ? SysRef.spMallManager.getConfigValueByType(effect) : 0;
  }
  static getOutPrivilegeByType(type: number, special = false): number {
    return outputPrivilege(type, special);
  }

  // --- Output
  /** In seconds. */
  static getNextLevelRealTime(next: HomeLandBuildTpl): number {
    return shortened(next.time, HomeLandTools.getAddCountByPrivilege(eTeQuanType.JIAYUAN_BUILDING_TIME));
  }
  /** What those who work there add, in ten-thousandths. */
  static getAddNumFromPetsAndHeros({ type }: HomeLandBuildTpl): { outPutNum: number; specialOutPutNum: number } {
    // Two workers with 500 and 250 give 750, which is 7.5%. They count for the ordinary output
    // alone; the special part is 0.
    const rates = workersOf(type).map((row) => row?.efficiency ?? 0);
    return { outPutNum: rates.reduce((sum, rate) => sum + rate, 0), specialOutPutNum: 0 };
  }
  /** How much likelier its finds are by those who work there and the privilege, in ten-thousandths. */
  static getFindRate(type: number): number {
    // A worker's special efficiency is a list of pairs of building and rate; only the pair for
    // this building counts, and a worker without one adds 0.
    const rates = workersOf(type).map(
      (row) => row?.specialEfficiency.find(([building]) => building === type)?.[1] ?? 0,
    );
    // The privilege is the starting value of the sum: 500 from it and 300 from one worker make
    // 800.
    return rates.reduce((sum, rate) => sum + rate, HomeLandTools.getAddCountByPrivilege(outputPrivilege(type, true)));
  }
  /** In a minute. */
  static getOutPutNum(row: HomeLandBuildTpl | null): number {
    return row ? outputOf(row, false, HomeLandTools.getAddNumFromPetsAndHeros(row).outPutNum) : 0;
  }
  static getSpecialOutPutNum(row: HomeLandBuildTpl | null): number {
    return row ? outputOf(row, true, HomeLandTools.getAddNumFromPetsAndHeros(row).specialOutPutNum) : 0;
  }

  // --- What holds a building back
  /** Whether it may rise from this level; `tip` tells the player why not. */
  static isOverLimited(row: HomeLandBuildTpl, tip = false): boolean {
    // True means that nothing is lacking, so the building may rise. isGray below answers the other
    // way round: there true means that something is lacking.
    return !tell(HomeLandTools.lackOf(row), tip);
  }
  /** Why it may not, in words. */
  static lackOf(row: HomeLandBuildTpl): string {
    return firstLack(row, () => true);
  }
  /** Whether it stands idle. The main building never keeps it so. */
  static isGray(row: HomeLandBuildTpl, tip = false): boolean {
    return tell(
      firstLack(row, (kind) => kind !== Lock.MAIN_BUILDING_LEVEL),
      tip,
    );
  }
  /** All that it lacks, as one text. */
  static getTipOverLimited(row: HomeLandBuildTpl): string {
    const { day, level, main } = standing();
    let texts = '';
    // Texts are joined in the order of the conditions, with nothing between them. A day not yet
    // reached ends the list, so conditions after it are not told.
    for (const [kind, value] of row.lockLevel) {
      if (kind === Lock.PLAYER_LEVEL && level < value) texts += StrTools.getLocalText(LEVEL, [value, row.name]);
      if (kind === Lock.MAIN_BUILDING_LEVEL && (main ?? -1) < value)
        texts += StrTools.getLocalText(MAIN_NOW, [main ?? 0, value, row.name]);
      // The value is the last day on which it is still closed: with 6 it opens on day 7, and 7 is
      // what the text shows.
      if (kind === Lock.OPEN_DAY && day <= value) return texts + StrTools.getLocalText(DAY, [day, value + 1, row.name]);
    }
    return texts;
  }

  // --- Who could work there
  /** Whether some hero or pet could, and works nowhere. */
  static getCardCanAppear(type: number): boolean {
    return isWanted(
      type,
      HERO,
      CardTool.getCards().map(({ OnlyID, Star }) => [OnlyID, Star] as const),
    );
  }
  static getPitCanAppear(type: number): boolean {
    return isWanted(
      type,
      PET,
      (neighbours.pet?.pets ?? []).map(({ sign, star }) => [sign, star] as const),
    );
  }
  static getPitByPitSign(sign: number): PetView | null {
    // A sign of 0 and one that belongs to no pet both end as null.
    return (sign && neighbours.pet?.pets.find((pet) => pet.sign === sign)) || null;
  }
  /** One of those that work somewhere. */
  static randomShowPet(): PetView | null {
    // The set drops repeated signs, so each working pet is equally present in the choice; with
    // nobody at work the sign 0 finds no pet.
    const signs = [...new Set(HomeLandTools.buildings.flatMap(({ petid }) => petid.map(({ itemid }) => itemid)))];
    return HomeLandTools.getPitByPitSign(oneOf(signs) ?? 0);
  }

  // --- Eggs
  /** The rarest. */
  static get redPetEggId(): number {
    // Relies on the rarest egg being the last row; an empty table gives 0.
    return TplTable.getTbl(HomeLandPetEggTpl).getAll().at(-1)?.id ?? 0;
  }
  static petEggIsOverLimited(item: number, limit: number): boolean {
    // Holding exactly the limit is not over it: with a limit of 100, the 101st egg is the first to
    // count.
    return QueryTools.getQuantityOfItems(item).have > limit;
  }
  /** Asks first when there is hardly room for more of the rarest. */
  static showPetEggTips(callback: () => void, caller: object | null = null): void {
    const { redPetEggId } = HomeLandTools;
    const fun = (): void => callback.call(caller);
    const isFull = HomeLandTools.petEggIsOverLimited(redPetEggId, GamePlayTpl.queryValueByID(EGG_LIMIT));
    // With room left, or with the question's selection set, the callback runs at once; otherwise
    // it is handed to the message box and may never run if the player declines.
    if (!isFull || CostMessageBox.getMe().getSelect(EGG_QUESTION)) fun();
    else {
      const desc = StrTools.getLocalText(EGGS_FULL, [ItemTpl.queryByID(redPetEggId)?.name ?? '']);
      CostMessageBox.getMe().open({ type: EGG_QUESTION, desc, isTips: true, isCost: false, fun });
    }
  }

  // --- The window
  /** One page is enough. */
  static mhzdIsCanOpen(): boolean {
    return [HomeFunction.HOMELAND, HomeFunction.PETS, HomeFunction.TOWER].some((id) =>
      SysRef.funcopenManager.sysAvailable(id),
    );
  }
  /** It never comes here. */
  static isShield(row: FuncOpenTpl | null): boolean {
    return !!row?.openSoon;
  }
  static queryFuncOpenTpl(id: number): FuncOpenTpl | null {
    return FuncOpenTpl.queryByID(id);
  }
  static mhzdNoCanOpenTips(): void {
    if (HomeLandTools.mhzdIsCanOpen()) return;
    // Stops at the first function that can't open, after panelCanOpen was asked to tell the
    // reason, so the player isn't given several at once. Functions marked `openSoon` are skipped.
    for (const id of [HomeFunction.HOMELAND, HomeFunction.PETS, HomeFunction.CONSTELLATIONS, HomeFunction.TOWER])
      if (!HomeLandTools.isShield(FuncOpenTpl.queryByID(id)) && !SysRef.funcopenManager.panelCanOpen(id, true)) return;
  }
}

/** What each of those who work there adds, as long as its place is open. */
function workersOf(type: number): readonly (HomeLandCardTpl | null)[] {
  const building = HomeLandTools.getBuildingInfoByType(type);
  const { appearNum = 0 } = HomeLandBuildTpl.queryBy(type, building?.level ?? 0) ?? {};
  // Places count from 0: two from the level's row and one from the privilege open 0, 1 and 2, and
  // a worker at 3 adds nothing.
  const places = appearNum + HomeLandTools.getAddCountByPrivilege(eTeQuanType.JIAYUAN_ZHUSHOU);
  const working = (kind: number) => entriesOf(building, kind).filter(({ itemcount }) => Number(itemcount) < places);
  // Heroes and pets keep their stars in different stores; one not found there counts with 0 stars,
  // and the row looked up for it may be null, which callers must allow for.
  const stars = [
    ...working(HERO).map(({ itemid }) => [HERO, CardTool.getCard(itemid)?.Star ?? 0] as const),
    ...working(PET).map(({ itemid }) => [PET, neighbours.pet?.actPets[itemid]?.nstar ?? 0] as const),
  ];
  return stars.map(([kind, star]) => HomeLandCardTpl.queryBy(kind, star));
}

/**
 * Gathers what conditions are measured against, once for each check; `main` is undefined while
 * there is no main building.
 */
const standing = (): Standing => ({
  level: MyLogicData.getLevel(),
  day: MyLogicData.data.openSrvDay,
  main: HomeLandTools.getBuildingInfoByType(HomeLandBuildType.MAIN_BUILD_TYPE)?.level,
});

/** Whether there is something to tell. */
function tell(text: string, tip: boolean): boolean {
  // The message is optional, but the result depends on the text alone.
  if (tip && text) SendMsgTools.message(text);
  return text !== '';
}

/** The first condition of these kinds that isn't met, in words. */
function firstLack({ lockLevel, name }: HomeLandBuildTpl, counts: (kind: number) => boolean): string {
  const now = standing();
  // Kinds the caller leaves out are skipped before they are tested, so isGray can find a later
  // condition behind the main building's. With nothing unmet the empty pair leads to an empty
  // text.
  const [kind, value] = lockLevel.find((lock) => counts(lock[0]) && isUnmet(lock, now)) ?? [];
  if (kind === undefined || value === undefined) return '';
  if (kind === Lock.PLAYER_LEVEL) return StrTools.getLocalText(LEVEL, [value, name]);
  if (kind === Lock.OPEN_DAY) return StrTools.getLocalText(DAY, [now.day, value + 1, name]);
  return StrTools.getLocalText(MAIN_LEVEL, [LockLevelType.queryShowName(kind), value + 1, name]);
}

/**
 * The rates are added before they are applied: a privilege of 1000, a buff of 500 and workers of
 * 750 go in as 2250. A row without output counts as 0.
 */
const outputOf = ({ buff, output, type }: HomeLandBuildTpl, special: boolean, workers: number): number =>
  withRates(output[0]?.[1] ?? 0, HomeLandTools.getAddCountByPrivilege(outputPrivilege(type, special)) + buff + workers);

/**
 * For pets the first part holds their sign.
 */
type Candidate = readonly [id: Card['OnlyID'], star: number];

function isWanted(type: number, kind: number, all: readonly Candidate[]): boolean {
  const { level = 0 } = HomeLandTools.getBuildingInfoByType(type) ?? {};
  // The building's row at its present level decides which kind it takes; an unknown building is
  // looked up at level 0, and no row means nobody is wanted.
  if (HomeLandBuildTpl.queryBy(type, level)?.appear !== kind) return false;
  // One is enough: they need a row that lets their stars appear and must work nowhere, which for
  // heroes includes the altar and other duties.
  return all.some(
    ([id, star]) =>
      HomeLandTools.isAppearAndLevel(kind, star) &&
      HomeLandTools.getallBuildingInfoByType(id, kind) < 0 &&
      !(kind === HERO && CardTool.getCard(id)?.dutyFor('workAtHome')),
  );
}
