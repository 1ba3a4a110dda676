/*
 * Shows the result of a small game over the stage and hands control back when it closes. showPanel
 * keeps the outcome and the score in fields, afterOpen reads them to fill the texts and start the
 * animations, and afterClose stops the burst and then calls the handler that came with the score.
 */
import { Ease, Tween } from '#engine';
import { EventSoundRes, FeatureTool, ManagerBase, ModelBox, SysRef, TimerServer, turnBurst, UIStage } from '#game';
import { xiaoyouxi2UI } from '#views';

/** How a level ended. */
export const Finish = { FAIL: '0', SUCCESS: '1', PING: '2' } as const;
type Finish = (typeof Finish)[keyof typeof Finish];

interface Score {
  readonly killValue: number;
  /** Ms. */
  readonly useTimeValue: number;
  readonly scoreValue: number;
  /** How far the player came, from `min` to `max`. */
  readonly min: number;
  readonly max: number;
  readonly value: number;
  readonly closeHandler?: () => void;
}

const titles: Readonly<Record<Finish, string>> = { 0: '再来过', 1: '过关', 2: '打平' };
const words: Readonly<Record<Finish, string>> = { 0: '走到这儿，记下了', 1: '一个不剩', 2: '谁也没让谁' };
/** Ms in which the bar fills. */
const FILL = 300;

/** The score of a small game; any tap leaves it. */
export class MGChlgFinishPanel extends ManagerBase<xiaoyouxi2UI> {
  private _type: Finish = Finish.SUCCESS;
  private _info: Score | null = null;

  constructor() {
    super(xiaoyouxi2UI);
  }

  /**
   * The fields are set before openMe because afterOpen draws from them.
   */
  showPanel(type: Finish, info: Score): void {
    this._type = type;
    this._info = info;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.on('click', this, this.closeMe);
    this._ui.player.getComponent(ModelBox).show(FeatureTool.myModelID);
  }

  protected override afterOpen(): void {
    // Without a score everything counts as zero, which also leaves the bar full.
    const { killValue = 0, max = 0, min = 0, scoreValue = 0, useTimeValue = 0, value = 0 } = this._info ?? {};
    const { _ui } = this;
    _ui.labTitle.text = titles[this._type];
    _ui.killValue.text = `${killValue}`;
    _ui.useTimeValue.text = TimerServer.formatByMiniSec('[mm]:[ss]', useTimeValue, true);
    _ui.scoreValue.text = `${scoreValue}`;
    _ui.labWay.text = words[this._type];
    _ui.barWay.value = 0;
    // The bar runs from empty to the share of the way covered: min 20, max 60 and value 30 fill a
    // quarter. When max is not above min it fills whole, which avoids dividing by zero.
    Tween.to(_ui.barWay, { value: max > min ? (value - min) / (max - min) : 1 }, FILL, { ease: Ease.quadOut });
    _ui.imgBurst.visible = this._type === Finish.SUCCESS;
    turnBurst(_ui.imgBurst);
    SysRef.soundCtrl.playEffectSound(EventSoundRes.SUCCESS);
  }

  protected override afterClose(): void {
    super.afterClose();
    // The burst's tweens would otherwise run on after the panel has closed.
    Tween.clearAll(this._ui.imgBurst);
    this._info?.closeHandler?.();
  }
}
