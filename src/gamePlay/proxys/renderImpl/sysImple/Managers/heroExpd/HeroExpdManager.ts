/*
 * Keeps the state of the hero expedition and shows the way as a list of levels. Server messages
 * fill the private fields even while the panel is closed; the handlers repaint only what is open,
 * and afterOpen paints the rest from those fields. The stage cells and panels read the state
 * through the getters and send their moves and hires through this class. A difficulty must be
 * known before the panel opens, otherwise the difficulty panel takes its place.
 */
import type { PointerInput, Sprite } from '#engine';
import { timer } from '#engine';
import type { Card, LeftToday, LivingHero } from '#game';
import {
  AdvFmtType,
  afterTables,
  BackPrevTip2,
  IntroPanel,
  ItemTool,
  isBarred,
  ManagerBase,
  NetUtils,
  neighboursOf,
  RDBinder,
  RDType,
  StrTools,
  SysRef,
  Texts,
  Time,
  TimerDisMode,
  TimerServer,
  TplTable,
  UIStage,
} from '#game';
import type {
  stReturnExpeditionWaitHireServant,
  stSyncExpeditionData,
  stSyncExpeditionRareItem,
  stSyncHeroList,
} from '#netData';
import { yuanzhengUI } from '#views';
import { HExpdBuffPanel } from './HExpdBuffPanel';
import { HExpdBuffSelector } from './HExpdBuffSelector';
import { HExpdBuffTpl } from './HExpdBuffTpl';
import { HExpdRelivePanel } from './HExpdRelivePanel';
import { HExpdShopPanel } from './HExpdShopPanel';
import { HExpdStagePanel } from './HExpdStagePanel';
import { HExpdTavernPanel } from './HExpdTavernPanel';
import { HExpdTpl } from './HExpdTpl';
import { HeroExpdCmd, HeroListType } from './HeroExpdCmd';
import { HeroExpdLevPanel } from './HeroExpdLevPanel';
import { HeroListPanel } from './HeroListPanel';
import { livingHeroes, marchHeroes } from './MarchHeroes';
import type { Stage } from './marchRules';
import { canMove, FLOORS, isFight, positionIn } from './marchRules';

const FUNCTION = 35;
const RULES = 1414; // 1. 远行途中，英雄的气血会保留到下一场战斗。 2. 倒下的英雄可以在祭坛复活。…
const RESETS = 2239; // 后重置
const wipeTexts = {
  desc: 187, // 确定要扫荡前面的关卡吗？可获得以下奖励
  title: 188, // 一键扫荡
  sure: 189, // 扫荡
  nearEnd: 190, // 走到这里，就不能再扫荡了
};
const HOURS = 2241; // [h]小时
const MINUTES = 2242; // [m]分钟
const DAY = 86_400_000;
const HOUR = 3_600_000;
const POINTS_SHOP = 1;
const FIRST_GUIDE = 66704000;
/** Ms that a way may take to be told once the player has set out. */
const SETTING_OUT = 1000;

const neighbours = neighboursOf<{
  readonly guideManager?: { pushGuide(id: number): void };
  readonly limitLoopExpedition?: { getExtraCountByLoop(): number };
  readonly limitedShop?: {
    getRed(funID: number): boolean;
    isOffered(funID: number): boolean;
    showPanel(funID: number): void;
  };
}>();

/** A talisman, and its place in the server's list. */
export interface GotBuff {
  readonly index: number;
  readonly tpl: HExpdBuffTpl;
}

/** The hero expedition: level after level, with wounds that stay, talismans and company. */
export class HeroExpdManager extends ManagerBase<yuanzhengUI> {
  static override readonly FUN_ID = FUNCTION;
  private _info: stSyncExpeditionData | null = null;
  /** The difficulty; 0 before one is chosen. */
  private _stageLev = 0;
  /** When the way was last told, in ms of the server. */
  private _cdStartT = 0;
  /**
   * Replaced as a whole by each "2.33" meant for the expedition; the hero list and the line-up's
   * candidates both come from it.
   */
  private _heroes: readonly Card[] = [];
  private _gotBuffs: readonly GotBuff[] = [];
  private _canGetBuffs: readonly GotBuff[] = [];
  /** Who has been on the way knows of it. */
  private _isNews = true;
  /** A battle comes: nobody is asked to choose a talisman meanwhile. */
  private _isBusy = false;
  /**
   * The last tavern answer. Its subId is sent back when somebody is hired.
   */
  private _tavern: stReturnExpeditionWaitHireServant | null = null;

