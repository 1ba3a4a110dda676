import { timer } from '#engine';
import type { DayTier, LeftToday } from '#game';
import {
  CardTool,
  Claim,
  dayTiers,
  GamePlayTpl,
  neighboursOf,
  RDBinder,
  RDType,
  SendMsgTools,
  SysRef,
  TplTable,
} from '#game';
import type { pbGemInsInfo } from '#netData';
import { guanfuxuanshangUI } from '#views';
import { GemChapterPanel } from './GemChapterPanel';
import { GemChapterTpl } from './GemChapterTpl';
import { GemDailyRwdPanel } from './GemDailyRwdPanel';
import { GemFormat } from './GemFormat';
import { GemStarTpl } from './GemStarTpl';
import { GemTpl } from './GemTpl';
import type { StarRow } from './gemRules';
import { GemInfoType, MOST, STAGES } from './gemRules';
import { SecretFmtPanel } from './SecretFmtPanel';
import type { BoardStage } from './StageBoard';
import { StageBoard } from './StageBoard';

const FUNCTION = 37;
const RULES = 1013;
const GEM_SHOP = 4;
/** The limit of first rewards a day, among global parameters. */
const FIRST_REWARDS = 5; // 堤城悬赏每日首通奖励的次数
const SUCCESS = 1;
const GOLD_DRAGON = 39;
const MAIN_LINE_UP = 0;
const ALL = -1;
/** The dot of the door that leads here. */
const DOOR = 37_000;

const neighbours = neighboursOf<{
  readonly goldDragonPanel?: { openMe(): boolean };
  readonly shopManager?: { openByType(type: number): void };
}>();

/** The gem bounty: who is wanted hangs on the board, chapter after chapter. */
export class GemInsManager extends StageBoard<guanfuxuanshangUI> {
  static override readonly FUN_ID = FUNCTION;
  protected override readonly rules = RULES;
  private _dailyGet = 0;
  private _firstCnt = 0;
  private _chapters: readonly number[] = [];
  private _starRows: readonly StarRow[] | null = null;
  /** The day's reminder; a defeat ends it. */
  private _needTip = true;

  constructor() {
    super(guanfuxuanshangUI);
  }

  protected override initManager(): void {
    this.follow({
      '13.17': this.refreshData,
      '2.47': this._remind,
      '28.29': this._remind,
      masterLevelChange: this.checkTip,
    });
    SendMsgTools.addOperMsgHandler('13.16', (_, code, { nParam1, nParam2 }) =>
      this.handleRet(code, Number(nParam1), Number(nParam2)),
    );
    SysRef.trainingManager.registerSysMan(FUNCTION, this, DOOR);
    // They must hear of the line-ups from the first one on.
    GemFormat.getMe();
    SecretFmtPanel.getMe();
  }

  get leftToday(): LeftToday {
    return { left: this._firstLeft, all: this._limit };
  }
  private get _limit(): number {
    return GamePlayTpl.queryValueByID(FIRST_REWARDS);
  }
  override get paysFirst(): boolean {
    return this._firstLeft > 0;
  }
  private get _firstLeft(): number {
    return Math.max(0, this._limit - this._firstCnt);
  }

  override stagesOf(chapter: number): readonly GemTpl[] {
    return TplTable.getTbl(GemTpl)
      .getFlattenList()
      .slice((chapter - 1) * STAGES, chapter * STAGES);
  }

  protected override get starRows(): readonly StarRow[] {
    this._starRows ??= this._tiers.map(({ index: need, lev: group, stageRwd: rwd }) => ({ need, group, rwd }));
    return this._starRows;
  }
  private get _tiers(): readonly GemStarTpl[] {
    return TplTable.getTbl(GemStarTpl).getFlattenList();
  }

  /** What the stars give each day. */
  get dayGifts(): readonly DayTier<{ tpl: GemStarTpl; starLevel: number }>[] {
    const tiers = this._tiers.map((tpl) => ({ tpl, starLevel: tpl.index }));
    return dayTiers(tiers, this.stars, this._dailyGet ? ALL : 0);
  }

  /** How the reward for all stars of a chapter stands. */
  prizeOf(chapter: number): (typeof Claim)[keyof typeof Claim] {
    if (this.hasGetChapterPrize(chapter)) return Claim.GOT;
    return this.starsIn(chapter) >= MOST * STAGES ? Claim.DUE : Claim.FAR;
  }
  hasGetChapterPrize(chapter: number): boolean {
    return this._chapters.includes(chapter);
  }

