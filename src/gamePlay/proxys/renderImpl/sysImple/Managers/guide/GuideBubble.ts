import { Sprite } from '#engine';
import { StrTools, UIApe } from '#game';
import { yindaoUI } from '#views';
import type { Rect } from './GuideShade';
import type { GuideTpl } from './GuideTpl';
import { LittleFairy } from './LittleFairy';
import { Speaker } from './Speaker';

const COLOR = '#242424';
/** Room above the card, for whoever speaks. */
const HEAD = 210;
/** What stays free around the target. */
const AROUND = 36;
/** Where it stands when nothing is in the way, from the foot of the screen. */
const FOOT = 156;
/** Where the instruction stands below a story. */
const BELOW_STORY = 76;
/** Where it stands alone. */
const ALONE = 60;
const LARGE = 30;
const SMALL = 24;

/** What to tap and why, as near to the target as nothing gets covered. */
export class GuideBubble extends Sprite {
  private readonly _loader = new UIApe(yindaoUI, yindaoUI.scene);
  private _speaker: Speaker | null = null;
  private _row: GuideTpl | null = null;

  constructor() {
    super();
    this._loader.on('loaded', this, this._fill);
  }

  show(layer: Sprite, row: GuideTpl): void {
    this._row = row;
    layer.addChild(this);
    if (this._loader.view) this._fill();
    else this.addChild(this._loader);
  }

  /** Its own place is the target's upper edge. Taps go through the words: whoever wants something else reaches it. */
  pointAt(target: Rect): void {
    const { parent } = this;
    const { view: card } = this._loader;
    this.x = target.x + Math.floor(target.width / 2);
    this.y = target.y;
    if (!card || !parent) return;
    const { height } = card;
    const middle = target.y + target.height / 2 + (this._row?.offY ?? 0);
    const hand = LittleFairy.getMe().above(middle);
    // The hand would lie on the words.
    const foot = Math.min(parent.height - FOOT, hand ? middle - hand : parent.height) - height;
    const places = [foot, target.y - AROUND - height, target.y + target.height + AROUND + HEAD];
    const fits = (top: number): boolean => top >= HEAD && top <= parent.height - height && !covers(top, height, target);
    const free = places.find(fits);
    card.x = -this.x;
    card.y = (free ?? foot) - this.y;
    card.mouseEnabled = false;
  }

  leave(): void {
    this._row = null;
    this._speaker?.leave();
    this.removeSelf();
  }

  private _fill(): void {
    const card = this._loader.view;
    if (!card || !this._row) return;
    const { bbWords, speakerName, speakerPort, words } = this._row;
    this._speaker ??= new Speaker(card.boxModel, card.labName);
    card.labStory.text = words;
    card.labWords.y = words ? BELOW_STORY : ALONE;
    card.labWords.innerHTML = StrTools.formatHTML(bbWords, COLOR, words ? LARGE : SMALL);
    this._speaker.show(speakerPort, speakerName);
    this.addChild(card);
  }
}

/** Whoever speaks stands on the left and is higher than the card. */
function covers(top: number, height: number, { x, y, width, height: high }: Rect): boolean {
  const meets = (from: number): boolean => y + high + AROUND > from && y - AROUND < top + height;
  return meets(top) || (x < 330 && x + width > 0 && meets(top - HEAD));
}