  constructor() {
    super(yuanzhengUI);
  }

  protected override initManager(): void {
    this.follow({
      [HeroExpdCmd.UPDATE_INFO]: this.handleInfoUpdate,
      [HeroExpdCmd.UPDATE_HEROS]: this._heroesTold,
      [HeroExpdCmd.UPDATE_SHOP_ITEMS]: (goods) => HExpdShopPanel.getMe().checkShowGoods(goods),
      [HeroExpdCmd.INFO_STAGE]: (foes) => HExpdStagePanel.getMe().showStageInfo(foes),
      [HeroExpdCmd.UPDATE_BUFF]: afterTables(this.handleBuffUpdate),
      [HeroExpdCmd.UPDATE_TAVERN]: this.handleTavernUpdate,
      '28.29': this._leaveWay,
      funcConditionInited: this.checkTipOper,
      masterLevelChange: this.checkTipOper,
      '4.55': () => timer.callLater(this, this.checkTipOper),
      rechargechanged: () => timer.callLater(this, this.checkTipOper),
    });
    SysRef.trainingManager.registerSysMan(FUNCTION, this, RDType.HERO_EXPD);
  }

  // --- What its panels and others ask
  get curLev(): number {
    return positionIn(this._levels).lev;
  }
  get heroList(): readonly LivingHero[] {
    return livingHeroes(this._heroes);
  }
  get gotBuffs(): readonly GotBuff[] {
    return this._gotBuffs;
  }
  get canGetBuffs(): readonly GotBuff[] {
    return this._canGetBuffs;
  }
  get tavernInfo(): stReturnExpeditionWaitHireServant | null {
    return this._tavern;
  }
  /**
   * Null until a difficulty is known, since there is no level to name before that.
   */
  get leftToday(): LeftToday | null {
    return this._stageLev ? `第${this._info?.nIndex}关` : null;
  }

  /**
   * Levels count from 1 and positions from 0: level 2, position 0 reads _levels[1].info[0]. A
   * place that doesn't exist is reported with the whole way, and the caller gets null.
   */
  getStageData(level: number, position: number): Stage | null {
    const stage = this._levels[level - 1]?.info[position];
    if (stage) return stage;
    const levels = JSON.stringify(this._levels);
    const lines = [
      '错误日志:"HeroExpdManager-getStageData',
      `[lev]\t${level}`,
      `[pos]\t${position}`,
      `[_info]\t${levels}`,
    ];
    NetUtils.submitErrorInfo(lines.join('\n'));
    return null;
  }

  checkCanMove2(level: number, position: number): boolean {
    return canMove(this._levels, level, position);
  }

  /**
   * For a stage without a fight this lifts the busy flag before the move is sent, so that
   * talismans won on it can be offered. For a fight the flag stays as it is.
   */
  sendMove2(subID: number, pos: number): void {
    // A line-up that was refused has led to no battle.
    if (!isFight(this._levels[subID - 1]?.info[pos]?.nType ?? 0)) this.registerNotice(HeroExpdCmd.UPDATE_BUFF);
    this.sendRpcNotice(HeroExpdCmd.REQ_MOVE, { subID, pos });
  }

  /**
   * Uses the same message that asks for the tavern; the added onlyid names the hero to take along.
   */
  selectTavernHero(onlyid: number): void {
    this.sendRpcNotice(HeroExpdCmd.REQ_TAVERN_INFO, { subId: this._tavern?.subId ?? 0, onlyid });
  }

