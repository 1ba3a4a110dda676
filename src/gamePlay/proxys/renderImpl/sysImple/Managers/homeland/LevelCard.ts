import { GamePlayTpl, StrTools, SysRef, TimerCountMode, TimerServer } from '#game';
import type { jiayuan2UI } from '#views';
import type { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandTools } from './HomeLandTools';

/** Seconds below which building ends for free. */
const FREE = 1351; // 家园剩余多少秒内可以免费完成

/** The next level of a building: what it takes and brings, or how long it still takes. */
export class LevelCard {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor(private readonly _ui: jiayuan2UI) {}

  /** `rest` are the seconds that are left, `asks` how often the guild can still be asked today. */
  render(row: HomeLandBuildTpl, next: HomeLandBuildTpl | null, rest: number, asks: number): void {
    const { _ui } = this;
    this._timer.stopCount();
    _ui.upgradeBox.visible = rest > 0;
    _ui.nonUpgradeBox.visible = !rest && !!next;
    _ui.imgMax.visible = !rest && !next;
    if (rest) {
      const whole = next ? HomeLandTools.getNextLevelRealTime(next) * 1000 : 0;
      _ui.labFriend.text = `同门每来一人快10分钟，今日还可请${Math.max(0, asks)}次`;
      this._timer.timerListener = (ms, text) => this._count(ms, text, whole);
      this._timer.startCount(rest * 1000);
    } else if (next) this._offer(row, next);
  }

  rest(): void {
    this._timer.stopCount();
  }

  private _offer(row: HomeLandBuildTpl, next: HomeLandBuildTpl): void {
    const { _ui } = this;
    const [itemID = 0, count = 0] = next.cost;
    const lack = HomeLandTools.lackOf(row);
    _ui.labNext.text = `升到${next.level}级`;
    _ui.costTime.text = HomeLandTools.switchChineseTime(HomeLandTools.getNextLevelRealTime(next) * 1000);
    _ui.labGain.text = gainOf(row, next);
    _ui.costUpgrade.visible = itemID > 0;
    if (itemID) _ui.costUpgrade.setItem({ type: itemID, value: count });
    _ui.labLack.text = lack;
    _ui.boxUseItems.visible = !lack && SysRef.homeLandUpgradeSpeed.hasCards;
    _ui.btnChange.gray = !!lack;
  }

  private _count(ms: number, text: string, whole: number): void {
    const { _ui } = this;
    _ui.consumeTime.text = text;
    _ui.barBuild.value = whole ? 1 - Math.min(1, ms / whole) : 1;
    _ui.free.visible = ms < GamePlayTpl.queryValueByID(FREE) * 1000;
    _ui.speed.visible = !_ui.free.visible;
  }
}

/** What the next level brings, in a line. */
function gainOf(row: HomeLandBuildTpl, next: HomeLandBuildTpl): string {
  const gains: string[] = [];
  const [now, then] = [row, next].map((each) => HomeLandTools.getOutPutNum(each));
  if (then > now) gains.push(`每分钟产出+${then - now}`);
  if (next.appearNum > row.appearNum) gains.push(`多${next.appearNum - row.appearNum}个位子`);
  if (next.maxTime > row.maxTime)
    gains.push(`多攒${HomeLandTools.switchChineseTime((next.maxTime - row.maxTime) * 1000)}`);
  // Some open something elsewhere.
  return gains.join('，') || StrTools.plain(next.desc);
}
