/*
 * Shows whether red packets are falling, counts down to the next change and lets the player join.
 * The server's "28.138" brings which rains were taken, while the clock and `rainTimes` decide what
 * is on now. `renderTime` settles that, starts the timer and updates the button; when the timer
 * runs out, it is called again. The catching itself is left to `HongbaoAni`, which gets its
 * settings from here.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager, SkEffect } from '#game';
import {
  ActivityImpl,
  GamePlayTpl,
  RDBinder,
  ResGetTools,
  SendMsgTools,
  StrTools,
  Texts,
  Time,
  TimerCountMode,
  TimerDisMode,
  TimerServer,
} from '#game';
import type { stHongBaoComeSync } from '#netData';
import { huodongzi23UI } from '#views';
import { HongbaoAni } from './HongbaoAni';
import type { Rain } from './rainTimes';
import { bitOf, DAY, rainAt, rainTimes } from './rainTimes';

const RAINS = 567; // 红包雨进行中
const NEXT = 568; // 距离下一场
const WHITE = '#ffffff';
const PALE = '#fcdd7e';
const GLOW = '1171';
const { DISMODE_CHINESE_DAY_HOUR1, DISMODE_CHINESE_HOUR_MM5, DISMODE_CHINESE_MM_SS5, DISMODE_CHINESE_SS1 } =
  TimerDisMode;

/** Twice a day red packets rain, for who comes and catches them. */
export class HongbaoManager extends ActivityImpl<huodongzi23UI> {
  private _playerInfo: stHongBaoComeSync | null = null;
  private _rain: Rain | null = null;
  private _skeff: SkEffect | null = null;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, huodongzi23UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({
      '28.138': this._synced,
      // What was left from a rain may have been paid at another device.
      '28.137': ({ errcode, step }) => errcode && !step && SendMsgTools.msgByOper('28.137', errcode),
    });
  }

  private _synced(state: stHongBaoComeSync): void {
    this._playerInfo = state;
    RDBinder.sendTip(this.Master, this.Master.RdType, state.hasdot);
    // While it still rains, who was interrupted can begin anew and catch more.
    if (!state.hasdot) HongbaoAni.getMe().claimLeft();
    // It may have begun or ended while nobody counted.
    if (this.isOpen) this.renderTime();
  }

  // --- The panel
  protected override initPanel(): void {
    super.initPanel();
    this._timer.timerListener = (rest) => this.loop(rest);
    this._ui.boxJIhuoEff.on('click', this, this.onClick);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._timer.stopCount();
    // Forgotten, so that opening the panel again during a rain counts as a fresh start and lights
    // the glow.
    this._rain = null;
    this._skeff?.dispose();
    this._skeff = null;
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnPlay) this.onClick();
  }

  onClick(): void {
    // Only asks to begin. If the server agrees, `HongbaoAni` opens itself on the answer; an error
    // is shown by the handler above.
    this.sendRpcNotice('28.137', { step: false });
  }

  protected override renderPanel(): void {
    const { _ui } = this;
    // The first entry is the length in seconds, the others are goals: 20, 10, 25 means 20 seconds
    // with gifts at 10 and 25. `HongbaoAni` looks for the first goal above the count, so they must
    // ascend.
    const [lasts = 0, ...goals] = this._subTpls.map(({ param1 }) => param1);
    Object.assign(HongbaoAni.getMe(), { QJHbEndTime: lasts, goals });
    _ui.htmlStr.innerHTML = StrTools.formatHTML(this._mainTpl?.desc ?? '');
  }

  /** What the sky does now, and for how long. */
  protected override renderTime(): void {
    const { _ui } = this;
    const { hour, minute, second } = Time.now;
    const now = 3600 * hour + 60 * minute + second;
    const before = this._rain;
    const rain = rainAt(now, rainTimes(GamePlayTpl.queryValueByID));
    this._rain = rain;
    const rest = 1000 * (rain.until - now);
    // Where the activity ends no later than the present stretch, there is nothing more to count
    // down to. With two hours until the change but one hour of activity left, it shows as over.
    const isOver = this.restTime <= rest;
    _ui.labStr.color = isOver ? PALE : WHITE;
    if (isOver) {
      _ui.labStr.text = StrTools.getLocalText(Texts.OVER);
      _ui.labTimer.text = '';
      this._timer.stopCount();
    } else {
      _ui.labStr.text = rain.isOn ? `${StrTools.getLocalText(RAINS)}:` : StrTools.getLocalText(NEXT);
      if (rain.isOn && !before?.isOn) this._light();
      this._timer.startCount(rest);
    }
    this.renderBtnState();
  }

  /** The first packets are falling. */
  private _light(): void {
    const { boxJIhuoEff } = this._ui;
    this._skeff?.dispose();
    this._skeff = ResGetTools.playSkEffect(boxJIhuoEff, GLOW, 'show', false, 0, true, () => {
      // The glow goes on in a loop after its entrance. If the panel was closed meanwhile, none is
      // started, as `afterClose` has already run and wouldn't dispose of it.
      this._skeff = this.isOpen ? ResGetTools.playSkEffect(boxJIhuoEff, GLOW, 'loop', true) : null;
    });
  }

  loop(rest: number): void {
    this._ui.labTimer.text = TimerServer.formatByMiniSec(formatFor(rest), rest, true);
    if (!rest) this.renderTime();
  }

  renderBtnState(): void {
    const { _playerInfo, _rain: rain, _ui } = this;
    if (!rain) return;
    const isTaken = ((_playerInfo?.getlog ?? 0) & bitOf(rain)) !== 0;
    // During a rain the button works even if this one was taken, so an interrupted player can
    // begin anew. Between rains it is grey, but disabled only if the bit is set.
    _ui.btnPlay.disabled = !rain.isOn && isTaken;
    _ui.btnPlay.gray = !rain.isOn;
    _ui.btnPlay.label = rain.isOn ? '接红包' : '还没到时辰';
    _ui.boxJIhuoEff.visible = rain.isOn && !isTaken;
  }
}

/**
 * Limits are exclusive: exactly one hour left is already shown in minutes and seconds, exactly one
 * minute in seconds.
 */
function formatFor(rest: number): string {
  if (!rest) return '';
  if (rest > 1000 * DAY) return DISMODE_CHINESE_DAY_HOUR1;
  if (rest > TimerServer.oneHour) return DISMODE_CHINESE_HOUR_MM5;
  return rest > TimerServer.oneMinute ? DISMODE_CHINESE_MM_SS5 : DISMODE_CHINESE_SS1;
}
