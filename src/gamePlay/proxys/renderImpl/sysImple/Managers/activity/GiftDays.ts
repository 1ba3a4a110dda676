import type { Sprite } from '#engine';
import { Box, Ease, Tween } from '#engine';
import { canClaim } from '#game';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { SysRef } from '../../SysRef';
import { whenSeen } from '../../whenSeen';
import type { GiftDay } from './GiftDay';

const TODAY = 64906009; // 今天
const TOMORROW = 64906010; // 明天
const CAME = 64906011; // 已来 &0& 天
const AHEAD = 64906012; // 再来 &0& 天
const LATER = 64906013; // 明天再来领
const LEFT = 64906018; // 还能来 &0& 天
const ALL_DONE = 64906014; // 七天都领齐了
const CLAIM = 64906017; // 领取这一份
const COME_IN = 64906016; // 请客人进来
/** From one tag to the next, and how much more the large one takes. */
const STEP = 86;
const MORE = 82;
const SMALL = 80;
/** The line on which they hang lies lower than the large tag begins. */
const HANGS = 26;
const MOVE = 180;
/** On the last day that one is left, with its button beside it. */
const ALONE = { tag: 24, x: 282, y: 78 };
const BELOW = { x: 189, y: 250 };
/** Words stand in the middle of where the button was. */
const WORDS = 22;

/** Seven days in a row on their thread: the one to claim, else the next one, is large. Its `dataSource` are the days. */
export class GiftDays extends Box<readonly GiftDay[]> {
  /** Days that still come after today. Whoever came late doesn't reach the last gift. */
  daysLeft = Number.POSITIVE_INFINITY;
  private _now: GiftDay | null = null;
  /** Where the tags stay until they can be seen to move. */
  private _held: readonly number[] | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnClaim.on('click', this, this._claim);
  }

  override set dataSource(days: readonly GiftDay[]) {
    super.dataSource = days;
    if (!days?.length) return;
    const reached = days.filter(({ canGet, hasGet }) => canGet || hasGet).length;
    const ready = days.find(canClaim);
    const now = ready ?? days.find(({ hasGet }) => !hasGet) ?? days[days.length - 1];
    const moves = !!this._now && this._now.day !== now.day;
    this._now = now;
    this._hang(days, now.day, moves);

    const { btnClaim, came, labAhead, labCame, labLater, thread } = this.nodes;
    const { isLast } = this;
    const { x, y } = isLast ? ALONE : BELOW;
    btnClaim.label = StrTools.getLocalText(isLast ? COME_IN : CLAIM);
    btnClaim.x = x + btnClaim.pivotX;
    btnClaim.y = y + btnClaim.pivotY;
    Object.assign(labLater, { x, y: y + WORDS });
    thread.visible = came.visible = labCame.visible = !isLast;
    const label = this.nodes.now.nodes.labDay;
    if (ready?.day === reached) label.text = StrTools.getLocalText(TODAY);
    else if (!ready && !now.hasGet && this.daysLeft) label.text = StrTools.getLocalText(TOMORROW);
    btnClaim.visible = !!ready;
    labLater.visible = !ready && (now.hasGet || this.daysLeft > 0);
    labLater.text = StrTools.getLocalText(now.hasGet ? ALL_DONE : LATER);
    labCame.innerHTML = StrTools.formatHTML(StrTools.getLocalText(CAME, [reached]));
    const ahead = days.length - reached;
    const words = ahead > this.daysLeft ? LEFT : AHEAD;
    const more = Math.min(ahead, this.daysLeft);
    labAhead.innerHTML = StrTools.formatHTML(StrTools.getLocalText(words, [more]));
    labAhead.visible = more > 0;
  }

  /** Nothing but the gift of the last day is left, and that has come. */
  get isLast(): boolean {
    const { _now: now } = this;
    return !!now && now.day === this.dataSource?.length && (now.canGet || now.hasGet);
  }

  /** The others move aside for the large one. */
  private _hang(days: readonly GiftDay[], large: number, moves: boolean): void {
    const { came, day1, day2, day3, day4, day5, day6, day7, now } = this.nodes;
    const tags = [day1, day2, day3, day4, day5, day6, day7];
    const isHeld = this._held !== null;
    const before = this._held ?? tags.map(({ x }) => x);
    for (const [i, tag] of tags.entries()) {
      tag.visible = i < days.length && days[i].day !== large && !this.isLast;
      if (i < days.length) tag.dataSource = days[i];
      Tween.clearAll(tag);
      tag.x = this._placeOf(i);
      tag.y = HANGS;
    }
    now.dataSource = days[large - 1];
    now.x = this.isLast ? ALONE.tag : (large - 1) * STEP;
    came.width = now.x + SMALL;
    Tween.clearAll(now);
    now.scaleX = now.scaleY = 1;
    if (!moves && !isHeld) return;
    this._held = before;
    for (const [i, tag] of tags.entries()) tag.x = before[i];
    now.scaleX = now.scaleY = SMALL / now.width;
    if (!isHeld) whenSeen(this, () => this._moveAside(tags));
  }

  /** From where they were; the large one grows. */
  private _moveAside(tags: readonly Sprite[]): void {
    const { now } = this.nodes;
    this._held = null;
    for (const [i, tag] of tags.entries()) Tween.to(tag, { x: this._placeOf(i) }, MOVE, { ease: Ease.cubicOut });
    Tween.to(now, { scaleX: 1, scaleY: 1 }, MOVE, { ease: Ease.cubicOut });
  }

  /** The large tag takes the room of two. */
  private _placeOf(i: number): number {
    return i * STEP + (i + 1 > this._now!.day ? MORE : 0);
  }

  private _claim(): void {
    const { mainID: mainid, subID: subid } = this._now!.tpl;
    SysRef.sendRpcNotice('28.12', { mainid, subid });
  }
}
