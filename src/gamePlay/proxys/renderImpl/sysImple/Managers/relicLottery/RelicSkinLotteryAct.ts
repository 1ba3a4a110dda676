/*
 * Runs the panel where relics are dusted. Taps lead to sendDraw, which checks free draws and
 * feathers before it draws; messages from the server come in through the handlers set in
 * initManager, and the render methods show the state kept in _relicInfo. What is promised depends
 * on _isKnown: who has the look already is shown a substitute in the odds and beside the count.
 */
import type { PointerInput } from '#engine';
import {
  ActivitySubTpl,
  ActivityType,
  chancesIn,
  GamePlayTpl,
  getRecStr,
  IntroPanel,
  ItemTpl,
  NewSerType,
  neighboursOf,
  QueryTools,
  sureWithin,
  TaskLotteryTab,
  Texts,
  TplTable,
  tellShort,
} from '#game';
import type { stSuperWeaponCjSync } from '#netData';
import { fuchenUI } from '#views';
import { dustChances, INSTEAD } from './dustChances';
import type { RelicSkinLotteryFrame } from './RelicSkinLotteryFrame';
import { RelicSkinLotteryTaskTpl } from './RelicSkinLotteryTaskTpl';

const { RELIC_SKIN_LOTTERY, RELIC_SKIN_LOTTERY_GIFT, RELIC_SKIN_LOTTERY_RWD, RELIC_SKIN_LOTTERY_TASK } = NewSerType;
/**
 * These are keys of settings, not items: the item's own id is the value found under FEATHER.
 */
const FEATHER = 67242001;
const FREE = 67242002;
const CYCLE = 67242003; // 拂尘这么多次，必得新貌
const RULES = 67242001; // 1. 每日可以免费拂一次，之后用净尘羽。 2. 拂出的都是法器升级、练技能和绘灵…

/**
 * The manager of skins is optional here: without it only the bag tells whether the look is known,
 * and its picture stays empty.
 */
const neighbours = neighboursOf<{
  readonly relicFashionManager?: { knows(item: number): boolean; pictureOf(item: number): string };
}>();

/** An old relic on the bench: under its dust there may be a new look. */
export class RelicSkinLotteryAct extends TaskLotteryTab<fuchenUI, stSuperWeaponCjSync> {
  /**
   * Only narrows the type: declare creates no field that could overwrite what the base class has
   * set.
   */
  declare readonly Master: RelicSkinLotteryFrame;
  protected readonly reveal = { effect: '1189', motion: 'texiao' };
  protected readonly command = '28.155';
  protected readonly taskType = RELIC_SKIN_LOTTERY_TASK;

  constructor(master: RelicSkinLotteryFrame) {
    super(ActivityType.RELIC_SKIN_LOTTERY, RELIC_SKIN_LOTTERY, master, fuchenUI);
  }

