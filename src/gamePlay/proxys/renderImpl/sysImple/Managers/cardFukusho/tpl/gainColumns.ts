import type { AttrPair } from '#game';
import { VCus } from '#game';

/** What a deputy gives, by the place in which it serves. */
export const gainColumns = {
  fujiang1: ['副将1|s', VCus.splitAsTypeValue],
  fujiang2: ['副将2|s', VCus.splitAsTypeValue],
  fujiang3: ['副将3|s', VCus.splitAsTypeValue],
  fujiang4: ['副将4|s', VCus.splitAsTypeValue],
} as const;

type Gains = { readonly [K in keyof typeof gainColumns]: readonly AttrPair[] };

/** Places count from 0. */
export const gainsAt = (row: Gains, place: number): readonly AttrPair[] | undefined =>
  [row.fujiang1, row.fujiang2, row.fujiang3, row.fujiang4][place];
