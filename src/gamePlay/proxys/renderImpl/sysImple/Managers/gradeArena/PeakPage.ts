/*
 * Shows how far the knockout has come and counts down to its next change. Each render sets
 * lanterns and texts afresh from one message, then starts the timer on the time left until the
 * message's stamp. Once the timer reports that nothing is left, the callback given to the
 * constructor runs. Nothing is kept between renders but the timer, which rest stops.
 */
import { StrTools, TimerCountMode, TimerServer } from '#game';
import type { CenterArenaPeakMain } from '#netData';
import type { juezhanchongtianzhuUI } from '#views';
import { hasNextRound, PEAK_STATUS, ROUND_STATUS } from './gradeRules';
import { isGameOver, roundName, shownRound, stageName } from './peakView';
import { restUntil } from './seasonClock';

const texts = {
  over: 1664, // 本届比赛已结束
  prepares: 1666, // 备战中
  fights: 1651, // 比赛期间无法调整阵容
} as const;
const PEAK = '巅峰赛';

/** The peak's page: lanterns on the way to the summit, and when it goes on. */
export class PeakPage {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hourhour]:[mm]:[ss]');

  /** `goesOn` is called when the time is up. */
  constructor(
    private readonly _ui: juezhanchongtianzhuUI,
    goesOn: () => void,
  ) {
    this._timer.timerListener = (rest, text) => {
      _ui.countDownTime.text = rest > 0 ? text : '';
      if (rest <= 0) goesOn();
    };
  }

  render(data: CenterArenaPeakMain): void {
    const { _ui } = this;
    const { hasFight, nextStamp, peakRound, peakStatu, roundStatu } = data;
    const [stage, round] = shownRound(data);
    const isOver = isGameOver(data);
    const rests = roundStatu === ROUND_STATUS.NONE || roundStatu === ROUND_STATUS.END;
    // The final stage has two rounds, so this holds from its round 2 on; in round 1 the label
    // still points to the next bets.
    const isLast = peakStatu === PEAK_STATUS.FIGHT_FINAL && !hasNextRound(peakStatu, peakRound);
    const isFought = roundStatu === ROUND_STATUS.FIGHTHING;
    // FIGHT_FINAL is 4, the index of the last lantern, so all five burn once it is over; at NONE,
    // which is 0, only the first does.
    this._light(isOver ? PEAK_STATUS.FIGHT_FINAL : peakStatu);
    _ui.imgGrade.text = stageName(stage) || PEAK;
    _ui.imgRound.text = roundName(round);
    _ui.imgRound.visible = peakStatu !== PEAK_STATUS.NONE && !isOver;
    _ui.labRise.visible = rests;
    _ui.labRise.text = isOver ? '下一季还有' : isLast ? '收场还有' : '开放竞猜还有';
    _ui.boxInfo.visible = !rests;
    const pause = peakStatu === PEAK_STATUS.NONE ? '尚未开赛' : '本轮已分胜负';
    const phase = isOver ? texts.over : isFought ? texts.fights : texts.prepares;
    _ui.labTime.text = rests && !isOver ? pause : StrTools.getLocalText(phase);
    _ui.imgTipRace.visible = hasFight && roundStatu === ROUND_STATUS.PREPARE;
    // Cleared first, or the text of the former countdown would stand until the timer reports
    // again.
    _ui.countDownTime.text = '';
    this._timer.startLeft(restUntil(nextStamp));
  }

  rest(): void {
    this._timer.stopCount();
  }

  /** All lanterns up to a stage. */
  private _light(stage: number): void {
    const { img0, img1, img2, img3, img4 } = this._ui;
    for (const [i, lamp] of [img0, img1, img2, img3, img4].entries())
      lamp.skin = `ui/arena/matchLamp${i <= stage ? 'On' : 'Off'}.webp`;
  }
}
