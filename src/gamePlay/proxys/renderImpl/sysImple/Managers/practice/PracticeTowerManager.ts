/*
 * Holds the player's state in the trial tower and ties the server's messages to the panels and the
 * red dots. New state goes through `_change`, which merges it, draws the open panel and checks the
 * dots. Challenges and sweeps go out through `reqChaOrWipe` of the challenge panel. When a try has
 * to be bought first, `flag` and `index` hold what was wanted, and `_bought` sends it after the
 * purchase.
 */
import { timer } from '#engine';
import type { Climber, LeftToday, ManagerBase, NextGoal, TowerFloor, TriesLeft } from '#game';
import {
  GamePlayTpl,
  IntroPanel,
  ItemGetPanel,
  MyLogicData,
  neighboursOf,
  OldView,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TowerScreen,
  TplTable,
  triesOf,
  UIStage,
} from '#game';
import type { pbTowerFightResult, pbTowerRecord, pbTowerUI } from '#netData';
import { PracticeTowerChaPanel } from './PracticeTowerChaPanel';
import { PracticeTowerRankPanel } from './PracticeTowerRankPanel';
import { PracticeTowerRwdPanel } from './PracticeTowerRwdPanel';
import { PracticeTowerRwdTpl } from './PracticeTowerRwdTpl';
import { PracticeTowerTimeBuyPanel } from './PracticeTowerTimeBuyPanel';
import { PracticeTowerTpl } from './PracticeTowerTpl';
import { askTower, sweepRule, TowerAsk, VIP_SWEEPS } from './TowerAsk';

const FUNCTION = 14;
const RULES = 3; // 1. 每层击败守关的敌人即可通关，首次通关有丰厚奖励。 2. 已通关的楼层可以扫…
const SKIPPED = 1470; // 已跳过战斗，直接获得奖励
/**
 * The code of a refused challenge that makes `handleChaRet` open the teams.
 */
const NO_LINE_UP = 3;

/** The player's state in the tower; counts are those of the day. */
export interface TowerState {
  /**
   * Tries used. Answers bring the new total, not a difference, so it is replaced and never added
   * to.
   */
  readonly usedtime: number;
  readonly buyedtime: number;
  readonly wipetime: number;
  /** The highest floor cleared. */
  readonly topfloor: number;
  /** The last target claimed. */
  readonly index: number;
}

/**
 * Parts of other features, any of which may be absent, so each use here has to do without them.
 */
const neighbours = neighboursOf<{
  readonly raceMainPanel?: ManagerBase & { refreshLianyuBtn(): void };
  readonly limitedShop?: {
    showPanel(funId: number): void;
    getRed(funId: number): boolean;
    isOffered(funId: number): boolean;
  };
  readonly fundManager?: { freshRed(): void };
}>();

/** The trial tower: one fixed battle a floor, and sweeps of those that are done. */
export class PracticeTowerManager extends TowerScreen {
  static override readonly FUN_ID = FUNCTION;
  override readonly look = 'pagoda';
  /**
   * `topfloor` 0 stands for no floor cleared, which also holds until the first state arrives.
   */
  myInfo: TowerState = { usedtime: 0, buyedtime: 0, wipetime: 0, topfloor: 0, index: 0 };
  TowerInfo: readonly Climber[] = [];
  /** What waits for a purchase: 0 nothing, 1 a challenge, 2 a sweep, and its floor. */
  flag = 0;
  /**
   * Not the `index` of `myInfo`, which is a target and not a floor.
   */
  index = 0;
  /**
   * By floor; a newer record replaces the one before.
   */
  private readonly _own = new Map<number, pbTowerRecord>();

  protected override initManager(): void {
    this.follow({
      '16.25': this._synced,
      '16.26': () => RDBinder.sendTip(this, RDType.PRACTICE_TOWER, true),
      '16.28': ({ infos }) => this.refreshRankInfo(infos),
      '16.30': this._fought,
      '16.31': ({ infos }) => this.updateSelfVideo(infos),
      '16.34': ({ daywipetime, prizeitems, thecode }) => {
        // The message is given for failures, too, but a code other than 0 leaves the state as it
        // was.
        SendMsgTools.msgByOper('16.34', thecode);
        if (thecode) return;
        this._change({ usedtime: daywipetime });
        ItemGetPanel.showPanel(prizeitems);
      },
      '16.35': ({ prizeitems, thecode, theindex }) => {
        SendMsgTools.msgByOper('16.35', thecode);
        if (thecode) return;
        // Changed before the panel below is refreshed, as that is given `myInfo` and must see the
        // new target.
        this._change({ index: theindex });
        ItemGetPanel.showPanel(prizeitems);
        PracticeTowerRwdPanel.getMe().refreshPanel(this.myInfo);
      },
      // The shop hears it, too, and maybe later.
      '4.55': () => timer.callLater(this, this.checkTip),
      rechargechanged: () => timer.callLater(this, this.checkTip),
      '2.47': () => SysRef.funcopenManager.sysAvailable(FUNCTION) && this.requestUIInfo(),
      '28.29': () => UIStage.getMe().closeWithFree(this),
      // The VIP level has a say in how many sweeps can be bought.
      vipLevChange: () => this.isOpen && this.renderPanel(),
    });
    // `nParam1` is the total bought today, which takes the place of `buyedtime`.
    SendMsgTools.addOperMsgHandler('16.33', (_, code, { nParam1 }) => code === 0 && this._bought(Number(nParam1)));
    SendMsgTools.addOperMsgHandler('16.27', (_, code) => this.handleChaRet(code));
    SysRef.trainingManager.registerSysMan(FUNCTION, this, RDType.RACETOWER_PRAC);
    SysRef.funcopenManager.registerFunOpenListener(FUNCTION, () => this.checkTip());
  }