  /**
   * The callback leads back into sendDraw, so a draw asked for again from an answer passes the
   * same checks as a tap.
   */
  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.155': (body) => this.answered(body, (nType) => this.sendDraw(nType)),
      '28.156': this.told,
    });
  }

  protected get taskRows(): readonly RelicSkinLotteryTaskTpl[] {
    return TplTable.getTbl(RelicSkinLotteryTaskTpl).getFlattenList();
  }
  /**
   * freetime counts the free draws used: with 3 a day and 1 used, 2 are left. Before any state has
   * come it defaults to the full number, so none are left and no free draw is offered too early.
   */
  protected get purse() {
    const [item, free] = [FEATHER, FREE].map(GamePlayTpl.queryValueByID);
    const { freetime = free } = this._relicInfo ?? {};
    return { item, free: free - freetime, jade: 0 };
  }
  protected get parts() {
    const { _ui } = this;
    return {
      costs: [_ui.boxCost1, _ui.boxCost10] as const,
      free: [_ui.labFree, _ui.tipOne],
      ten: _ui.tipTen,
      stage: _ui.boxEff,
    };
  }
  protected override get goalType(): number {
    return RELIC_SKIN_LOTTERY_RWD;
  }

  /** The new look. */
  private get _prize(): number {
    // The text of the first row holds the item's id. Without a row it is 0, which the panel shows
    // as no prize.
    return Number(ActivitySubTpl.queryByMainID(this._subid)[0]?.desc ?? 0);
  }
  /** The player has it already. */
  private get _isKnown(): boolean {
    // The item may lie in the bag unused or be turned into a skin already; both count.
    const { _prize: prize } = this;
    return QueryTools.getItemCountByID(prize) > 0 || !!neighbours.relicFashionManager?.knows(prize);
  }

  get odds() {
    const { _isKnown: isKnown, _prize: prize } = this;
    // The same row gives the prize in desc and the table of chances in bgRes.
    const [row] = ActivitySubTpl.queryByMainID(this._subid);
    const name = ItemTpl.queryByID(isKnown ? INSTEAD : prize)?.name ?? '';
    return {
      chances: dustChances(chancesIn(row?.bgRes ?? ''), prize, isKnown),
      sure: sureWithin(name, GamePlayTpl.queryValueByID(CYCLE), this._relicInfo?.baoditimes ?? 0),
    };
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    this._ui.labRecord.on('click', this, this.openRecords);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btn1) this.sendDraw(0);
    else if (target === _ui.btn10) this.sendDraw(1);
    else if (target === _ui.btnIntro) IntroPanel.getMe().showIntro(RULES);
    else if (target === _ui.btnTask) this.Master.jumpToBottomView(this.MAIN_TYPE, RELIC_SKIN_LOTTERY_TASK);
    else if (target === _ui.btnGift) this.Master.jumpToBottomView(this.MAIN_TYPE, RELIC_SKIN_LOTTERY_GIFT);
  }

  /** Once (0) or ten times (1). */
  sendDraw(nType: number): void {
    // A free draw serves only a single one: ten at once need ten feathers, even while free draws
    // are left.
    if (this.holds(nType ? 10 : 1) || (!nType && this.purse.free > 0)) this.draw(nType);
    else tellShort(this.purse.item, Texts.NOT_ENOUGH_ITEMS);
  }

  // --- What it shows
  protected override renderPanel(): void {
    super.renderPanel();
    const { _relicInfo: state, _ui } = this;
    if (!state) return;
    // With a cycle of 60 and 12 draws counted, 48 are left. It never shows less than 1.
    _ui.labLeft.text = `${Math.max(1, GamePlayTpl.queryValueByID(CYCLE) - state.baoditimes)}`;
    // The last two of the log, the last one first: of a, b, c it shows c, then b.
    const newest = state.svrlogs.slice(-2).reverse();
    _ui.listRecord.array = newest.map((win) => getRecStr(win));
    const { _prize: prize } = this;
    _ui.iconPrize.dataSource = prize ? QueryTools.readItemTemplate({ dwBaseId: prize, dwCount: 1 }) : null;
    _ui.imgPrize.resID = neighbours.relicFashionManager?.pictureOf(prize) ?? '';
    _ui.labPrize.text = ItemTpl.queryByID(prize)?.name ?? '';
  }

  /** The look comes into the bag, and only once. */
  protected override refreshCost(): void {
    // A draw may have brought the look, so the promise is written anew with the costs.
    super.refreshCost();
    this._ui.labSure.text = this._isKnown ? `次，必得${ItemTpl.queryByID(INSTEAD)?.name ?? ''}` : '次，必露新貌';
  }

  /**
   * Each gift also gets its neighbours, as the bars between gifts are measured from their counts.
   * The first has no preTpl and the last no nextTpl, which ends the track there.
   */
  protected override renderGoal(): void {
    const { targets } = this.round;
    this._ui.listProg.array = targets.map((goal, i) => ({
      goal,
      preTpl: targets[i - 1],
      nextTpl: targets[i + 1],
      currCnt: this.drawn,
    }));
  }

  protected override checkTip(): void {
    super.checkTip();
    // The dot on the task button belongs to the panel, so it is touched only while that is open.
    if (this.isOpen) this._ui.imgTipTask.visible = this.getTaskRed();
  }
}
