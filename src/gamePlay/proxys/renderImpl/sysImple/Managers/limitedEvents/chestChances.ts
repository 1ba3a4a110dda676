import type { Chance } from '#game';
import { chancesIn } from '../odds/chances';

/** How often common things come for one of the rare. */
const COMMON = 12;

/** What lies in a chest, by the lists "item_count|…" of its common and its rare things. */
export const chestChances = (common = '', rare = ''): Chance[] => [
  ...chancesIn(common).map((chance) => ({ ...chance, weight: COMMON })),
  ...chancesIn(rare).map((chance) => ({ ...chance, weight: 1 })),
];
