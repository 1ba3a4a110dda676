/*
 * Runs the panel where a raw stone is put in, cut for jade and exchanged. Taps send "3.156" and,
 * but for laying the stone in the slot, change nothing here; the server answers with a state or
 * with a result code, and both pass through `refreshAppraisalData`, which updates the fields and
 * redraws everything in `freshUI`. `kindex` drives the display: 0 means that no stone is being
 * appraised, higher steps are better ones. The flags for an opening or an upgrade are set when a
 * state arrives and used up by `_flourish`, so its effects play once however often the panel is
 * redrawn.
 */
import type { PointerInput } from '#engine';
import { Ease, Tween, timer } from '#engine';
import type { ActFrameManager, Chance, SkEffect } from '#game';
import {
  ActivityImpl,
  CostMessageBox,
  chancesIn,
  ItemTool,
  MyLogicData,
  QueryTools,
  ResGetTools,
  SendMsgTools,
  StrTools,
  TplTable,
  Typewriter,
  tellShort,
  UITools,
  WealthType,
  YYTween,
} from '#game';
import type { pbSyncJianBao } from '#netData';
import { jianbaoUI } from '#views';
import { AppraisalOper } from './AppraisalOper';
import { AppraisalTpl } from './AppraisalTpl';

const SURE = '再开一刀，成色只会更好，不会变差';
const ORE = 670220;
const NO_STONE = 371; // 没有原石，先去收集一些吧
const BEGIN = 372; // 开始鉴宝
const PLACE = 374; // 放入原石
const TAKE = 375; // 兑换
const UNKNOWN = 379; // 未知错误：
const ASK = 67022000; // 再开一刀？
const SAME = 67022001; // 成色没变，石头还沉得住气
/** What refusals say, by their codes: of putting in, exchanging and cutting. */
const refusals: Readonly<Record<number, Readonly<Record<number, number>>>> = {
  [AppraisalOper.PUT_IN + 1]: { 1: 346, 2: 376, 3: 377, 10: UNKNOWN },
  [AppraisalOper.EXCHANGE + 1]: { 1: 346, 2: 378, 3: 380, 10: UNKNOWN },
  [AppraisalOper.CUT + 1]: { 1: 346, 2: 381, 3: 382, 4: 383, 10: UNKNOWN },
};
const GLEAM = '1114';
const SPARKS = '1372';
/** Room of an item in the list, and how many stand in a row. */
const ITEM = 160;
/**
 * This and `ITEM` repeat the columns and the cell width in `jianbao.tsx`; change them together, or
 * the rewards are no longer centred.
 */
const COLUMNS = 3;

