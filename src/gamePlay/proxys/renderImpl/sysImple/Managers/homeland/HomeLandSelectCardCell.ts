/*
 * Draws one candidate, hero or pet, with the bonus they bring and the button that suits them.
 * Placing and moving both go to addCardBuff of the selection window, which decides whether to ask;
 * removing goes to its closeCardBuff.
 */
import type { Sprite } from '#engine';
import { Box } from '#engine';
import { Card, SysRef } from '#game';
import type { Candidate } from './candidates';
import { idOf, Offer } from './candidates';
import { Operate } from './homeRules';

/** Somebody who can work in a building, and what they add. */
export class HomeLandSelectCardCell extends Box<Candidate> {
  override set dataSource(entry: Candidate) {
    super.dataSource = entry;
    if (!entry) return;
    const { desc, info, isShowBth, name, showType, tpl } = entry;
    const card = this.nodes.card;
    const pet = this.nodes.pet;
    card.visible = info instanceof Card;
    pet.visible = !card.visible;
    // The portraits take no clicks here; the buttons below do the work.
    card.canOperate = card.mouseEnabled = pet.mouseEnabled = false;
    if (info instanceof Card) card.dataSource = { dwBaseId: 0, dwCount: 1, card: info };
    else pet.dataSource = info;
    this.nodes.cardName.text = info instanceof Card ? info.Name : info.name;
    // Efficiency is in ten-thousandths, so 1250 reads +12.5%; 0 leaves the text empty.
    this.nodes.buff.text = tpl.efficiency ? `+${tpl.efficiency / 100}%` : '';
    this.nodes.desc.innerHTML = desc;
    const badge = this.nodes.buildTypeBg;
    badge.visible = showType;
    badge.nodes.buildType.text = name;
    const place = (): void => SysRef.homeLandSelectCard.addCardBuff(entry);
    // `isShowBth` holds a single offer, so at most one of the three buttons is seen.
    this._button(this.nodes.upBth, isShowBth === Offer.PLACE, place);
    this._button(this.nodes.change, isShowBth === Offer.MOVE, place);
    this._button(this.nodes.belowBth, isShowBth === Offer.REMOVE, () => remove(entry));
  }

  private _button(button: Sprite, isShown: boolean, answer: () => void): void {
    button.visible = isShown;
    // Cells are filled again with other entries, so the former answer must go before the new one
    // is added.
    button.off('click', this);
    button.on('click', this, answer);
  }
}

function remove(entry: Candidate): void {
  // The place comes from the entry itself, not from the place chosen in the window as it does for
  // placing.
  const { buildType: building, index: param4, isCard } = entry;
  const who = isCard ? { param1: idOf(entry) } : { param2: idOf(entry) };
  SysRef.homeLandSelectCard.closeCardBuff({ building, operate: Operate.REMOVE, ...who, param4 });
}
