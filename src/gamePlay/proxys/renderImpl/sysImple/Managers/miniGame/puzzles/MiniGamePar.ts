import type { Button, Label, View } from '#engine';
import { timer } from '#engine';
import { ManagerBase, SendMsgTools, StrTools, SysRef, TimerCountMode, TimerServer, UIStage } from '#game';
import { GameOverManager } from './GameOverManager';
import { MiniGameTpl } from './MiniGameTpl';

const STAGE = 179; // 关卡
/** Ms in which players see what they have done. */
const LOOK = 700;
/** The middle of "again" beside the hint. */
const BESIDE = 222;
/** The middle of "again" without a hint. */
const ALONE = 350;

/** What the scenes of all riddles have. */
export interface RiddleView extends View {
  readonly labDesc: Label;
  readonly labStage: Label;
  readonly labTime: Label;
  readonly btnRefresh: Button;
  readonly btnTip: Button;
}

/** A riddle against time: each kind says how it is set up. */
export abstract class MiniGamePar<V extends RiddleView> extends ManagerBase<V> {
  /** A stage that is played again; 0 is the one whose turn it is. */
  private _id = 0;
  private _isSolved = false;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[mm]:[ss]');

  showMe(id: number): void {
    this._id = id;
    this.openMe();
  }

  override get runsAlone(): boolean {
    return true;
  }

  get stageId(): number {
    return this._id || SysRef.miniGame.stageId;
  }

  protected get _tpl(): MiniGameTpl | null {
    return MiniGameTpl.find(this.stageId);
  }

  protected abstract initData(tpl: MiniGameTpl): void;

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { _ui } = this;
    _ui.btnTip.on('click', this, () => SendMsgTools.message(this._tpl?.tip ?? ''));
    _ui.btnRefresh.on('click', this, this._begin);
  }

  protected override afterOpen(): void {
    this._begin();
  }

  protected override afterClose(): void {
    super.afterClose();
    this.stopTime();
  }

  private _begin(): void {
    const { _tpl: tpl, _ui } = this;
    if (!tpl) return;
    this._isSolved = false;
    timer.clear(this, this.chaSuc);
    _ui.labDesc.text = tpl.desc;
    _ui.labStage.text = `${StrTools.getLocalText(STAGE)} ${tpl.passId}`;
    _ui.btnTip.visible = tpl.hidnBtn !== 'btnTip';
    _ui.btnRefresh.x = _ui.btnTip.visible ? BESIDE : ALONE;
    this.startTime(tpl.time, _ui.labTime);
    this.initData(tpl);
  }

  protected startTime(time: number, label: Label, callback = () => this.chaFail()): void {
    this._timer.timerListener = (rest, text) => {
      label.text = text;
      if (!rest) callback();
    };
    this._timer.startCount(time * 1000);
  }

  protected stopTime(): void {
    this._timer.stopCount();
  }

  /** The answer is there to be looked at, then the riddle is won. */
  protected solved(): void {
    if (this._isSolved) return;
    this._isSolved = true;
    this.stopTime();
    timer.once(LOOK, this, this.chaSuc);
  }

  /** A riddle played again gives nothing. */
  protected chaSuc(): void {
    const id = this.stageId;
    const isStory = this._id === 0;
    const rewards = isStory ? (MiniGameTpl.find(id)?.rwd ?? []) : [];
    if (isStory) SysRef.miniGame.solved(id);
    this.closeMe();
    GameOverManager.getMe().showRet(true, id, rewards);
  }

  protected chaFail(): void {
    const id = this.stageId;
    this.closeMe();
    GameOverManager.getMe().showRet(false, id);
  }
}
