/*
 * Keeps the yard in step with what the server says of the buildings. Each sync is stored in
 * HomeLandTools first, because the cells, the red dots and the check of costs all read the
 * buildings from there. It is then compared with the sync before, and with the levels the player
 * has looked at, to tell which buildings have risen. Changes to the bag, the cards or the
 * privileges run only the checks they affect. Red dots are kept up even while the yard is closed;
 * cells are touched only once the view is there.
 */
import { localStore, Point, timer } from '#engine';
import type { OperResult } from '#game';
import {
  CoinType,
  eTeQuanType,
  IconApe,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  SysRef,
  UITools,
  UIUtils,
} from '#game';
import type { pbBuildingInfo, pbBuildingSync } from '#netData';
import { PfApi } from '#src/pf/PfApi';
import { jiayuanUI } from '#views';
import { CardShangZhenType } from './CardShangZhenType';
import { HomeFunction } from './HomeFunction';
import { HomeLandBuildType } from './HomeLandBuildType';
import type { HomeLandCell } from './HomeLandCell';
import { HomeLandCmd } from './HomeLandCmd';
import { HomeLandTools } from './HomeLandTools';
import { HomePet } from './HomePet';
import { TYPES } from './HomeState';
import { buildTipOf, CITY_DOT, HOME_DOT } from './homeDots';
import { Operate } from './homeRules';
import { ALTAR } from './neighbours';
import { SeenLevels } from './SeenLevels';

/**
 * Adds the two local notices to the game's own table of them, so that sending and following them
 * is checked by type.
 */
declare module '#game' {
  interface LocalNotices {
    /** A building has risen. */
    homeLand_uplv_success: Pick<pbBuildingInfo, 'buildid' | 'level'>;
    /** Somebody has begun or ended to work in a building. */
    honeLand_updata: null;
  }
}

/** Pictures that fly to the bar when something is collected. */
const COINS = 6;
/** Their scale. */
const SMALL = 0.45;
/** How far apart they start. */
const SPREAD = 22;

/** The yard with all buildings, where the server tells how they stand. */
export class HomeLandManager extends ManagerBase<jiayuanUI> {
  static override readonly FUN_ID = HomeFunction.HOMELAND;
  /** Some building could rise at once. */
  isCanUpGrade = false;
  /**
   * The index is the building's type: 2 has the eggs, 5 the tower and 6 is the altar. A new type
   * needs its entry at the right place.
   */
  readonly funIds: readonly number[] = [
    HomeFunction.HOMELAND,
    HomeFunction.HOMELAND,
    HomeFunction.EGGS,
    HomeFunction.HOMELAND,
    HomeFunction.HOMELAND,
    HomeFunction.TOWER,
    HomeFunction.HOMELAND,
  ];
  /**
   * The key holds the role's id, so roles on one device keep separate records. It is given as a
   * function, and so is not worked out here.
   */
  private readonly _seen = new SeenLevels(localStore, () => `homeLandBuilding${MyLogicData.roleOnlyId}`);
  /**
   * The buildings of the last sync, or null before the first one.
   */
  private _buildInfos: readonly pbBuildingInfo[] | null = null;
  private _pet: HomePet | null = null;

  constructor() {
    super(jiayuanUI);
  }

  protected override initManager(): void {
    // The bag can change several times in a row, so the costs are looked at later and not inside
    // each notice.
    const markLater = (): void => timer.callLater(this, this.addUpLvCostHandle);
    this.follow({
      '2.207': this._sync,
      '2.6': this._answered,
      updateBagWealth: markLater,
      itemCmdUpdateBagItem: markLater,
      privilegeBuyOk: this._refresh,
      '13.66': () => timer.callLater(this, this.checkTips),
      // `_sync` sends this notice itself, so a sync also leads back here.
      updateCardState: () => timer.callLater(this, this.checkTips),
    });
    RDBinder.leadTo(HOME_DOT, CITY_DOT);
    // Each building has two dots, one for free places and one for having risen; both light the
    // homeland's dot, and that one the city's.
    for (const type of TYPES)
      for (const dot of [HomeLandBuildType.getRedType(type), buildTipOf(type)]) RDBinder.leadTo(dot, HOME_DOT);
  }

  // --- What heroes ask
  getallBuildingInfoByOnlyId(onlyId: number): { readonly buildid: number; readonly pos: number } | null {
    const building = HomeLandTools.getallBuildingInfoByOnlyId(onlyId);
    return building && { buildid: building.buildid, pos: HomeLandTools.getCardPosByOnlyId(onlyId) };
  }
  queryLastBuildTplByType(type: number): { readonly name: string } | null {
    return HomeLandTools.queryLastBuildTplByType(type);
  }

  sendGet(buildid: number): void {
    this.sendRpcNotice('2.206', { building: buildid, operate: Operate.COLLECT });
  }

