/*
 * Shows the bosses that all servers fight together and sends the player's challenges. Answers of
 * the server are kept in a few fields, the life of each boss, the ranking and the challenges used,
 * and the page is drawn from these, so messages may also come while it is closed. Choosing a boss
 * draws it and asks for news; the answer goes through _update and ends in _renderState. A
 * challenge comes back through _fought, which hands the battle to csBossField. The red dots are
 * worked out anew whenever the count or the terms may have changed.
 */
import type { FightResult } from '#game';
import {
  CardTool,
  foesOf,
  IntroPanel,
  ItemTool,
  ManagerBase,
  ModelBox,
  MyLogicData,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  TplTable,
  UITools,
} from '#game';
import type { pbCrossBossFightMsgRet, pbCrossBossInfo, pbCrossBossRankPlayer, pbCrossBossUI } from '#netData';
import { kuafubossUI } from '#views';
import { LUCK, lifeOf, termsOf } from './bossWords';
import { CHALLENGES, CSBossCmd } from './CSBossCmd';
import { CSBossRankTip } from './CSBossRankTip';
import { CSBossTpl } from './CSBossTpl';

/**
 * The result is retyped as the game's own FightResult and may be null, which _fought treats like a
 * refusal.
 */
type FightAnswer = Omit<pbCrossBossFightMsgRet, 'fightresult'> & { readonly fightresult: FightResult | null };

const FUNCTION = 91;
const TERMS = 1804; // 需要&0&位&1&以上的英雄
const NO_TRIES = 1157; // 挑战次数已用完
const RULES = 1157; // 1. 各泽的人一起消耗首领的气血，出过手的都上讨伐榜。 2. 每日的挑战次数有限…
const SIGNS = ['tiaozhan', 'jisha', 'gailv'];
const PODIUM = 3;
const CLOCK = '[hour]:[mm]:[ss]';

/** Bosses that all servers wear down together. */
export class CSBossManager extends ManagerBase<kuafubossUI> {
  static override readonly FUN_ID = FUNCTION;
  /**
   * By bossid. A boss without an entry counts as unhurt.
   */
  private _bossInfo = new Map<number, pbCrossBossInfo>();
  private _bossRank: readonly pbCrossBossRankPlayer[] = [];
  /**
   * Challenges already used today, as the code reckons: at 1, two of the three remain.
   */
  private _lastTime = 0;
  /**
   * True until the first answer after the panel is built has chosen a boss; later answers leave
   * the player's choice alone.
   */
  private _first = true;
  private readonly _revival = new TimerServer(TimerCountMode.COUNT_DOWN, true, CLOCK);
  private readonly _earliest = new TimerServer(TimerCountMode.COUNT_DOWN, true, CLOCK);

  constructor() {
    super(kuafubossUI);
  }

  protected override initManager(): void {
    this.follow({
      [CSBossCmd.RET_OPER]: this._update,
      [CSBossCmd.RET_CHLG]: this._fought,
      [CSBossCmd.MSG_TIME]: ({ leftfighttime }) => {
        this._lastTime = leftfighttime;
        this._renderState();
        this.checkTip();
      },
      funcConditionInited: this.checkTip,
    });
    SysRef.funcopenManager.registerFunOpenListener(FUNCTION, () => this.checkTip());
  }

  override beforeOpen(): boolean {
    return !SysRef.csBossField.openByCombating() && SysRef.funcopenManager.panelCanOpen(FUNCTION, true);
  }

  /** What the chosen boss has left. */
  get Precent(): number {
    // Rounded up, so a boss with any life left never shows 0%: 1 of 1000 gives 1.
    const { tpl } = this;
    return tpl ? Math.ceil((100 * this._leftOf(tpl)) / lifeOf(tpl).full) : 100;
  }
  get tpls(): readonly CSBossTpl[] {
    return TplTable.getTbl(CSBossTpl).getAll();
  }
  get tpl(): CSBossTpl | null {
    // Null before the view is loaded or when nothing is selected, so callers have to check.
    return (this.uiLoader?.view && this.tpls[this._ui.listBoss.selectedIndex]) ?? null;
  }

