import type { RichText } from '#engine';
import { Component, timer } from '#engine';

/** A tag, with whatever its values hold; an escaped letter; or a letter. */
const PIECES = /<\/?(?:span|br|img)\b(?:"[^"]*"|'[^']*'|[^'">])*>|&#?\w+;|[\s\S]/giu;
const STYLE = /^<\/?span\b/i;

/** Writes rich text letter by letter. */
export class TickHtml extends Component<RichText> {
  private _pieces: readonly string[] = [];
  private _count = 0;

  tickHtml(markup: string): void {
    this._pieces = markup.match(PIECES) ?? [];
    this._count = 0;
    this.owner.isGrowing = true;
    timer.loop(30, this, this._tick);
    this._tick();
  }

  /** Leaves the text as far as it got. */
  clear(): void {
    timer.clear(this, this._tick);
  }

  protected override onDestroy(): void {
    this.clear();
  }

  private _tick(): void {
    this._count++;
    let seen = 0;
    const shown = this._pieces.filter((piece) => STYLE.test(piece) || ++seen <= this._count);
    this.owner.innerHTML = shown.join('');
    if (seen <= this._count) this.clear();
  }
}
