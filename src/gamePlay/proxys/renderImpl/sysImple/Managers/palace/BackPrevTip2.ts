import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { TimerCountMode } from '#src/game/orv/render/sysTools/utils/timer/TimerCountMode';
import { TimerServer } from '#src/game/orv/render/sysTools/utils/timer/TimerServer';
import { yingxiongshendian2UI } from '#views';
import { ItemTool } from '../item/ItemTool';
import { showReturns } from '../item/showReturns';
import { TipsBase } from '../tips/TipsBase';

interface BackQuestion {
  /** What comes back, in any form that the server has for items. */
  readonly items: readonly object[];
  readonly title?: string;
  readonly desc?: string;
  readonly doneText?: string;
  /** The localized text on the button, where `doneText` isn't given. */
  readonly id?: number;
  /** Seconds in which it can't be confirmed yet. */
  readonly countdown?: number;
  readonly cb?: (() => void) | null;
  /** It is about all heroes, not about some that were chosen. */
  readonly all?: boolean;
  readonly backs?: readonly number[];
}

const CHOSEN = 1140; // 回退后，所选的英雄会离开。 换回以下材料：
const ALL = 1141; // 闲置的4星英雄会离开，各阵营留5位。 预计换回以下材料：
const TAKE = 21;
const TICK = 100;

/** Shows what comes back and asks for the last word. */
export class BackPrevTip2 extends TipsBase<yingxiongshendian2UI, BackQuestion> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_FORWARD, true, '');

  constructor() {
    super(yingxiongshendian2UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    for (const button of [_ui.btnClose, _ui.btnCancel]) button.on('click', this, this.closeMe);
    _ui.btnDone.on('click', this, this._confirm);
    this._timer.timerListener = (passed) => this._wait(passed);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._timer.stopCount();
    this._wait(0);
    if (this._info.countdown) this._timer.startCount(0, 0, TICK);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
  }

  protected override renderInfo(): void {
    const { _info: info, _ui } = this;
    _ui.labTitle.text = info.title ?? `${_ui.labTitle.ui.text}`;
    _ui.htmlDesc.innerHTML = info.desc ?? StrTools.formatHTMLById(info.all ? ALL : CHOSEN);
    showReturns(_ui, ItemTool.srv2Client(info.items));
  }

  protected override refresh(): void {}

  private _wait(passed: number): void {
    const { countdown = 0, doneText, id = TAKE } = this._info;
    const { btnDone } = this._ui;
    const rest = Math.ceil((countdown * 1000 - passed) / 1000);
    btnDone.disabled = rest > 0;
    btnDone.label = (doneText ?? StrTools.getLocalText(id)) + (rest > 0 ? `${`${rest}`.padStart(2, '0')}s` : '');
    if (rest <= 0) this._timer.stopCount();
  }

  private _confirm(): void {
    const { cb } = this._info;
    // A second tap confirms nothing more.
    this._info = { ...this._info, cb: null };
    this.closeMe();
    cb?.();
  }
}