  checkTip(): void {
    // While the function is closed nothing counts as left, and the dots go out.
    const left = SysRef.funcopenManager.sysAvailable(FUNCTION) ? CHALLENGES - this._lastTime : 0;
    const tip = left > 0 && this.tpls.some((tpl) => this._isCanChlg(tpl));
    const dots = [SysRef.csBossZhuManager.getRdTypeByTag(0), FUNCTION * 1000, RDType.KUNLUNSHENGXU_ZHU];
    for (const dot of dots) RDBinder.invite(this, dot, tip);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UITools.bindListScrollTip(_ui.listBoss, _ui.imgPrev, _ui.imgNext);
    this._revival.timerListener = (_ms, text) => {
      _ui.labTime.text = text;
    };
    // The first that comes back.
    this._earliest.timerListener = (ms) => {
      // When the first fallen boss is due back, the server is asked, as only its answer brings the
      // new life.
      if (ms <= 0) this._ask();
    };
    // List and selection are set before the listener for "select" is added, so this preset sends
    // no request.
    _ui.listBoss.array = this._states;
    _ui.listBoss.selectedIndex = this.tpls.length - 1;
    this._first = true;
    _ui.listBoss.on('select', this, () => {
      this._renderBoss();
      this._ask();
    });
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnDetail.on('click', this, () => CSBossRankTip.getMe().open({ infos: this._bossRank }));
    _ui.btnChlg.on('click', this, this._chlgBoss);
  }

  protected override afterOpen(): void {
    this._renderBoss();
    this.keepAsking(this._ask);
  }

  protected override afterClose(): void {
    this._revival.stopCount();
    this._earliest.stopCount();
  }

  private get _states() {
    return this.tpls.map((tpl) => ({ tpl, lock: !this._isCanChlg(tpl), kill: this._leftOf(tpl) <= 0 }));
  }

  private _isCanChlg(tpl: CSBossTpl): boolean {
    const { count, star } = termsOf(tpl);
    // Cards of a higher star count too: for three of star 5, two of star 5 and one of star 6 will
    // do.
    return SysRef.cardBagManager.Cards.filter((card) => card.Star >= star).length >= count;
  }

  private _leftOf(tpl: CSBossTpl): number {
    const info = this._bossInfo.get(tpl.bossid);
    return info ? Math.max(0, Number(info.lefthp)) : lifeOf(tpl).full;
  }

  private _ask(): void {
    if (this.isOpen && this.tpl) this._send(CSBossCmd.OPER_UI);
  }
  private _send(querytype: number): void {
    this.sendRpcNotice(CSBossCmd.REQ_OPER, { querytype, bossid: this.tpl?.bossid });
  }

  private _chlgBoss(): void {
    if (this._lastTime >= CHALLENGES) SendMsgTools.messageLocalText(NO_TRIES);
    else this._send(CSBossCmd.OPER_KILL);
  }

  private _update({ bossrank, infos, leftfighttime }: pbCrossBossUI): void {
    // This answer replaces the whole map, whereas a fight renews a single entry.
    this._bossInfo = new Map(infos.map((info) => [info.bossid, info]));
    this._lastTime = leftfighttime;
    this._bossRank = bossrank?.players ?? [];
    CSBossRankTip.getMe().renew({ infos: this._bossRank });
    if (this._first && this.isOpen) this._choose();
    this._renderState();
    this.checkTip();
  }

  /** The strongest that stands and that the player may fight. */
  private _choose(): void {
    // Cleared before the selection changes: selecting asks the server again, and that answer must
    // not choose once more.
    this._first = false;
    const { listBoss } = this._ui;
    // Searches from the end, as later bosses are the stronger ones. If none can be fought, the
    // last is taken.
    const index = this._states.findLastIndex(({ kill, lock }) => !kill && !lock);
    listBoss.selectedIndex = index < 0 ? this.tpls.length - 1 : index;
    // Leaves two bosses in sight before the chosen one: index 5 scrolls to 3, index 1 to 0.
    listBoss.scrollTo(Math.max(0, listBoss.selectedIndex - 2));
  }