  get topfloor(): number {
    return this.myInfo.topfloor;
  }
  protected override get top(): number {
    return this.topfloor;
  }
  protected override get title(): string {
    return '试炼塔';
  }
  protected override get floors(): readonly PracticeTowerTpl[] {
    return TplTable.getTbl(PracticeTowerTpl).getFlattenList();
  }

  /**
   * Worked out at each read from the day's counts, the game's values and the VIP level, so there
   * is no second copy to keep in step.
   */
  override get sweeps(): TriesLeft {
    const { buyedtime: bought, usedtime: used } = this.myInfo;
    const more = { buys: SysRef.othersManager.getVIPTimeByType(VIP_SWEEPS) };
    return triesOf(sweepRule, { bought, used }, (id) => GamePlayTpl.queryValueByID(id), more);
  }

  /** For the door of the tower. */
  get leftToday(): LeftToday {
    const { free, left } = this.sweeps;
    // Bought tries can lift `left` above `free`: with 2 free and 3 left, `all` is 3. Before the
    // first cleared floor there is nothing to sweep and the door shows no count.
    return this.topfloor ? { left, all: Math.max(free, left) } : '';
  }

  protected override get nextGoal(): NextGoal | null {
    // Takes the first target beyond the last one claimed, so the table has to be in the order of
    // `index`. When all are claimed there is no goal.
    const next = TplTable.getTbl(PracticeTowerRwdTpl)
      .getFlattenList()
      .find(({ index }) => index > this.myInfo.index);
    return next ? { floor: next.recommandFloor, canGet: next.recommandFloor <= this.topfloor } : null;
  }

  getSelfVideo(floor: number): pbTowerRecord | null {
    return this._own.get(floor) ?? null;
  }

  /** Whether the next floor may be fought for today. */
  isOpenDay(showTip = false): boolean {
    const { openDay = 0 } = PracticeTowerTpl.queryByLevel(this.topfloor + 1) ?? {};
    // `openDay` is one less than the day meant: a floor with 2 opens on day 3, which is also the
    // number in the message. A floor without a row counts as 0.
    const isOpen = MyLogicData.data.openSrvDay >= openDay + 1;
    if (!isOpen && showTip) SendMsgTools.messageLocalText(Texts.OPENS_ON_DAY, [openDay + 1]);
    return isOpen;
  }

  reqChaNextStage(): void {
    const next = this.floorAt(this.topfloor + 1);
    // Nothing is sent when there is no floor above. The floor is passed along because the
    // challenge panel may never have been opened.
    if (next) PracticeTowerChaPanel.getMe().reqChaOrWipe(0, next);
  }

  requestUIInfo(): void {
    askTower(TowerAsk.STATE);
  }

  override openFloor(floor: TowerFloor, ob = false): void {
    PracticeTowerChaPanel.getMe().showPanel(floor, ob);
  }

  override sweep(floor: TowerFloor): void {
    PracticeTowerChaPanel.getMe().reqChaOrWipe(1, floor, true);
  }

  protected override buySweep(price: number): void {
    PracticeTowerTimeBuyPanel.getMe().showPnael(price, 1);
  }

