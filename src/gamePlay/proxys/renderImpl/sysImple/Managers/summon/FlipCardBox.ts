import { Box, Ease, Tween } from '#engine';
import { SysRef, ViewSwitcher } from '#game';
import { EventSoundRes } from '../sound/EventSoundRes';

interface FlipCard {
  /** Without its ending. */
  readonly icon: string;
  readonly num: number;
  readonly name: string;
  /** Of heroes; 0 is any item. */
  readonly quality: number;
  readonly cardCamp: number;
  /** How many cards drop before it. */
  readonly showNum: number;
}

const HEIGHT = 70;
const SUPREME = 5;
/** From here on a card is heard by itself. */
const RARE = 4;
/** Tones of the cards that drop one after another. */
const TONES = 5;
/** The rarest are larger. */
const LARGE = 1.22;

/** A drawn card: it drops in on its thread. */
export class FlipCardBox extends Box {
  private _place: { readonly y: number; readonly scale: number } | null = null;

  init({ icon, name, num, quality, showNum }: FlipCard): void {
    this._place ??= { y: this.y, scale: this.scaleX };
    const imgCard = this.nodes.imgCard;
    const imgItem = this.nodes.imgItem;
    const isHero = quality !== 0;
    // Common heroes have their card as well, but are counted like items.
    const isCard = icon.startsWith('card_');
    const picture = isCard ? imgCard : imgItem;
    imgCard.visible = isCard;
    imgItem.visible = !isCard;
    picture.resID = `${icon}.png`;
    this.nodes.labName.text = isHero || (isCard && num === 1) ? name : `${name}×${num}`;
    for (const node of [this.nodes.quality, this.nodes.quality1, this.nodes.eff])
      node?.getComponent(ViewSwitcher)?.changeView(`${quality}`);
    const scale = this._place.scale * (quality === SUPREME ? LARGE : 1);
    this.zOrder = quality;
    this.scaleX = this.scaleY = scale;
    this._drop(this._place.y, showNum, quality >= RARE);
  }

  private _drop(y: number, before: number, isRare: boolean): void {
    Tween.clearAll(this);
    this.alpha = 0;
    this.y = y - HEIGHT;
    const complete = (): void => {
      SysRef.soundCtrl.playTone(EventSoundRes.CARD_ROTATE, before % TONES);
      if (isRare) SysRef.soundCtrl.playTone(EventSoundRes.ITEM_GOT_HUNT, before % TONES);
    };
    Tween.to(this, { alpha: 1, y }, 250, { delay: 100 * before, ease: Ease.cubicOut, complete });
  }
}