  /** Opens the line-up; `callback` runs once it is saved. */
  openFormat(callback: (() => void) | null = null, isChlg = false): void {
    // With a callback the busy flag is left to whatever the callback starts; without one, saving
    // the line-up lifts it.
    const saved = (): void => {
      if (callback) callback();
      else this.registerNotice(HeroExpdCmd.UPDATE_BUFF);
    };
    SysRef.advFmtManager.open4Fmt(AdvFmtType.HERO_EXPEDITION, this._heroes, saved, {}, null, isChlg);
  }

  /** Sets out on a way of this difficulty. */
  begin(nModel: number): void {
    // Must precede openMe: with difficulty 0, beforeOpen would send the player to the difficulty
    // panel instead.
    this._stageLev = nModel;
    this.sendRpcNotice(HeroExpdCmd.REQ_SEL_LEV, { nModel });
    this.openMe();
  }

  /**
   * For talismans this only lifts the flag. A question held back meanwhile isn't asked here but
   * with the next "2.40" that finds the panel open.
   */
  override registerNotice(name: string): void {
    if (name !== HeroExpdCmd.UPDATE_BUFF) super.registerNotice(name);
    else this._isBusy = false;
  }
  /** The talismans are heard all the same: only the question waits. */
  override unregisterNotice(name: string): void {
    if (name !== HeroExpdCmd.UPDATE_BUFF) super.unregisterNotice(name);
    else this._isBusy = true;
  }

  // --- The panel
  override beforeOpen(): boolean {
    // The base check and a pending battle come first, so the difficulty panel opens only when the
    // expedition itself could.
    if (!super.beforeOpen() || SysRef.heroExpdField.openByCombating()) return false;
    if (this._stageLev) return true;
    HeroExpdLevPanel.getMe().openMe();
    return false;
  }

