import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import type { GridEntry } from '../grid/GridItem';
import type { Chance } from './chances';
import { percentOf, sharesOf } from './chances';

/** What lists of prizes show: each with its share of all draws, the rarest first. */
export const drawnPrizes = (chances: readonly Chance[]): (GridEntry & { readonly rate: string })[] =>
  sharesOf(chances).map(({ count: dwCount, item: dwBaseId, share }) => ({
    ...QueryTools.readItemTemplate({ dwBaseId, dwCount }),
    rate: percentOf(share),
  }));
