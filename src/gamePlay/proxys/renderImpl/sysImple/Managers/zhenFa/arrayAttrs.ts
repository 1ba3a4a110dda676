import { CardCamp, ZhenFaTpl } from '#game';
import type { PlaceAttrs } from './ZhenfaPosBox';

/** What an array gives at a level, and what the next one will. Without a level it gives nothing yet. */
export function growingAttrs(type: number, lev: number): PlaceAttrs[] {
  const next = ZhenFaTpl.find(type, lev + 1);
  const shown = lev > 0 ? ZhenFaTpl.find(type, lev) : next;
  return CardCamp.NORMAL_POS.map((pos) => ({
    pos,
    attr: (shown?.attrsAt(pos) ?? []).map((attr, i) => ({
      type: attr.type,
      value: lev > 0 ? attr.value : 0,
      twoWord: true,
      nextValue: next?.attrsAt(pos)?.[i]?.value ?? 0,
    })),
  }));
}

export const attrsOf = (row: ZhenFaTpl): PlaceAttrs[] =>
  CardCamp.NORMAL_POS.map((pos) => ({
    pos,
    attr: (row.attrsAt(pos) ?? []).map(({ type, value }) => ({ type, value, twoWord: true })),
  }));