  /** The player has looked at it: answers whether its red dot went out. */
  setUpLvTipOver(type: number): boolean {
    // With level 3 seen and level 4 reached, the first call records 4 and answers true; a second
    // one finds nothing new and answers false.
    const building = this._buildInfos?.find(({ buildid }) => buildid === type);
    if (!building || building.level <= this._seen.of(type)) return false;
    this._seen.see(building);
    this._tellRisen(type, false);
    return true;
  }

  /** Free places for those who work nowhere. */
  checkTips(): void {
    for (const { buildid, heroid, level, petid } of HomeLandTools.buildings) {
      const row = HomeLandTools.queryBuildTplByTypeAndLevel(buildid, level);
      if (!row || buildid === ALTAR) continue;
      const isForHeroes = row.appear === CardShangZhenType.HERO;
      // A building without places of its own gets none from the privilege either. Otherwise 2
      // places and 1 from the privilege make 3, so two workers leave one free.
      const places = row.appearNum
        ? row.appearNum + HomeLandTools.getAddCountByPrivilege(eTeQuanType.JIAYUAN_ZHUSHOU)
        : 0;
      const isFree = (isForHeroes ? heroid : petid).length < places && !HomeLandTools.isGray(row);
      // A free place is not enough: somebody must also be able to take it, and that is only looked
      // up when a place is free.
      const canFill =
        isFree && (isForHeroes ? HomeLandTools.getCardCanAppear(buildid) : HomeLandTools.getPitCanAppear(buildid));
      RDBinder.invite(this, HomeLandBuildType.getRedType(buildid), canFill && this._isUnlocked);
    }
  }

  /** Stores that hold no more. It looks again when the next one is full. */
  noUICheckTip(): void {
    const now = MyLogicData.data.srvSysSec;
    const rests = HomeLandTools.buildings.flatMap(({ buildid, level, start }) => {
      const row = HomeLandTools.queryBuildTplByTypeAndLevel(buildid, level);
      if (!row?.output.length || HomeLandTools.isGray(row)) return [];
      // Seconds until the store is full, 0 or less once it is: a start at 1000, a limit of 3600
      // and a clock at 4000 leave 600.
      return [start + row.maxTime + HomeLandTools.getAddCountByPrivilege(eTeQuanType.JIAYUAN_TIME_AWARD) - now];
    });
    RDBinder.sendTip(this, HOME_DOT, this._isUnlocked && rests.some((rest) => rest <= 0));
    const next = Math.min(...rests.filter((rest) => rest > 0));
    // With no store still filling, `Math.min` of nothing is Infinity and no timer is set. With 600
    // seconds left, it looks again after 601.
    if (Number.isFinite(next)) timer.once((next + 1) * 1000, this, this.noUICheckTip);
  }

  renderItems(): void {
    // May be called by a sync before the yard was ever opened, when there are no cells to fill.
    if (!this.uiLoader?.view) return;
    for (const buildInfo of HomeLandTools.buildings) {
      const tpl = HomeLandTools.queryBuildTplByTypeAndLevel(buildInfo.buildid, buildInfo.level);
      if (tpl) this._cell(tpl.type).dataSource = { tpl, buildInfo, funId: this.funIds[tpl.type] };
    }
  }

  /** Which buildings the player could raise. */
  addUpLvCostHandle(): void {
    if (!this.isOpen) return;
    HomeLandTools.initTianLan(this._ui.boxResView);
    this.isCanUpGrade = false;
    const now = MyLogicData.data.srvSysSec;
    for (const { buildid, level, time } of HomeLandTools.buildings) {
      const row = HomeLandTools.queryBuildTplByTypeAndLevel(buildid, level);
      // A row's cost is that of reaching its level, so the price comes from the next row. At the
      // highest level there is none, `item` stays undefined and the building cannot rise.
      const [item, count] = HomeLandTools.queryBuildTplByTypeAndLevel(buildid, level + 1)?.cost ?? [];
      const canRise =
        time <= now &&
        !!row &&
        !!item &&
        HomeLandTools.isOverLimited(row) &&
        QueryTools.getQuantityOfItems(item).have >= count;
      this.isCanUpGrade ||= canRise;
      this._cell(buildid).upDateEffVis(canRise);
    }
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const ways = UITools.getChildPrefixName(_ui.luXianBox, 'boxPath');
    this._pet = new HomePet(_ui.self, _ui.selfPet, ways);
    RDBinder.bindRD(_ui.imgFriendTip, RDType.HOMELAND_FRIENDTIP);
    _ui.btnTequan.on('click', this, () => SysRef.homeLandPrivilege.open(null));
    _ui.friend.on('click', this, () => SysRef.homeLandHelp.openMe());
  }