  private _fought(answer: FightAnswer): void {
    const { bossrank, fightprizes, fightresult, leftfighttime, selboss, simpleinfo, thecode } = answer;
    SendMsgTools.msgByOper(CSBossCmd.RET_CHLG, thecode);
    if (thecode !== 0 || !fightresult) {
      // Nothing was fought, so what is shown may be out of date and is asked for again.
      this._ask();
      return;
    }
    this._lastTime = leftfighttime;
    this._bossRank = bossrank?.players ?? [];
    if (simpleinfo) this._bossInfo.set(selboss, simpleinfo);
    this._renderState();
    SysRef.csBossField.playTold(fightresult, ItemTool.srv2Client(fightprizes));
    this.checkTip();
  }

  /** The chosen boss itself. */
  private _renderBoss(): void {
    const { isOpen, tpl } = this;
    if (!isOpen || !tpl) return;
    const { _ui } = this;
    const { sceneModel = '' } = foesOf(tpl.insID).first ?? {};
    _ui.boxModel.getComponent(ModelBox).show(sceneModel);
    _ui.labName.text = tpl.name;
    // The place in this array picks the sign: 0 for a challenge, 1 for the kill, 2 for the extra
    // chance.
    _ui.listChlg.array = [tpl.chlgRwd, tpl.killRwd, tpl.oppoRwd].flatMap((items, i) =>
      ItemTool.splitAsItems(items).map((item) => ({ item, iconSign: SIGNS[i] })),
    );
    const { count, star } = termsOf(tpl);
    _ui.labChapter.text = StrTools.getLocalText(TERMS, [count, CardTool.starWords(star)]);
    this._renderState();
  }

  /** How it stands, by the last that the server has told. */
  private _renderState(): void {
    const { isOpen, tpl } = this;
    if (!isOpen || !tpl) return;
    const { _ui } = this;
    _ui.listBoss.array = this._states;
    const { danger, full } = lifeOf(tpl);
    const left = this._leftOf(tpl);
    // From the danger mark down to just above zero, a picture replaces the bar and the percentage,
    // so the exact rest stays hidden.
    const isInDanger = left > 0 && left <= danger;
    _ui.barHP.value = left / full;
    _ui.labHP.text = `${this.Precent}%`;
    _ui.barHP.visible = _ui.labHP.visible = !isInDanger;
    _ui.imgDangerhp.visible = isInDanger;
    // Makes three rows even when fewer have fought; a free place gets the text for nobody and no
    // damage.
    _ui.listDmg.array = Array.from({ length: PODIUM }, (_, i) => {
      const { damage, name = StrTools.getLocalText(Texts.NOBODY_YET) } = this._bossRank[i] ?? {};
      return { rank: i + 1, name, dmg: damage ? StrTools.getCurrencyStr(Number(damage)) : '' };
    });
    const { relivetime = 0 } = this._bossInfo.get(tpl.bossid) ?? {};
    _ui.timeBox.visible = relivetime > 0;
    this._count(this._revival, relivetime);
    // Bosses with no time of return are dropped, since a 0 would win as the smallest. An empty
    // list is caught below, where Math.min would give Infinity.
    const revivals = [...this._bossInfo.values()].flatMap((info) => info.relivetime || []);
    this._count(this._earliest, revivals.length ? Math.min(...revivals) : 0);
    const canFight = this._isCanChlg(tpl);
    _ui.labChapter.visible = !canFight;
    _ui.btnChlg.disabled = !canFight || left <= 0;
    const hasPrizes = ItemTool.splitAsItems(tpl.oppoRwd).length > 0;
    _ui.labLuck.text = hasPrizes ? `每次挑战有${100 * LUCK}%的机会，再得一样标着「机缘」的奖励` : '';
    _ui.labChlgTime.text = `还可挑战${Math.max(0, CHALLENGES - this._lastTime)}次`;
  }

  private _count(clock: TimerServer, until: number): void {
    // The time is a moment in server seconds: 1000 at 940 gives 60,000 ms. A moment already past
    // still counts one second, so the clock runs out and its listener is called; 0 stops it.
    if (until) clock.startCount(Math.max(1, until - MyLogicData.data.srvSysSec) * 1000);
    else clock.stopCount();
  }
}