  protected override initPanel(): void {
    // Never set back to true, so once the panel has been built later checks stop inviting the
    // player.
    this._isNews = false;
    RDBinder.bindRD(this._ui.imgTipLimited, RDType.HERO_EXPD_LIMITED);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._isBusy = false;
    // The foot of the way, and where the last fight has led.
    this.sendRpcNotice(HeroExpdCmd.REQ_UPDATE_INFO);
    // The call that follows fills the countdown at once; the timer alone would leave it stale for
    // the first second.
    this.every(1000, this.updateResetCD);
    this.updateResetCD();
    // Paints what is already known while the request is on its way; the answer paints again
    // through handleInfoUpdate.
    this.renderPanel();
    this._renderBuffs();
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnClose: () => this.closeMe(),
      btnHeroList: () => HeroListPanel.getMe().showHeros(this.heroList),
      btnRevive: () => HExpdRelivePanel.getMe().openMe(),
      btnFmt: () => this.openFormat(),
      btnShop: () => SysRef.shopManager.openByType(POINTS_SHOP, 1),
      btnSkills: () => HExpdBuffPanel.getMe().openMe(),
      btnWipe: () => this.reqWipe(),
      btnIntro: () => IntroPanel.getMe().showIntro(RULES),
      btn_limited: () => neighbours.limitedShop?.showPanel(FUNCTION),
    });
  }

  /**
   * Empty before the first message, so that lookups of a level find nothing instead of failing.
   */
  private get _levels(): stSyncExpeditionData['Layers'] {
    return this._info?.Layers ?? [];
  }

  private handleInfoUpdate(info: stSyncExpeditionData): void {
    this._info = info;
    this._stageLev = info.nModel;
    // The remaining seconds in the message count from its arrival, so both are stored together.
    this._cdStartT = Time.nowMs;
    this.checkTipOper();
    if (!this.isOpen) return;
    if (info.nModel) this.renderPanel();
    // What was asked before the player set out may be answered first.
    else timer.once(SETTING_OUT, this, this._leaveUnchosen);
  }

  private _leaveUnchosen(): void {
    // Looks again after the delay: if a difficulty has been told by then, the panel stays open.
    if (this.isOpen && !this._info?.nModel) this._leaveWay();
  }

  /** A new way begins: whatever was open along the old one is gone. */
  private _leaveWay(): void {
    UIStage.getMe().closeWithFree(this);
  }

  private renderPanel(): void {
    const { _info: info, _ui } = this;
    if (!info) return;
    const here = positionIn(info.Layers);
    const { all, won } = this._ahead;
    // A tap tells why.
    _ui.btnWipe.gray = all.length < 2 || !won.length;
    // This is the server's running number of the level, not the row in the list.
    _ui.labFloor.text = StrTools.getLocalText(Texts.STAGE, [info.nIndex]);
    _ui.btn_limited.visible = neighbours.limitedShop?.isOffered(FUNCTION) ?? false;
    // Each entry also carries the stages of the level beneath it; the first level has none.
    const levels = info.Layers.map(({ info: stages }, i) => ({
      lev: i + 1,
      stages,
      below: info.Layers[i - 1]?.info ?? [],
      here,
    }));
    // Puts level 1 at the bottom. The reversal works on the mapped copy, so info.Layers keeps its
    // order.
    _ui.listStages.array = levels.reverse();
    // The player's level lies in the middle.
    const { cellHeight, height, scrollBar } = _ui.listStages;
    // With 10 levels, the player on level 4, cells of 100 and a list of 600, the row is the
    // seventh from above: 6.5 * 100 - 300 = 350.
    scrollBar.value = (levels.length - here.lev + 0.5) * cellHeight - height / 2;
    if (levels.length) this.checkFirstGuide();
  }

  private updateResetCD(): void {
    if (!this._info) return;
    // Seconds told, less the time since then, never below 0. With nSecVal 7200 told a minute ago,
    // 7,140,000 ms are left, which picks the pattern for hours.
    const rest = Math.max(0, 1000 * this._info.nSecVal - (Time.nowMs - this._cdStartT));
    const { getLocalText } = StrTools;
    const mode = rest >= DAY ? TimerDisMode.DISMODE_CHINESE_DAY_HOUR2 : getLocalText(rest >= HOUR ? HOURS : MINUTES);
    const words = `{c:#3BBF98 ${TimerServer.formatByMiniSec(mode, rest, true)}}{c:#EDEEF0 ${getLocalText(RESETS)}}`;
    this._ui.labResetCD.innerHTML = StrTools.formatHTML(words, '#EDEEF0', 22);
  }

  // --- Heroes, talismans, company
  private _heroesTold(info: stSyncHeroList): void {
    // The same message also carries the heroes of another mode; taking those would overwrite the
    // expedition's.
    if (info.funcType !== HeroListType.HERO_EXPD) return;
    this._heroes = marchHeroes(info);
    SysRef.advFmtManager.setCandi(AdvFmtType.HERO_EXPEDITION, this._heroes);
    HExpdStagePanel.getMe().renderTeam();
    const revival = HExpdRelivePanel.getMe();
    // Only a panel already open is opened again with the new heroes; a closed one must not pop up.
    if (revival.isOpen) revival.openMe();
  }

  handleBuffUpdate({ allItems, waitGetItems }: stSyncExpeditionRareItem): void {
    const rows = TplTable.getTbl(HExpdBuffTpl);
    // The index is taken before unknown ids are dropped, so it stays the place in the server's
    // list: of three ids whose second has no row, 0 and 2 remain.
    const buffsOf = (ids: readonly number[]): GotBuff[] =>
      ids.flatMap((id, index) => {
        const tpl = rows.getTplInfo(id);
        return tpl ? [{ index, tpl }] : [];
      });
    this._gotBuffs = buffsOf(allItems);
    this._canGetBuffs = buffsOf(waitGetItems);
    // The lists above are kept in any case; what follows touches the view and so needs the panel
    // open.
    if (!this.isOpen) return;
    this._renderBuffs();
    if (this._canGetBuffs.length && !this._isBusy) HExpdBuffSelector.getMe().openMe();
  }

  private _renderBuffs(): void {
    this._ui.labSkillNum.text = `${this._gotBuffs.length}`;
  }

  handleTavernUpdate(info: stReturnExpeditionWaitHireServant): void {
    this._tavern = info;
    // The answer is stored first because the tavern panel reads it through tavernInfo when it
    // opens.
    if (this.isOpen) HExpdTavernPanel.getMe().openMe();
  }

  // --- The sweep
  /** What lies ahead on this way, and how much of it was won before. */
  private get _ahead(): { readonly all: readonly HExpdTpl[]; readonly won: readonly HExpdTpl[] } {
    // Row ids are compared within the current difficulty. With nID 12 and nSweep 15, rows from 13
    // on lie ahead, and 13 to 15 of them count as won.
    const { nID = 0, nSweep = 0 } = this._info ?? {};
    const all = HExpdTpl.queryByID(this._stageLev).filter(({ id }) => id > nID);
    return { all, won: all.filter(({ id }) => !nSweep || id <= nSweep) };
  }

  private reqWipe(): void {
    const { getLocalText } = StrTools;
    const { all, won } = this._ahead;
    // Passes on just the first reason that holds: fewer than two levels ahead outranks having won
    // none of them.
    if (isBarred((all.length < 2 && getLocalText(wipeTexts.nearEnd)) || (!won.length && '亲自打过的路，下回才能扫荡')))
      return;
    const gifts = won.map(({ wipeRwd }) => wipeRwd);
    // The gifts are multiplied by 1 when the loop event isn't registered.
    const times = neighbours.limitLoopExpedition?.getExtraCountByLoop() ?? 1;
    // Rows without a gift are dropped before joining, so no empty piece gets between the
    // separators; equal items are then merged into one count.
    const items = ItemTool.combineItems(ItemTool.splitAsItems(gifts.filter(Boolean).join('|')), []);
    BackPrevTip2.getMe().open({
      items: items.map((item) => ({ ...item, dwCount: Math.floor(Number(item.dwCount) * times) })),
      desc: getLocalText(wipeTexts.desc),
      title: getLocalText(wipeTexts.title),
      doneText: getLocalText(wipeTexts.sure),
      // Nothing is sent until the player confirms.
      cb: () => this.sendRpcNotice(HeroExpdCmd.REQ_WIPE),
    });
  }

  // --- What others see
  private checkTipOper(): void {
    if (!this._info) return;
    const isOpen = SysRef.funcopenManager.sysAvailable(FUNCTION);
    const { curLev } = this;
    const all = this._levels.length;
    // There is more to do while floors remain, while the player is short of the last levels, or
    // while no difficulty is chosen.
    const goesOn = this._info.nIndex < FLOORS || curLev < all - 1 || !this._stageLev;
    const limited = isOpen && (neighbours.limitedShop?.getRed(FUNCTION) ?? false);
    RDBinder.sendTip(this, RDType.HERO_EXPD_LIMITED, limited);
    const isNews = this._isNews && ((isOpen && goesOn) || curLev === all - 2);
    // The limited shop's mark is repeated on the expedition's own entry, so it can be seen from
    // outside the panel.
    RDBinder.sendTip(this, RDType.HERO_EXPD, limited);
    RDBinder.invite(this, RDType.HERO_EXPD, isNews);
  }

  // --- The guide
  /** Explains the way to who sees it for the first time. */
  private checkFirstGuide(): void {
    neighbours.guideManager?.pushGuide(FIRST_GUIDE);
  }

  /** The second level, the fourth from above, or the last: null while the list still scrolls. */
  hilightLev(step: number): Sprite | null {
    const { listStages } = this._ui;
    const count = listStages.array.length;
    // The list is reversed, so count - 2 is level 2 and 0 the last level. With 10 rows, steps 1 to
    // 3 give 8, 3 and 0; any other step gives -1 and so null.
    const index = [count - 2, 3, 0][step - 1] ?? -1;
    if (index < 0 || index >= count) return null;
    // Undoes the dimming of an earlier step before the list moves.
    for (const cell of listStages.cells) cell.alpha = 1;
    // Stops one row early, so that the wanted row has its upper neighbour in view.
    listStages.scrollTo(Math.max(0, index - 1));
    const row = listStages.getCell(index);
    for (const cell of listStages.cells) if (cell !== row) cell.alpha = 0.45;
    return row;
  }

  finishHilightLev(): void {
    // Brings back full brightness, then the repaint scrolls to the player's level again.
    for (const cell of this._ui.listStages.cells) cell.alpha = 1;
    this.renderPanel();
  }
}