/** A raw stone is opened cut by cut. It can be exchanged at every step for what it is by then. */
export class AppraisalAct extends ActivityImpl<jianbaoUI> {
  /**
   * Null before the first state and after an exchange; the getters then fall back to 0 or false.
   */
  baseInfo: pbSyncJianBao | null = null;
  /** A stone lies in the slot; the server knows of it once it is being appraised. */
  isHaveStone = false;
  /** The last cut has made it better. */
  isShengJi = false;
  /** It was opened just now: that is no upgrade. */
  isChangeQuality = false;
  /**
   * The step before the latest state. If it equals `kindex` after a cut, the cut changed nothing.
   */
  lastKIndex = 0;
  /** "1" when paid cuts aren't asked about today. */
  isTips: string | null = null;
  private _gleam: SkEffect | null = null;
  private _said = '';
  private readonly _words = new Typewriter();

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, jianbaoUI);
  }

  protected override initManager(): void {
    super.initManager();
    // The last argument is the `querytype` of the request plus one, and 0 for a plain state.
    // `refusals` is keyed the same way.
    this.follow({
      '3.155': (body) => this.refreshAppraisalData(body, 0),
      '3.157': (body) => this.refreshAppraisalData(body, 1),
      '3.158': (body) => this.refreshAppraisalData(body, 2),
      '3.159': (body) => this.refreshAppraisalData(body, 3),
      '28.29': () => (this.isTips = null),
      itemCmdUpdateBagItem: this.checkTip,
    });
    this.followOpen({ itemCmdUpdateBagItem: this._showStones });
  }

  get kindex(): number {
    return this.baseInfo?.kindex ?? 0;
  }
  get isStoneGotToMaxQuality(): boolean {
    return this.baseInfo?.ismax ?? false;
  }
  get itemNum(): number {
    return QueryTools.getItemCountByID(ORE);
  }
  get costNum(): number {
    return this.baseInfo?.cutcost ?? 0;
  }
  private get _rows(): readonly AppraisalTpl[] {
    return TplTable.getTbl(AppraisalTpl).getFlattenList();
  }

  // --- What the server says
  /** `kind`: 0 how it stands, 1 what came of putting a stone in, 2 of an exchange, 3 of a cut. */
  refreshAppraisalData(body: pbSyncJianBao | { readonly thecode: number }, kind: number): void {
    if ('thecode' in body) this._answered(body, kind);
    else {
      // Both reads must come before `baseInfo` is replaced, because `kindex` is read from it.
      // Going from 2 to 4 is an upgrade, from 0 to 3 an opening, and from 2 to 2 neither.
      const wasOpen = this.kindex > 0;
      this.lastKIndex = this.kindex;
      this.baseInfo = body;
      this.isChangeQuality = !wasOpen;
      this.isShengJi = wasOpen && body.kindex > this.lastKIndex;
      // This also takes back a stone that was laid in the slot here but not yet sent.
      if (!body.kindex) this.isHaveStone = false;
    }
    this.freshUI();
  }

  private _answered(body: { readonly thecode: number }, kind: number): void {
    this.handleErrorCode(body, kind);
    // A refusal leaves the state as it was; its message has been shown by now.
    if (body.thecode) return;
    if (kind === AppraisalOper.EXCHANGE + 1) {
      // Cleared at once, so the table is empty without waiting for the next state.
      this.baseInfo = null;
      this.lastKIndex = 0;
      this.isHaveStone = false;
    } else if (kind === AppraisalOper.CUT + 1 && this.isOpen) {
      YYTween.shake(this._ui.imgBox, 14, 0, 400);
      // This relies on the new state arriving before the answer to the cut. The other way round,
      // the steps of the cut before would be compared.
      if (this.kindex === this.lastKIndex) SendMsgTools.messageLocalText(SAME);
    }
  }

  handleErrorCode({ thecode }: { readonly thecode: number }, kind: number): void {
    // Code 0 has no entry, so success says nothing, and neither does a code that isn't listed. For
    // `UNKNOWN` the code is added to the text.
    const text = refusals[kind]?.[thecode];
    if (text === UNKNOWN) SendMsgTools.message(`${StrTools.getLocalText(UNKNOWN)}${thecode}`);
    else if (text) SendMsgTools.messageLocalText(text);
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    // Handed over as a function, so the chances are worked out from the step at the time of
    // asking.
    this._ui.btnOdds.odds = () => ({ chances: this._chances, sure: SURE });
  }

  /** What the next cut can make of the stone: what it is, or better. */
  private get _chances(): readonly Chance[] {
    // The present step stays in, as a cut may change nothing. At step 4 of 6, rows 4, 5 and 6
    // remain; with no stone, all do. The weights are passed on as they stand in the table, not as
    // percentages, and just the first reward of a row counts.
    return this._rows
      .filter(({ id }) => id >= this.kindex)
      .flatMap(({ probability, rwd }) =>
        chancesIn(rwd.split('|')[0]).map((best) => ({ ...best, weight: probability })),
      );
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.isTips = CostMessageBox.silencedToday('AppraisalTips') ? '1' : null;
    this.freshUI();
  }

  protected override afterClose(): void {
    // Drops a `_reveal` still waiting, which would otherwise open the bubble of a closed panel.
    timer.clearAll(this);
    this._words.pause();
    this._gleam?.dispose();
    // Must be null again, or `??=` in `freshUI` would keep the disposed effect at the next
    // opening.
    this._gleam = null;
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnPutin) this._putIn();
    else if (target === _ui.btn1) this.goOnQieGeCall(AppraisalOper.EXCHANGE);
    else if (target === _ui.btn10) this.goOnQieGe();
  }

  private _putIn(): void {
    // Comes before the count of stones: a finished stone can be taken even when the bag holds no
    // other.
    if (this.isStoneGotToMaxQuality && this.kindex) this.goOnQieGeCall(AppraisalOper.EXCHANGE);
    else if (!this.itemNum) tellShort(ORE, NO_STONE);
    else if (this.isHaveStone) this.goOnQieGeCall(AppraisalOper.PUT_IN);
    else {
      // The first tap lays the stone down on this side alone, and nothing is paid. The second tap
      // sends `PUT_IN`.
      this.isHaveStone = true;
      this._ui.btnPutin.label = StrTools.getLocalText(BEGIN);
      this._showStone('1');
    }
  }

  /** Another cut: it costs jade, and is asked about first. */
  goOnQieGe(): void {
    const { costNum: num } = this;
    // Checked before the question, so nobody is asked to confirm a cut they can't pay.
    if (MyLogicData.isNotEnough([{ id: WealthType.YB, count: num }], true)) return;
    const fun = (): void => this.goOnQieGeCall(AppraisalOper.CUT);
    if (this.isTips) fun();
    else CostMessageBox.getMe().open({ desc: StrTools.getLocalText(ASK), coin: WealthType.YB, num, isTips: true, fun });
  }

  goOnQieGeCall(querytype: number): void {
    this.sendRpcNotice('3.156', { querytype });
  }

  // --- What it shows
  protected override renderPanel(): void {}

  freshUI(): void {
    // Stands before the `isOpen` check because the dots must follow the state while the panel is
    // closed too.
    this.checkTip();
    if (!this.isOpen) return;
    const { _ui, isStoneGotToMaxQuality: isTop, kindex } = this;
    // A stone under appraisal lies in the slot even if it was put in before this session.
    if (kindex) this.isHaveStone = true;
    const row = this._rows.find(({ id }) => id === kindex);
    this._showRewards(kindex ? (row?.rwd ?? '') : (this._rows[0]?.show ?? ''));
    this._showStones();
    // Between the first opening and the best quality the two lower buttons show; otherwise
    // `btnPutin` stands in their place, to put in or to take.
    const isCutting = kindex > 0 && !isTop;
    _ui.btnPutin.visible = !isCutting;
    _ui.btnPutin.label =
      isTop && kindex
        ? StrTools.getLocalText(TAKE)
        : this.isHaveStone
          ? StrTools.getLocalText(BEGIN)
          : StrTools.getLocalText(PLACE);
    _ui.boxCost10.setItem({ type: WealthType.YB, value: this.costNum });
    _ui.costCell.visible = _ui.btn1.visible = _ui.btn10.visible = isCutting;
    _ui.labRwd.text = kindex ? '现在可换' : '也许会开出';
    // `??=` keeps one gleam through repeated redraws instead of stacking a new one each time.
    if (isTop && kindex) this._gleam ??= ResGetTools.playSkEffect(_ui.gemPoint, GLEAM, 'texiao', true);
    else {
      this._gleam?.dispose();
      this._gleam = null;
    }
    // The views are shifted by one, as '0' is the empty slot and '1' the raw stone. Step 6 shows
    // view '7'.
    this._showStone(kindex ? `${kindex + 1}` : this.isHaveStone ? '1' : '0');
    this._speak(row?.desc ?? '');
    this._flourish();
  }

  private _showRewards(rewards: string): void {
    const { listReward } = this._ui;
    const items = ItemTool.splitAsItems(rewards);
    // Centres a short row by moving the whole list. With a parent 678 wide, two items give (678 -
    // 320) / 2 = 179, and three or more give 99.
    listReward.x = (listReward.parent!.width - ITEM * Math.min(COLUMNS, items.length)) / 2;
    listReward.array = items;
  }

  private _showStones(): void {
    this._ui.leftStone.text = `${this.itemNum}`;
  }

  private _showStone(view: string): void {
    UITools.showViewSwitcherByName(this._ui.imgBox, view);
  }

  /** The appraiser says what he thinks of it. */
  private _speak(words: string): void {
    const { boxWords, textDesc } = this._ui;
    // The earlier tween, timer and typing must stop first, or old words would run into the emptied
    // bubble. With no words it stays at scale 0, unseen.
    Tween.clearAll(boxWords);
    timer.clear(this, this._reveal);
    this._words.pause();
    boxWords.scaleX = boxWords.scaleY = 0;
    textDesc.text = '';
    this._said = words;
    if (words) timer.once(500, this, this._reveal);
  }

  private _reveal(): void {
    const { boxWords, textDesc } = this._ui;
    // Typing begins once the bubble has its full size.
    const complete = () => this._words.start(this._said, textDesc, { interval: 45 });
    Tween.to(boxWords, { scaleX: 1, scaleY: 1 }, 100, { ease: Ease.backOut, complete });
  }

  private _flourish(): void {
    const { gemPoint, ycbb } = this._ui;
    // A first opening gets sparks alone; an upgrade gets sparks and the ribbon.
    if (this.isChangeQuality && this.kindex) ResGetTools.playSkEffect(gemPoint, SPARKS);
    if (!this.isShengJi || this.isChangeQuality) {
      this.isChangeQuality = false;
      return;
    }
    this.isShengJi = false;
    ResGetTools.playSkEffect(gemPoint, SPARKS);
    Tween.clearAll(ycbb);
    // The last run left the ribbon at y 0 and fully transparent, so its start is set anew. It
    // rises and fades for 2000 ms, while it grows for 200, rests for 200 and shrinks for 300.
    Object.assign(ycbb, { y: 192, alpha: 1, scaleX: 1, scaleY: 1, visible: true });
    Tween.to(ycbb, { y: 0, alpha: 0 }, 2000);
    const shrink = () => Tween.to(ycbb, { scaleX: 1, scaleY: 1 }, 300, { delay: 200 });
    Tween.to(ycbb, { scaleX: 2, scaleY: 2 }, 200, { complete: shrink });
  }

  // --- Red dots
  /** A stone waits to be taken. */
  getRed(): boolean {
    return this.kindex > 0 && this.isStoneGotToMaxQuality;
  }

  protected override checkTip(): void {
    // Stones in the bag are passed separately from `getRed`, which speaks of a finished stone
    // alone.
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.getRed(), this.itemNum > 0);
  }
}
