import { Box, Ease, Tween } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { SysRef } from '../../SysRef';
import type { GiftDay } from './GiftDay';

const TODAY = 64906009; // 今天
const TOMORROW = 64906010; // 明天
const CAME = 64906011; // 已来 &0& 天
const AHEAD = 64906012; // 再来 &0& 天
const LATER = 64906013; // 明天再来领
const ALL_DONE = 64906014; // 七天都领齐了
/** From one tag to the next, and how much more the large one takes. */
const STEP = 86;
const MORE = 82;
const SMALL = 80;
/** The line on which they hang lies lower than the large tag begins. */
const HANGS = 26;
const MOVE = 180;

/** Seven days in a row on their thread: the one to claim, else the next one, is large. Its `dataSource` are the days. */
export class GiftDays extends Box<readonly GiftDay[]> {
  private _now: GiftDay | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnClaim.on('click', this, this._claim);
  }

  override set dataSource(days: readonly GiftDay[]) {
    super.dataSource = days;
    if (!days?.length) return;
    const reached = days.filter(({ canGet, hasGet }) => canGet || hasGet).length;
    const ready = days.find(({ canGet, hasGet }) => canGet && !hasGet);
    const now = ready ?? days.find(({ hasGet }) => !hasGet) ?? days[days.length - 1];
    const moves = !!this._now && this._now.day !== now.day;
    this._now = now;
    this._hang(days, now.day, moves);

    const { btnClaim, labAhead, labCame, labLater } = this.nodes;
    const label = this.nodes.now.nodes.labDay;
    if (ready?.day === reached) label.text = StrTools.getLocalText(TODAY);
    else if (!ready && !now.hasGet) label.text = StrTools.getLocalText(TOMORROW);
    btnClaim.visible = !!ready;
    labLater.visible = !ready;
    labLater.text = StrTools.getLocalText(now.hasGet ? ALL_DONE : LATER);
    labCame.innerHTML = StrTools.formatHTML(StrTools.getLocalText(CAME, [reached]));
    labAhead.innerHTML = StrTools.formatHTML(StrTools.getLocalText(AHEAD, [days.length - reached]));
    labAhead.visible = reached < days.length;
  }

  /** The others move aside for the large one. */
  private _hang(days: readonly GiftDay[], large: number, moves: boolean): void {
    const { came, day1, day2, day3, day4, day5, day6, day7, now } = this.nodes;
    for (const [i, tag] of [day1, day2, day3, day4, day5, day6, day7].entries()) {
      tag.visible = i < days.length && days[i].day !== large;
      if (i < days.length) tag.dataSource = days[i];
      const x = i * STEP + (i + 1 > large ? MORE : 0);
      if (moves) Tween.to(tag, { x }, MOVE, { ease: Ease.cubicOut, coverBefore: true });
      else tag.x = x;
      tag.y = HANGS;
    }
    now.dataSource = days[large - 1];
    now.x = (large - 1) * STEP;
    came.width = now.x + SMALL;
  }

  private _claim(): void {
    const { mainID: mainid, subID: subid } = this._now!.tpl;
    SysRef.sendRpcNotice('28.12', { mainid, subid });
  }
}