  override beforeOpen(): boolean {
    return super.beforeOpen() && !SysRef.practiceTowerField.openByCombating();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnClose, btnIntro, btnLimited, btnRank, btnRwdBox, imgTipLimited, imgTipRwd } = this._ui;
    if (neighbours.raceMainPanel) UIStage.getMe().setFriend(this, neighbours.raceMainPanel);
    btnRwdBox.on('click', this, () => PracticeTowerRwdPanel.getMe().showPanel(this.myInfo));
    btnRank.on('click', this, () => PracticeTowerRankPanel.getMe().showPanel(this.TowerInfo));
    btnLimited.on('click', this, () => neighbours.limitedShop?.showPanel(FUNCTION));
    btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    btnClose.on('click', this, () => {
      this.closeMe();
      neighbours.raceMainPanel?.openMe();
    });
    RDBinder.bindRD(imgTipRwd, RDType.PRACTICE_TOWER_RWD);
    RDBinder.bindRD(imgTipLimited, RDType.PRACTICE_TOWER_LIMITED);
  }

  protected override renderPanel(): void {
    super.renderPanel();
    // Drawing may be asked for before the view has loaded, when there is no button to show or hide
    // yet.
    if (this.uiLoader?.view) this.openLimited();
  }

  /** The shop's button shows as long as it offers something. */
  openLimited(): void {
    this._ui.btnLimited.visible = neighbours.limitedShop?.isOffered(FUNCTION) ?? false;
  }

  /** The first ones of the list come first. */
  refreshRankInfo(infos: readonly Climber[]): void {
    // Sorted as a copy, because `sort` would reorder the list that was passed in.
    this.TowerInfo = [...infos].sort((a, b) => a.rank - b.rank);
    this.refreshRank();
  }

  refreshRank(): void {
    const panel = PracticeTowerRankPanel.getMe();
    // News of the ranking refreshes an open panel but must not bring up a closed one.
    if (panel.isOpen) panel.showPanel(this.TowerInfo);
  }

  updateSelfVideo(infos: readonly pbTowerRecord[]): void {
    for (const info of infos) this._own.set(info.floor, info);
  }

  /** Nobody stands in the line-up yet: it opens. */
  handleChaRet(code: number): void {
    const next = this.floorAt(this.topfloor + 1);
    // Other codes need nothing here, and neither does a tower without a next floor.
    if (code !== NO_LINE_UP || !next) return;
    OldView.getMe().cross();
    this.openMe();
    PracticeTowerChaPanel.getMe().editTeams(next);
  }

  checkTip(): void {
    const { index, topfloor } = this.myInfo;
    const isOpen = SysRef.funcopenManager.sysAvailable(FUNCTION);
    const targets = TplTable.getTbl(PracticeTowerRwdTpl).getFlattenList();
    // A sweep needs a floor that is done, so free tries alone don't count before the first one.
    const sweep = isOpen && topfloor > 0 && this.sweeps.left > 0;
    // With `index` 2 and `topfloor` 30, target 3 at floor 30 can be claimed, while target 4 at
    // floor 40 can't.
    const target = isOpen && targets.some((row) => row.index > index && row.recommandFloor <= topfloor);
    const shop = isOpen && (neighbours.limitedShop?.getRed(FUNCTION) ?? false);
    RDBinder.sendTip(this, RDType.PRACTICE_TOWER_RWD, target);
    RDBinder.sendTip(this, RDType.PRACTICE_TOWER_LIMITED, shop);
    // Both entrances show the same. Sweeps that are left go through `invite` and don't light the
    // dot by `sendTip`.
    for (const dot of [RDType.PRACTICE_TOWER, RDType.RACETOWER_PRAC]) {
      RDBinder.sendTip(this, dot, target || shop);
      RDBinder.invite(this, dot, sweep);
    }
  }

  private _synced({ buyedtime, code, donetime, rankinfo, targetindex, topfloor, wipetime }: pbTowerUI): void {
    // A failed answer leaves the last known state standing.
    if (code) return;
    // The ranking may be missing, and the one known so far then stays. Names get their zone here,
    // while lists from "16.28" are taken as they come.
    if (rankinfo) this.refreshRankInfo(rankinfo.infos.map((row) => ({ ...row, name: zoned(row) })));
    this._change({ usedtime: donetime, buyedtime, wipetime, topfloor, index: targetindex });
    neighbours.fundManager?.freshRed();
    neighbours.raceMainPanel?.refreshLianyuBtn();
  }

  private _fought({ donetime, topfloor, ...result }: pbTowerFightResult): void {
    // Count and floor go into the state; what remains is the result that the field shows.
    this._change({ usedtime: donetime, topfloor });
    if (result.isskip) SendMsgTools.msgByID(SKIPPED);
    SysRef.practiceTowerField.showResult(result);
  }

  private _bought(buyedtime: number): void {
    PracticeTowerTimeBuyPanel.getMe().closeMe();
    // Taken and cleared before anything is sent, so that a later purchase with no wish behind it
    // doesn't repeat this one. `_change` runs before the request, so the bought try is already
    // counted.
    const { flag, index } = this;
    this.flag = 0;
    this._change({ buyedtime });
    if (flag) askTower(flag === 2 ? TowerAsk.SWEEP : TowerAsk.CHALLENGE, index);
  }

  private _change(change: Partial<TowerState>): void {
    // Makes a new object, so a panel that was given the former one keeps old values until it is
    // handed `myInfo` again.
    this.myInfo = { ...this.myInfo, ...change };
    if (this.isOpen) this.renderPanel();
    this.checkTip();
  }
}

/**
 * An ID of 0, or none, leaves the name as it is, and a missing name becomes blank.
 */
const zoned = ({ name, onlyid }: Pick<Climber, 'name' | 'onlyid'>): string =>
  Number(onlyid) ? StrTools.nameWithZone(name ?? '', onlyid ?? 0) : (name ?? '');
