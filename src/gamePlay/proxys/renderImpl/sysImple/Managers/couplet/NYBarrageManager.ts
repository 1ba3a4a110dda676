import type { PointerInput } from '#engine';
import { create, Label, Rectangle, Tween, timer } from '#engine';
import type { ActFrameManager } from '#game';
import {
  ActivityImpl,
  checkWords,
  fromBytes,
  isAvoided,
  RestTime,
  SendMsgTools,
  StrTools,
  toBytes,
  UITools,
} from '#game';
import type { stNewYearBarrageSingle, stNewYearBarrageSync } from '#netData';
import { xinnianjiyuUI } from '#views';

const EMPTY = 67406000; // 写一句再送出去
const TOO_SOON = 67406001; // 刚写过一句，歇口气再写
const SENSITIVE = 1508; // 内容中含有不合适的字词
/** What the server says of a new wish; otherwise it brings all. */
const FRESH = 1;
/** Ms between two wishes of one player. */
const REST = 10_000;
/** Rows of the sky. */
const ROWS = 6;
/** Height of a row. */
const HIGH = 62;
/** Ms between two wishes. */
const PAUSE = 1100;
/** Pixels a second. */
const SPEED = 80;
const COLOURS = ['#FFF5C2', '#FFD16D', '#FF9E80', '#9FE8D0', '#EDEEF0'];

/** Wishes for the New Year drift over the fen, and the player adds one. */
export class NYBarrageManager extends ActivityImpl<xinnianjiyuUI> {
  private _wishes: readonly stNewYearBarrageSingle[] = [];
  /** How many have drifted by. */
  private _shown = 0;
  /** When the player may write again. */
  private _rested = 0;
  private readonly _end = new RestTime();

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, xinnianjiyuUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '28.154': this._told });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { boxSky } = this._ui;
    boxSky.clip = new Rectangle(0, 0, boxSky.width, boxSky.height);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Without a wish it asks for those of others.
    this.sendRpcNotice('28.154', {});
    this.every(PAUSE, this._drift);
  }

  protected override afterClose(): void {
    this._end.stop();
    UITools.destroyChildren(this._ui.boxSky);
  }

  protected override renderAD(): void {
    this._end.show(this._ui.labTickAct, this.restTime);
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnSend) this._send();
  }

  private _send(): void {
    const { textWish } = this._ui;
    const wish = textWish.text.trim();
    if (!wish) SendMsgTools.messageLocalText(EMPTY);
    else if (StrTools.hasBannedWords(wish)) SendMsgTools.messageLocalText(SENSITIVE);
    else if (timer.now < this._rested) SendMsgTools.messageLocalText(TOO_SOON);
    else checkWords(this, wish, SENSITIVE, (checked) => this._hang(checked));
  }

  private _hang(wish: string): void {
    this._rested = timer.now + REST;
    this.sendRpcNotice('28.154', { barrage: [{ barrage: toBytes(wish) }] });
    this._ui.textWish.text = '';
  }

  /** New ones drift by next, before those that are known. */
  private _told({ barrage, errcode }: stNewYearBarrageSync): void {
    const known = errcode === FRESH ? this._wishes : [];
    const at = known.length ? this._shown % known.length : 0;
    const heard = barrage.filter(({ onlyid }) => !isAvoided(onlyid));
    this._wishes = [...heard, ...known.slice(at), ...known.slice(0, at)];
    this._shown = 0;
  }

  private _drift(): void {
    if (!this._wishes.length) return;
    const { boxSky } = this._ui;
    const { barrage, name } = this._wishes[this._shown % this._wishes.length];
    const label = boxSky.addChild(
      create(Label, {
        text: `${fromBytes(name)}：${fromBytes(barrage)}`,
        fontSize: 24,
        bold: true,
        color: COLOURS[this._shown % COLOURS.length],
        stroke: 2,
        strokeColor: '#242424',
        x: boxSky.width,
        y: 16 + HIGH * (this._shown % ROWS),
      }),
    );
    this._shown++;
    const way = boxSky.width + label.width;
    Tween.to(label, { x: -label.width }, (1000 * way) / SPEED, { complete: () => label.destroy() });
  }
}
