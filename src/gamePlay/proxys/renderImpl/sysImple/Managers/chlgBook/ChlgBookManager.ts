/*
 * Shows the bosses of the current round and lets the player fight the next one. "9.36" brings the
 * round, the gates passed, their times and the time left; _synced stores these, restarts the
 * countdown and redraws. The list selection decides what the stage, the line-up and the records
 * show. A fight goes through chlgBookField and freezes the list until the page opens again. The
 * countdown updates the clock here and in the city, and closes the page at zero.
 */
import { localStore, Tween, timer } from '#engine';
import {
  EndTimerType,
  FuncOpenTpl,
  foesOf,
  IntroPanel,
  isWanted,
  ManagerBase,
  ModelBox,
  MyLogicData,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerCountMode,
  TimerServer,
  TplTable,
} from '#game';
import type { stSyncGuoguanzhanjiangData } from '#netData';
import { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { guoguanzhanjiangUI } from '#views';
import { ChlgBookFmtTip } from './ChlgBookFmtTip';
import { ChlgBookTpl } from './ChlgBookTpl';
import type { BossEntry } from './ChlgBossCell';

const FUNCTION = 54;
const RULES = 1035; // 1. 每一轮有几关，逐关击败守关的首领，每关首次通过都有奖励。 2. 前几关通得…
const CHALLENGE = 1517; // 挑战
const ENDED = 64906000; // &0&已结束
/** The button of the city. */
const ENTRY = 13;
const MINUTE = 60_000;
const HURRY = '#cf4343';
const CALM = '#2cb48b';
/** Ms between two taps that count. */
const TAP_PAUSE = 300;
/** Ms in which the page darkens. */
const DIM = 500;
/** Ms in which the next one appears. */
const REVEAL = 2500;

/** A pass with gate after gate, open for some days: the bosses in it are beaten in their order. */
export class ChlgBookManager extends ManagerBase<guoguanzhanjiangUI> {
  static override readonly FUN_ID = FUNCTION;
  private _round = 0;
  /** Gates passed. */
  private _chapter = 0;
  /** When each gate was passed, in seconds. */
  private _logs = new Map<number, number>();
  /**
   * Start of the round in seconds, the point from which the times in _logs are measured.
   */
  private _beginSec = 0;
  /** A battle is on: the list stays as it is until the player comes back. */
  private _renderAsync = false;
  private _showIcon = false;
  /** What is left of the round, in ms and as text. */
  private _rest: readonly [number, string] = [0, ''];
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');

  constructor() {
    super(guoguanzhanjiangUI);
    this._timer.timerListener = (time, text) => this.loop(time, text);
  }

  protected override initManager(): void {
    this.follow({
      '9.36': this._synced,
      '9.38': ({ logs }) => isWanted('9.38', SysRef.chlgBookRecsTip) && SysRef.chlgBookRecsTip.open({ logs }),
      funcConditionInited: this.checkTip,
      masterLevelChange: this.checkTip,
    });
  }

  /**
   * The page stays shut if chlgBookField takes over the opening or the function is still locked.
   * Round 0 means that no pass is running, and the player is told so.
   */
  override beforeOpen(): boolean {
    if (SysRef.chlgBookField.openByCombating() || !SysRef.funcopenManager.panelCanOpen(FUNCTION)) return false;
    if (!this._round) SendMsgTools.messageLocalText(ENDED, [FuncOpenTpl.queryByID(FUNCTION)!.funcName]);
    return this._round > 0;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnChlg.on('click', this, this._challenge);
    _ui.btnFmt.on('click', this, () => {
      const boss = this._selected;
      if (boss) ChlgBookFmtTip.getMe().open({ cards: foesOf(boss.tpl.mapID).seats });
    });
    _ui.btnRecs.on('click', this, () => {
      const boss = this._selected;
      // The number of the gate travels in the field called round.
      if (boss) this.sendRpcNotice('9.38', { logs: [{ round: boss.tpl.chapter }] });
    });
    _ui.listItems.on('select', this, this._renderStage);
    _ui.listItems.scrollBar.on('change', this, this._renderArrows);
    // The mask lies over the page and must let taps through; only _reveal makes it catch them for
    // a while.
    _ui.imgMask.mouseEnabled = false;
  }

  /** Back to the boss that the player has looked at. */
  override wayBack(): () => boolean {
    // Read now, while the list still has the player's selection. It is set again only after the
    // page has opened, because afterOpen selects the next gate by itself.
    const shown = this._ui.listItems.selectedIndex;
    const open = super.wayBack();
    return () => {
      const opens = open?.() ?? false;
      if (opens && this.isOpen) this._ui.listItems.selectedIndex = shown;
      return opens;
    };
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // The player is back, so the list may change again. This and the rows come before the
    // selection, which needs the new length.
    this._renderAsync = false;
    if (this._hasHidden) this._reveal();
    this._renderBosses();
    const { listItems } = this._ui;
    const last = listItems.array.length - 1;
    // Rows count from 0 and gates from 1, so the number passed is the index of the next gate:
    // after 3 gates, index 3 is gate 4. With all 8 of 8 passed, the last row, 7, is taken.
    listItems.selectedIndex = Math.min(this._chapter, last);
    listItems.scrollTo(Math.min(this._chapter, last));
    // Drawn directly, so the stage is right even if the index did not change and no select event
    // came.
    this._renderStage();
    this._renderTime();
  }

  private get _rows(): readonly ChlgBookTpl[] {
    return TplTable.getTbl(ChlgBookTpl).getTplInfo(0, { round: this._round }).list;
  }

  /**
   * Null for an empty list or no selection, which callers have to check.
   */
  private get _selected(): BossEntry | null {
    const { array, selectedIndex } = this._ui.listItems;
    return array[selectedIndex] ?? null;
  }

  /** Whoever was quick enough at one gate finds another. */
  private get _hasHidden(): boolean {
    const row = this._rows.findLast(({ isHidden }) => isHidden);
    const passed = row && this._logs.get(row.hideBossChapter);
    // The limit counts from the start of the round and is inclusive. With a start at 1000 and a
    // limit of 3600, a gate passed at 4600 still opens the hidden one, at 4601 no longer. A gate
    // that was never passed has no time and opens nothing.
    return row !== undefined && passed !== undefined && passed - this._beginSec <= row.hideBossEndTime;
  }

  private _synced({ beginSec, info, logs, secVal }: stSyncGuoguanzhanjiangData): void {
    // Without info there is no pass: round 0 keeps beforeOpen from opening the page.
    this._round = info?.itemid ?? 0;
    this._chapter = Number(info?.itemcount ?? 0);
    this._logs = new Map(logs.map(({ itemcount, itemid }) => [itemid, Number(itemcount)]));
    this._beginSec = beginSec;
    // The server counts in seconds, the timer in ms.
    this._timer.startCount(secVal * 1000);
    // During a battle the rows stay as they are, and afterOpen rebuilds them. The stage is still
    // drawn, so its button follows the new progress.
    if (!this._renderAsync) this._renderBosses();
    this._renderStage();
    this.checkTip();
  }

  private _renderBosses(): void {
    if (!this.isOpen) return;
    // A hidden gate is left out entirely until it is earned, so the list doesn't hint at it.
    const rows = this._rows.filter(({ isHidden }) => !isHidden || this._hasHidden);
    this._ui.listItems.array = rows.map((tpl) => ({ tpl, passed: this._chapter }));
    this._ui.labRound.text = rows[0]?.roundName ?? '';
    this._renderArrows();
  }

  private _renderArrows(): void {
    const { boxArrow, imgNext, imgPrev, listItems } = this._ui;
    const { max, value } = listItems.scrollBar;
    boxArrow.visible = listItems.array.length >= listItems.repeatX;
    imgNext.visible = value < max;
    imgPrev.visible = value > 0;
  }

  private _renderStage(): void {
    if (!this.isOpen) return;
    const boss = this._selected;
    if (!boss) return;
    const { boxModel, btnChlg, imgHidden, labCP, labName, listRwds } = this._ui;
    const { bossID, chapter, cp, isHidden, nameBoss, rwds } = boss.tpl;
    listRwds.array = rwds.map((ctn) => ({ ctn }));
    // Only the next gate can be fought. After 3 gates, gate 4 is open, gate 2 reads as cleared,
    // and gate 6 has the challenge label but is disabled.
    btnChlg.disabled = chapter !== this._chapter + 1;
    btnChlg.label = StrTools.getLocalText(chapter <= this._chapter ? Texts.CLEARED : CHALLENGE);
    labName.text = nameBoss;
    labCP.text = StrTools.getCpStr(cp);
    boxModel.getComponent(ModelBox).show(TplTable.getTbl(MonsterTpl).getTplInfo(bossID)?.uiModel ?? '');
    imgHidden.visible = isHidden;
  }

  private _challenge(): void {
    const { btnChlg } = this._ui;
    SysRef.chlgBookField.challenge(() => this.sendRpcNotice('9.37'));
    this._renderAsync = true;
    // Blocks a second tap for a moment, so that one press doesn't ask for two battles.
    btnChlg.mouseEnabled = false;
    timer.once(TAP_PAUSE, this, () => {
      btnChlg.mouseEnabled = true;
    });
  }

  /** The hidden gate shows itself once a round. */
  private _reveal(): void {
    // Kept on the device by round and role. It is written before the effect starts, so a page
    // closed halfway doesn't play it again.
    const key = `Chlg${this._round}${MyLogicData.roleOnlyId}`;
    if (localStore.get(key)) return;
    localStore.set(key, '1');
    const { boxEff, imgMask } = this._ui;
    imgMask.mouseEnabled = true;
    imgMask.alpha = 0;
    Tween.to(imgMask, { alpha: 1 }, DIM, { coverBefore: true });
    ResGetTools.playSkEffect(boxEff, '1190');
    timer.once(REVEAL, this, () => {
      // The tween is stopped first, as it could otherwise still write to alpha after the reset.
      Tween.clearAll(imgMask);
      imgMask.alpha = 0;
      imgMask.mouseEnabled = false;
    });
  }

  /**
   * Runs on each tick of the countdown. At zero it stops the timer, removes the city button and
   * closes the page; clearing _showIcon lets checkTip bring the button back for a later round.
   */
  private loop(time: number, text: string): void {
    const isOver = time <= 0;
    if (isOver) {
      this._timer.stopCount();
      this._showIcon = false;
      SysRef.actEntranceManager.setBtnState(ENTRY, false, this);
      this.closeMe();
    }
    // Kept in a field so that afterOpen can show the time without waiting for the next tick.
    this._rest = [time, isOver ? StrTools.getLocalText(Texts.OVER) : text];
    SysRef.actEntranceManager.setEndTime(EndTimerType.CHLG_BOOK, this._rest[1]);
    this._renderTime();
  }

  private _renderTime(): void {
    if (!this.isOpen) return;
    const [time, text] = this._rest;
    this._ui.labTime.text = text;
    // The last minute is red: 59999 ms is hurry, 60000 is still calm.
    this._ui.labTime.color = time < MINUTE ? HURRY : CALM;
  }

  /** The way in, until the whole pass is behind the player. */
  checkTip(): void {
    if (this._showIcon) return;
    const last = TplTable.getTbl(ChlgBookTpl).getFlattenList().at(-1);
    const isDone = last?.round === this._round && last.chapter === this._chapter;
    this._showIcon = this._round > 0 && !isDone && SysRef.funcopenManager.sysAvailable(FUNCTION);
    SysRef.actEntranceManager.setBtnState(ENTRY, this._showIcon, this);
  }
}
