import type { AttrPair } from '#game';
import { AttrType } from '#game';
import type { ChipCollectTpl } from './ChipCollectTpl';

type Slot = Pick<ChipCollectTpl, 'attr' | 'spcialAttr'>;

/** What places of the collection give. */
export class ChipTools {
  static countSpecialAttr({ spcialAttr }: Slot, level: number): AttrPair[] {
    return spcialAttr.map(({ type, value }) => ({ type, value: value * level }));
  }

  /** With an antique of this level in it. */
  static countAllAttr(slot: Slot, level: number): AttrPair[] {
    return AttrType.combineAttrs([], [...slot.attr, ...ChipTools.countSpecialAttr(slot, level)]).filter(
      ({ value }) => value !== 0,
    );
  }
}
