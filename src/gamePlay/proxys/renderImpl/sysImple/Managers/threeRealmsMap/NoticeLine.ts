/*
 * Scrolls one line of text from right to left through a clipped box. show() fills in the text,
 * measures it and starts a frame loop; loopNotice() moves it until it has left the box, and hide()
 * then stops the loop and puts everything back to the start.
 */
import { Rectangle, timer } from '#engine';
import { StrTools } from '#game';
import type { xianmengditu1UI } from '#views';

const START = 580;
const SIZE = 22;
const LINE = 26;
const SPEED = 2;
const WHITE = '#ffffff';

/** A line that runs across the map when a fort of note changes hands. */
export class NoticeLine {
  private _noticeOffX = 0;
  private _noticeHtmlW = 0;

  constructor(private readonly _ui: Pick<xianmengditu1UI, 'boxNotice' | 'htmlNotice'>) {
    _ui.boxNotice.visible = false;
    _ui.boxNotice.clip = new Rectangle(0, 0, _ui.boxNotice.width, _ui.boxNotice.height);
    Object.assign(_ui.htmlNotice, { x: START, fontSize: SIZE, lineHeight: LINE });
  }

  show(text: string): void {
    const { boxNotice, htmlNotice } = this._ui;
    htmlNotice.innerHTML = StrTools.formatHTML(text, WHITE, SIZE);
    this._noticeHtmlW = htmlNotice.textWidth;
    this._noticeOffX = 0;
    boxNotice.visible = true;
    timer.frameLoop(1, this, this.loopNotice);
  }

  loopNotice(): void {
    this._noticeOffX += SPEED;
    this._ui.htmlNotice.x = START - this._noticeOffX;
    // The text must cross START and then its own width: at 300 wide, the offset passes 880 in
    // frame 441, at 882.
    if (this._noticeOffX > START + this._noticeHtmlW) this.hide();
  }

  hide(): void {
    timer.clear(this, this.loopNotice);
    this._noticeOffX = 0;
    this._ui.htmlNotice.x = START;
    this._ui.boxNotice.visible = false;
  }
}
