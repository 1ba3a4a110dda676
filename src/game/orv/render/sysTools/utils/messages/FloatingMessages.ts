import { Box, Ease, Pool, Tween, timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { single } from '#src/kelto/framework/single';
import { SysMsgHtml } from './SysMsgHtml';
import { SysMsgText } from './SysMsgText';

export type Message = (SysMsgText | SysMsgHtml) & {
  tween?: Tween | null;
  fade?: Tween | null;
  /** When it was last told. */
  at?: number;
};

/** Ms between two messages. */
const INTERVAL = 250;
const RISE = 200;
/** Ms in which the same is no news: held buttons do it many times a second. */
const MOMENT = 500;
/** Each stays as long as it takes to read. */
const stayOf = ({ shownText }: Message): number => 1200 + 50 * shownText.length;
/** From the foot of the screen to the latest one: on the picture above a sheet, or below what somebody has won. */
const ABOVE_SHEET = 720;
const BELOW_PRIZE = 130;
/** Units between two messages, and how many of them are seen at once. */
const GAP = 42;
const MOST = 5;

/** Shows messages one after another above the panels: each pushes the earlier ones up, stays a while and fades. */
export class FloatingMessages {
  boxMsgText: Box | null = null;
  boxMsgAttr: Box | null = null;
  /** On the screen, the earliest first. */
  readonly msgTexts: Message[] = [];
  private readonly _awaitTxt: Message[] = [];
  private _lastAddT = Number.NEGATIVE_INFINITY;
  private readonly _flyT = 350;

  static getMe(): FloatingMessages {
    return single(FloatingMessages);
  }

  initBox(): Box {
    if (this.boxMsgText) return this.boxMsgText;
    const text = new Box();
    const attr = new Box();
    Object.assign(text, { width: 100, height: 1, centerX: 0, bottom: ABOVE_SHEET });
    Object.assign(attr, { width: 100, height: 100, left: 100, bottom: 50 });
    for (const box of [text, attr]) {
      box.mouseEnabled = false;
      box.renderGroup = true;
      OrvRender.myAlert.addChild(box);
    }
    this.boxMsgAttr = attr;
    this.boxMsgText = text;
    return text;
  }

  /** Whether the player looks at something that they have won. */
  set showsPrize(on: boolean) {
    this.initBox().bottom = on ? BELOW_PRIZE : ABOVE_SHEET;
  }

  addMessage(item: Message): void {
    item.at = timer.now;
    if (this._repeats(item)) return;
    this._awaitTxt.push(item);
    this._next();
  }

  /** The message that says the same stays longer instead, and adds up what was paid. */
  private _repeats(item: Message): boolean {
    const told = [...this.msgTexts, ...this._awaitTxt].findLast((each) => isSame(each, item));
    if (!told) return false;
    if (told instanceof SysMsgHtml && item instanceof SysMsgHtml && item.spending) told.add(item.spending);
    told.at = item.at;
    this.recover(item);
    if (this.msgTexts.includes(told)) {
      told.fade?.clear();
      told.alpha = 1;
      this.fadeOutMsg(told, stayOf(told));
    }
    return true;
  }

  /** Clears the screen, and gives what has not been seen yet. */
  takeAway(): Message[] {
    for (const item of [...this.msgTexts]) this.removeMessage(item);
    return this._awaitTxt.splice(0);
  }

  fadeOutMsg(item: Message, delay: number): void {
    item.fade = Tween.to(item, { alpha: 0 }, this._flyT, { delay, complete: () => this.removeMessage(item) });
  }

  removeMessage(item: Message): void {
    const index = this.msgTexts.indexOf(item);
    if (index >= 0) this.msgTexts.splice(index, 1);
    this.recover(item);
  }

  recover(item: Message): void {
    Tween.clearAll(item);
    this.removeYTween(item);
    item.fade = null;
    item.removeSelf();
    Pool.give(item instanceof SysMsgText ? 'sysMsgText' : 'sysMsgHtml', item);
  }

  removeYTween(item: Message): void {
    item.tween = null;
  }

  private _next(): void {
    const wait = this._lastAddT + INTERVAL - timer.now;
    if (wait > 0) {
      timer.once(wait, this, this._next);
      return;
    }
    const item = this._awaitTxt.shift();
    if (!item) return;
    this._lastAddT = timer.now;
    this._enter(item);
    if (this._awaitTxt.length) timer.once(INTERVAL, this, this._next);
  }

  private _enter(item: Message): void {
    const box = this.initBox();
    item.alpha = 1;
    item.x = box.width / 2;
    item.y = item.height + GAP;
    box.addChild(item);
    this.msgTexts.push(item);
    if (this.msgTexts.length > MOST) this.removeMessage(this.msgTexts[0]);
    let y = item.height / 2;
    for (const each of this.msgTexts.toReversed()) {
      this._rise(each, y - each.height / 2);
      y -= each.height + GAP;
    }
    this.fadeOutMsg(item, stayOf(item));
  }

  private _rise(item: Message, y: number): void {
    item.tween?.clear();
    item.tween = Tween.to(item, { y }, RISE, { ease: Ease.sineOut, complete: () => this.removeYTween(item) });
  }
}

function isSame(told: Message, item: Message): boolean {
  if (timer.now - (told.at ?? 0) >= MOMENT) return false;
  const spent = item instanceof SysMsgHtml && item.spending?.unit;
  return spent ? told instanceof SysMsgHtml && told.spending?.unit === spent : told.shownText === item.shownText;
}
