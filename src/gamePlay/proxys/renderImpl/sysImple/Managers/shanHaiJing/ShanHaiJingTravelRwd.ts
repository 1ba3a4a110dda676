/*
 * Shows the outcome and rewards of one event and closes by itself after a countdown. openWithInfo
 * stores the result before opening, as afterOpen draws from it. Closing does more than tidy up: it
 * ends the travel, which lets a parked sync through, and then looks for a chapter to announce.
 * Until then syncs stay parked.
 */
import type { ItemRecord, SkEffect } from '#game';
import {
  CoinType,
  GamePlayTpl,
  ManagerBase,
  ResGetTools,
  StrTools,
  SysRef,
  TimerCountMode,
  TimerServer,
  UIStage,
  UITools,
} from '#game';
import { shanhaijing8UI } from '#views';
import { ENERGY, ENERGY_A_TRAVEL } from './seasRules';
import { EVENT_TYPE } from './tpl/ShanHaiJingEventTpl';
import type { ShanHaiJingEventVO } from './vo/ShanHaiJingEventVO';

interface TravelResult {
  readonly rewards: readonly ItemRecord[];
  readonly win: boolean;
  readonly event: ShanHaiJingEventVO;
}

const effects = { win: '1329', lose: '1390' };
/** By the kind of event: its own words tell of a victory. */
const lost: Readonly<Record<number, string>> = {
  [EVENT_TYPE.BeastAttack]: '它还拦在路上。换个阵容，再来会它。',
  [EVENT_TYPE.QuestionAndAnswer]: '没有全答对，谢礼也薄了些。',
};
const PLACE = 1188; // &0&　已探索&1&%
const CLOSES = 1007; // 秒后关闭
const STAYS = 10_000;
const ENDS = 500;
/** What players can ask to be reminded of: that there is energy again. */
const REMINDER = 4;

/** What a travel, a fight or a quiz has come to. */
export class ShanHaiJingTravelRwd extends ManagerBase<shanhaijing8UI> {
  private _result: TravelResult | null = null;
  private _effect: SkEffect | null = null;
  private _closes: TimerServer | null = null;

  constructor() {
    super(shanhaijing8UI);
  }

  openWithInfo(result: TravelResult): void {
    this._result = result;
    this.openMe();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UIStage.getMe().setStagePosConfig(_ui, { strict4Close: true });
    this._closes = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');
    // Runs as the countdown goes: it writes the time left and closes the panel once 500 or less
    // remains, not at 0.
    this._closes.timerListener = (rest) => {
      _ui.labCloseCD.text = TimerServer.formatSeconds(`[s]${StrTools.getLocalText(CLOSES)}`, rest);
      if (rest <= ENDS) this.closeMe();
    };
    _ui.needNum.text = `${GamePlayTpl.queryValueByID(ENERGY_A_TRAVEL)}`;
  }

  protected override afterOpen(): void {
    super.afterOpen();
    if (!this._result) return;
    const { event, rewards, win } = this._result;
    const { _ui } = this;
    const { area, first, isOver, tpl } = event;
    this._effect?.removeSelf();
    this._effect = win
      ? ResGetTools.playOpenLoopSkEffect(effects.win, _ui.eff)
      : ResGetTools.playSkEffect(_ui.eff, effects.lose, 'texiao', true);
    // The share is rounded up, so 0.333 shows as 34. Without an area the name is empty and the
    // share 0.
    _ui.labLocation.text = StrTools.getLocalText(PLACE, [
      area?.name ?? '',
      Math.ceil(100 * (area?.completedPercent ?? 0)),
    ]);
    // A loss takes its words from lost by the kind of event; a kind missing there leaves the text
    // empty.
    _ui.eventDetail.text = (win ? tpl?.eventDetail : lost[tpl?.eventType ?? 0]) ?? '';
    _ui.labPro.text = `(+${tpl?.completeValue ?? 0}%)`;
    _ui.labPro.visible = first && isOver;
    _ui.listRwd.array = [...rewards];
    UITools.shrinkList(_ui.listRwd, false);
    _ui.costIcon.skin = CoinType.getCoinIcon(ENERGY);
    _ui.btnClose.visible = true;
    this._closes!.startCount(STAYS);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._closes?.stopCount();
    this._effect?.removeSelf();
    this._effect = null;
    // The order counts: endTravel applies the parked sync, which may be what brings the news of a
    // finished chapter, and the next call announces it.
    SysRef.shanHaiJing.endTravel();
    SysRef.shanHaiJing.checkShowNewChapterUnlockAni();
    SysRef.subscribeManager.openSub(REMINDER);
  }
}
