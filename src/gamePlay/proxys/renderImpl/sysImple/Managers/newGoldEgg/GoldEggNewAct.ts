/*
 * Runs the panel of the egg board and its red dots. '28.220' brings the whole state, which is
 * redrawn if the panel is open, while '28.221' carries the player's requests and their answers. A
 * smash goes from the hammer's swing to the request, then to the answer, which lets the egg crack
 * and holds its prizes back. When the crack ends, `GoldEggNewBox` calls `showItemPanel`, and the
 * prizes appear. Closing the panel releases them too, so they don't wait for an animation that
 * nobody sees.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager, GridEntry } from '#game';
import {
  ActivityImpl,
  EffBox,
  HeldResult,
  IntroPanel,
  ItemGetPanel,
  leadToMore,
  QueryTools,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  UITools,
} from '#game';
import type { pbEggDrawOperate, pbEggDrawSync, stBaseItemInfo } from '#netData';
import { jindan2UI } from '#views';
import { EggPrizeTpl } from './EggPrizeTpl';
import { EGGS, EggAsk, isCleared, LINES, trackOf, waitsForRound, waitsInLine } from './eggBoard';
import type { EggValue } from './GoldEggNewBox';
import { EGG, GoldEggNewBox, LINE_PRIZE } from './GoldEggNewBox';
import { GoldEggNewTpl } from './GoldEggNewTpl';

const RULES = 67208000; // 1. 每天第一锤免费，之后每砸一下用喜锤。锤子落在哪只蛋上，看缘分。 2. 砸满…
const ALL_DONE = 1532; // 已全部完成
const SHORT = 1533; // 锤子不足
const BUSY = 1535; // 正在砸蛋，请稍候

/** Sixteen eggs: each holds a prize, and so does each line of them. */
export class GoldEggNewAct extends ActivityImpl<jindan2UI> {
  /**
   * Stands in until the first '28.220' and is then replaced as a whole. An `itemid` of 0 means
   * that nothing has been told yet.
   */
  eggDrawInfo: pbEggDrawSync = {
    round: 1,
    eggs: [],
    outerawards: [],
    roundawards: [],
    freetimes: 0,
    itemid: 0,
    cost: 0,
    smashnum: 1,
  };
  /** What was smashed last. */
  eggDrwaOperate: pbEggDrawOperate | null = null;
  /**
   * True while the hammer swings, so that a second tap can't start another smash.
   */
  private _isPlayEff = false;
  /** An egg cracks before the player's eyes. */
  private readonly _cracked = new HeldResult();

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, jindan2UI);
  }

  protected override initManager(): void {
    super.initManager();
    // The dots must follow the bag even while the panel is closed, but `refreshCost` writes to its
    // nodes and so is followed separately.
    this.follow({ '28.220': this._told, '28.221': this._answered, itemCmdUpdateBagItem: this.checkTip });
    this.followOpen({ itemCmdUpdateBagItem: this.refreshCost });
  }

  private _told(info: pbEggDrawSync): void {
    // Compared before the new state replaces the old one, since afterwards both rounds would be
    // the same.
    const isNext = info.round !== this.eggDrawInfo.round;
    this.eggDrawInfo = info;
    if (this.isOpen) {
      this.renderPanel();
      if (isNext) this._revealPrize();
    }
    this.checkTip();
  }

  private _answered(answer: pbEggDrawOperate): void {
    SendMsgTools.msgByOper('28.221', answer.ret);
    // A nonzero `ret` is a refusal, and answers to the other operations have no egg to open.
    if (answer.ret || answer.operate !== EggAsk.SMASH) return;
    this.eggDrwaOperate = answer;
    // Releases what an earlier smash may still hold, before the new prizes take its place.
    this._cracked.show();
    // Must come before `hold`, because `refreshList` does nothing while prizes are held.
    if (this.isOpen) this.refreshList(answer.prizes.map(({ pos }) => pos));
    const prizes = answer.prizes.flatMap(({ prize }) => prize ?? []);
    this._cracked.hold(prizes, () => {
      if (this.isOpen) this.refreshList();
      ItemGetPanel.showPanel(prizes);
    });
    // With the panel closed no egg cracks, so nothing else would release the prizes.
    if (!this.isOpen) this.showItemPanel();
  }

  // --- How it stands
  private get _rows(): readonly GoldEggNewTpl[] {
    return GoldEggNewTpl.getListByMainId(this.Master.getSubID(this.MAIN_TYPE, this.SUB_TYPE));
  }
  getRoundMax(): number {
    // The 0 keeps the result from being -Infinity when there are no rows.
    return Math.max(0, ...this._rows.map(({ round }) => round));
  }
  /**
   * Compares counts only, so it relies on `outerawards` naming each claimed line once.
   */
  isRecAllOuter(): boolean {
    return this.eggDrawInfo.outerawards.length === LINES.length;
  }
  /** All of the eggs, and all around them. */
  private get _isOver(): boolean {
    return isCleared(this.eggDrawInfo) && this.isRecAllOuter();
  }
  private get _isLast(): boolean {
    return this.eggDrawInfo.round >= this.getRoundMax();
  }
  private get _held(): number {
    return QueryTools.getItemCountByID(this.eggDrawInfo.itemid);
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    const { btnOdds, imgNextTip, imgOneKeyTip, imgSmashEggsTip } = this._ui;
    btnOdds.odds = () => ({ chances: EggPrizeTpl.chances });
    RDBinder.bindRD(imgSmashEggsTip, RDType.GOLDEGG_NEW);
    RDBinder.bindRD(imgOneKeyTip, RDType.GOLDEGGONEKEY_NEW);
    RDBinder.bindRD(imgNextTip, RDType.GOLDEGGNEXT_NEW);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.refreshRoundList();
    this._revealPrize();
  }

  /** The next one on the track of rounds. */
  private _revealPrize(): void {
    const { listRwd } = this._ui;
    const next = listRwd.array.findIndex(({ isRec }) => !isRec);
    UITools.reveal(listRwd, next);
  }

  protected override afterClose(): void {
    // The panel can close in the middle of a swing. If the flag stayed set, `playEffect` would
    // answer BUSY after the next opening.
    this._isPlayEff = false;
    this._effect.skEff = null;
    this._ui.effBox.visible = false;
    this.showItemPanel();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _ui } = this;
    if (target === _ui.btnSmashEggs) this.playEffect();
    else if (target === _ui.btnOneKey) this._operate(EggAsk.ALL_LINES);
    else if (target === _ui.btnNext) this._operate(EggAsk.NEXT);
    else if (target === _ui.btnCusIntro) IntroPanel.getMe().showIntro(RULES);
  }

  private _operate(operate: number): void {
    this.sendRpcNotice('28.221', { operate });
  }

  private get _effect(): EffBox {
    return this._ui.effBox.getComponent(EffBox);
  }

  /** The hammer swings, then the server says which egg it has hit. */
  playEffect(): void {
    const { cost, freetimes, itemid, smashnum } = this.eggDrawInfo;
    // Busy covers both halves of a smash, the swing and the crack. The hammers are counted only
    // when no free smash is left: at a cost of 1 and a `smashnum` of 5, holding 4 is too few.
    if (this._isPlayEff || this._cracked.isHeld) SendMsgTools.msgByID(BUSY);
    else if (!freetimes && this._held < cost * smashnum) {
      SendMsgTools.msgByID(SHORT);
      leadToMore(itemid);
    } else {
      this._isPlayEff = true;
      this._ui.effBox.visible = true;
      this._effect.playOnce('texiao', null, () => {
        this._ui.effBox.visible = this._isPlayEff = false;
        this._operate(EggAsk.SMASH);
      });
    }
  }

  /** The egg has cracked. */
  showItemPanel(): void {
    this._cracked.show();
  }

  // --- What it shows
  protected override renderPanel(): void {
    this.refreshCost();
    this.refreshList();
    this.refreshOuterAward();
    this.refreshRoundList();
  }

  refreshCost(): void {
    const { _isLast, _isOver, _ui, eggDrawInfo: info } = this;
    const isFree = info.freetimes > 0;
    const isAll = isCleared(info);
    _ui.labCurRev.text = `${info.round}`;
    _ui.labTotalRev.text = `/${this.getRoundMax()}`;
    _ui.itemCount.text = `${this._held}`;
    if (info.itemid) _ui.listCost.setItem({ type: info.itemid, value: info.smashnum * info.cost });
    _ui.listCost.visible = !isFree && !isAll;
    _ui.labFree.visible = isFree && !isAll;
    // One of three buttons shows: smashing while eggs are left, claiming all lines once the board
    // is cleared, and the next round when the lines are claimed too. In the last round that third
    // button stays, disabled, and says that all is done.
    _ui.btnSmashEggs.visible = !isAll;
    _ui.btnOneKey.visible = isAll && !_isOver;
    _ui.btnNext.visible = _isOver;
    _ui.btnNext.disabled = _isLast;
    _ui.btnNext.label = _isLast ? StrTools.toStr(ALL_DONE) : NEXT_ROUND;
  }

  /** Those of `cracks` open before the player's eyes, and nothing else changes meanwhile. */
  refreshList(cracks: readonly number[] = []): void {
    // A '28.220' may arrive during the crack. Setting the data of a cell again would settle it at
    // once and cut its animation short.
    if (this._cracked.isHeld) return;
    const { eggs } = this.eggDrawInfo;
    this._ui.listEgg.array = Array.from({ length: EGGS }, (_, index): EggValue => {
      // `eggs` is looked up by `pos`, which counts from 0, so an egg without an entry is drawn
      // whole.
      const prize = eggs.find(({ pos }) => pos === index)?.prize;
      return {
        awarType: EGG,
        index,
        awardInfo: prize ? entryOf(prize) : null,
        isRecAward: !!prize,
        isPlayEff: cracks.includes(index),
      };
    });
  }

  refreshOuterAward(): void {
    const { eggDrawInfo: info } = this;
    const row = this._rows.find(({ round }) => round === info.round);
    for (const index of LINES.keys()) {
      const box = UITools.getFirstChildByName(this._ui, `${index}`, GoldEggNewBox);
      const prize = row?.outerAward[index];
      // A line without a node or without a prize in this round's row is left as it is.
      if (!box || !prize) continue;
      const isRecAward = info.outerawards.includes(index);
      const isCanRec = waitsInLine(info, index);
      box.dataSource = { awarType: LINE_PRIZE, index, awardInfo: prize as GridEntry, isRecAward, isCanRec };
    }
  }

  refreshRoundList(): void {
    const { eggDrawInfo: info } = this;
    this._ui.listRwd.array = trackOf(this._rows, info).map(({ part, row: tpl }) => ({
      tpl,
      part,
      awardInfo: tpl.roundPrize,
      isRec: info.roundawards.includes(tpl.round),
      isRdTip: waitsForRound(info, tpl.round),
    }));
  }

  // --- Red dots
  private get _canSmash(): boolean {
    const { cost, freetimes, itemid, smashnum } = this.eggDrawInfo;
    // Without the check of `itemid`, the state before the first message would pass, as holding 0
    // is enough for a cost of 0.
    return !!itemid && !isCleared(this.eggDrawInfo) && (freetimes > 0 || this._held >= cost * smashnum);
  }
  private get _isFree(): boolean {
    return this._canSmash && this.eggDrawInfo.freetimes > 0;
  }

  get rdTip(): boolean {
    const { eggDrawInfo: info } = this;
    // The next round counts as waiting only if there is one.
    const waits = LINES.some((_, line) => waitsInLine(info, line)) || (this._isOver && !this._isLast);
    return waits || this._isFree || trackOf(this._rows, info).some(({ row }) => waitsForRound(info, row.round));
  }

  protected override checkTip(): void {
    const { _isOver } = this;
    // Only a free smash lights this dot by itself. Having enough hammers merely goes to `invite`.
    RDBinder.sendTip(this, RDType.GOLDEGG_NEW, this._isFree);
    RDBinder.invite(this, RDType.GOLDEGG_NEW, this._canSmash);
    RDBinder.sendTip(this, RDType.GOLDEGGONEKEY_NEW, isCleared(this.eggDrawInfo) && !_isOver);
    RDBinder.sendTip(this, RDType.GOLDEGGNEXT_NEW, _isOver && !this._isLast);
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.rdTip, this._canSmash);
  }
}

/**
 * The methods above read these constants only when they are called, after the module has loaded,
 * so they may stand below the class.
 */
const NEXT_ROUND = '下一轮';
const entryOf = ({ itemcount, itemid }: stBaseItemInfo): GridEntry =>
  ({ dwBaseId: itemid, dwCount: Number(itemcount) }) as GridEntry;