  protected override afterOpen(): void {
    this._ui.btnTequan.visible = PfApi.getMe().canPay();
    // Comes before the costs, because filling a cell binds the dot that `upDateEffVis` looks at.
    this.renderItems();
    this.addUpLvCostHandle();
    this._pet?.walk();
  }

  protected override afterClose(): void {
    this._pet?.rest();
  }

  private get _isUnlocked(): boolean {
    return SysRef.funcopenManager.sysAvailable(this.FUN_ID);
  }

  private _cell(type: number): HomeLandCell {
    // The view spells its nodes `itme0`, `itme1` and so on. The cast only satisfies the type; the
    // name is built from the real number.
    return this._ui[`itme${type}` as 'itme0'];
  }

  /**
   * A privilege can lengthen the storing time and add places, so cells and both kinds of dots are
   * worked out again.
   */
  private _refresh(): void {
    if (this.isOpen) this.renderItems();
    this.checkTips();
    this.noUICheckTip();
  }

  private _sync(body: pbBuildingSync): void {
    // Must be compared before `backInfo` is replaced, since `buildings` follows it. The pet then
    // sets out anew only if other pets work now, not at each sync.
    const others = petsIn(HomeLandTools.buildings) !== petsIn(body.buildings);
    HomeLandTools.backInfo = body;
    if (others && this.isOpen) this._pet?.walk();
    this.renderItems();
    this._compare(HomeLandTools.buildings);
    this.addUpLvCostHandle();
    this.sendNotice('updateCardState', null);
    this.checkTips();
    this.noUICheckTip();
  }

  /** Tells of buildings that are higher than before, and than when the player last looked. */
  private _compare(buildings: readonly pbBuildingInfo[]): void {
    const before = this._buildInfos;
    this._buildInfos = buildings;
    for (const building of buildings) {
      const { buildid, level } = building;
      // In the first sync there is nothing to compare with, so no building counts as risen just
      // because the player has logged in.
      const old = before?.find((each) => each.buildid === buildid);
      const hasRisen = !!old && level > old.level;
      const isWatched = SysRef.homelandUpgrade.isOpen && SysRef.homelandUpgrade.openType === buildid;
      // A building without a record counts as seen at its present level, or all would light up on
      // a new device. One that rises while its own panel is open is seen at once.
      if (!this._seen.knows(buildid) || (hasRisen && isWatched)) this._seen.see(building);
      // From level 3 to 4 with the panel closed, 3 stays the seen level and the dot lights. With
      // the panel open, 4 has just been recorded and it stays dark; the notice below goes out
      // either way.
      this._tellRisen(buildid, level > this._seen.of(buildid));
      if (hasRisen) this.sendNotice('homeLand_uplv_success', { buildid, level });
    }
  }

  private _tellRisen(type: number, on: boolean): void {
    RDBinder.sendTip(this, buildTipOf(type), on);
    // The cell's effect is hidden while this dot shows, so it has to look again after each change.
    if (this.uiLoader?.view) this._cell(type).upDateEffVis();
  }

  private _answered({ dwRet, items, nParam1, nParam2, szCmdID }: OperResult): void {
    if (szCmdID !== HomeLandCmd.UPGRADE_BUILD || dwRet || nParam1 !== Operate.COLLECT) return;
    for (const { itemcount, itemid } of items) {
      SendMsgTools.message(`${ItemTpl.queryByID(itemid)?.name ?? ''} +${itemcount}`);
      // The messages appear wherever the player is, but pictures fly only in the open yard.
      // `nParam2` names the building they start from.
      if (this.isOpen) this._fly(CoinType.getItemIcon(itemid), this._cell(Number(nParam2)), itemid);
    }
  }

  /** What was collected goes where the player sees it counted. */
  private _fly(file: string, from: HomeLandCell, item: number): void {
    // An item without a place of its own in the bar flies to the bar as a whole.
    const target = HomeLandTools.initTianLan(this._ui.boxResView).get(item) ?? this._ui.boxResView;
    const { x, y } = from.localToGlobal(from.width / 2, from.height / 4);
    for (let i = 0; i < COINS; i++) {
      const icon = new IconApe(file);
      Object.assign(icon, { anchorX: 0.5, anchorY: 0.5, scaleX: SMALL, scaleY: SMALL });
      // The six start from 66 left to 44 right of the point, every second one 22 lower, and leave
      // 60 ms apart.
      const start = new Point(x + (i - COINS / 2) * SPREAD, y + (i % 2) * SPREAD);
      UIUtils.fly2(icon, target, this._ui, { delay: i * 60 }, start);
    }
  }
}

/** Who of the pets works, as one text. */
const petsIn = (buildings: readonly pbBuildingInfo[]): string =>
  buildings.flatMap(({ petid }) => petid.map(({ itemid }) => itemid)).join();