  set tip(on: boolean) {
    this._needTip = on;
    this.checkTip();
  }

  // --- What players do
  override challenge(stage: BoardStage): void {
    const { index } = stage;
    const fight = (): void =>
      SysRef.gemInsField.challenge(
        () => this.ask(GemInfoType.FIGHT, index),
        () => this.challenge(stage),
      );
    const tpl = TplTable.getTbl(GemTpl).getTplInfo(index);
    GemFormat.getMe().stage = tpl;
    GemFormat.getMe().openID(MAIN_LINE_UP, fight, { battle: tpl?.insID }, true);
  }

  override claimStars(need: number): void {
    this.ask(GemInfoType.REQ_STARRWD, need);
  }

  ask(opttype: number, param1 = 0): void {
    this.sendRpcNotice('13.15', { opttype, param1 });
  }

  // --- The panel
  override beforeOpen(): boolean {
    return super.beforeOpen() && !SysRef.gemInsField.openByCombating();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnChapter, btnDailyRwd, btnShop, btnSummon, imgTipChapter, imgTipDaily, imgTipSummon } = this._ui;
    btnChapter.on('click', this, () => GemChapterPanel.getMe().openMe());
    btnDailyRwd.on('click', this, () => GemDailyRwdPanel.getMe().openMe());
    btnShop.on('click', this, () => neighbours.shopManager?.openByType(GEM_SHOP));
    btnSummon.on('click', this, () => neighbours.goldDragonPanel?.openMe());
    RDBinder.bindRD(imgTipDaily, RDType.GEM_INS_TAB1);
    RDBinder.bindRD(imgTipChapter, RDType.GEM_INS_TAB2);
    RDBinder.bindRD(imgTipSummon, RDType.GEM_INS_SUMMON);
  }

  override renderPanel(): void {
    super.renderPanel();
    if (!this.isOpen) return;
    this._ui.labLeft.text = `首通赏还剩 ${this._firstLeft}/${this._limit}`;
    this._ui.btnSummon.visible = SysRef.funcopenManager.sysAvailable(GOLD_DRAGON) && !!neighbours.goldDragonPanel;
  }

  refreshData({
    chapterprize,
    dailyprizegetlog,
    firstdoneusecount,
    leveldoneinfos,
    starsprizegetlog,
  }: pbGemInsInfo): void {
    this._dailyGet = dailyprizegetlog;
    this._firstCnt = firstdoneusecount;
    this._chapters = chapterprize;
    this._claimed = starsprizegetlog;
    this._won = new Map(leveldoneinfos.map(({ doneinfo, insindex }) => [insindex, doneinfo]));
    this._changed();
  }

  /** The server has answered a claim. */
  handleRet(code: number, asked: number, value: number): void {
    if (code !== SUCCESS) return;
    if (asked === GemInfoType.REQ_CHAPTERRWD) this._chapters = [...this._chapters, value];
    else if (asked === GemInfoType.REQ_DAILYRWD) this._dailyGet = value;
    else if (asked === GemInfoType.REQ_STARRWD) this._claimed = [...this._claimed, value];
    this._changed();
  }

  private _changed(): void {
    this.renderPanel();
    GemChapterPanel.getMe().render();
    GemDailyRwdPanel.getMe().render();
    this.checkTip();
  }

  private _remind(): void {
    this._needTip = CardTool.getLocalTip('gemins');
    timer.callLater(this, this.checkTip);
  }

  checkTip(): void {
    const isOpen = SysRef.funcopenManager.sysAvailable(FUNCTION);
    const daily = isOpen && this.dayGifts.some(({ cot }) => cot === Claim.DUE);
    const chapter =
      isOpen &&
      TplTable.getTbl(GemChapterTpl)
        .getFlattenList()
        .some((row) => this.prizeOf(row.chapter) === Claim.DUE);
    const fight = isOpen && this._firstLeft > 0 && this.stars < (this.starRows.at(-1)?.need ?? 0);
    const waits = daily || chapter || (isOpen && this.starsAreDue);
    RDBinder.sendTip(this, DOOR, this._needTip && waits);
    RDBinder.invite(this, DOOR, this._needTip && fight);
    RDBinder.sendTip(this, RDType.GEM_INS_DAILY, daily || chapter);
    RDBinder.sendTip(this, RDType.GEM_INS_TAB1, daily);
    RDBinder.sendTip(this, RDType.GEM_INS_TAB2, chapter);
  }
}
