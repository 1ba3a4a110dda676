import type { AttrPair, GridEntry, RaiseView, ResultLine } from '#game';
import { AttrType, asThing, MyLogicData, RaisePanel, SysRef, Texts } from '#game';
import type { PetTpl } from './PetTpl';
import { rateText } from './petAttrs';

/** Brings a pet on by a step. One tap decides: it closes, whether or not there is enough for it. */
export abstract class PetRaise<V extends RaiseView> extends RaisePanel<PetTpl, V> {
  /** Asks the server. */
  protected abstract override ask(): void;

  protected override step(): void {
    if (!MyLogicData.isNotEnough(this.raise?.costs ?? [], Texts.TOO_FEW_MATERIALS)) this.ask();
    this.closeMe();
  }
}

/** A pet where panels show things by their items: its pieces have its number at the lowest star. */
export const petThing = ({ actItem: [piece], headIcon, name, quality }: PetTpl): GridEntry =>
  asThing(piece.dwBaseId, { name, icon: headIcon, quality });

/** What it takes over of its hero at a star. */
export const sharesAt = ({ attr, sign }: PetTpl): AttrPair[] =>
  attr
    .filter(({ type }) => AttrType.BASE_ATTRS.includes(type))
    .map(({ type, value }) => ({ type, value: value + SysRef.pet.getOtherRateAttrByType(type, sign) }));

export const shareLines = (pet: PetTpl): ResultLine[] =>
  sharesAt(pet).map(({ type, value }) => ({
    key: type,
    value,
    words: rateText(value),
    name: `继承${SysRef.pet.getAttrTpl(type)?.name ?? ''}`,
  }));
