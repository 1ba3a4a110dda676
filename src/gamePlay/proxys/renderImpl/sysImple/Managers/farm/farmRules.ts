/** Client and server count alike. */

/** Cards that the farm sells, as "13.21" numbers them. */
export const FarmCard = { MONTHLY: 29, FOR_EVER: 35 } as const;
/** The function that opens what is done with all plots at once. */
export const AT_ONCE = 106;

interface Reached {
  readonly level: number;
  readonly day: number;
  readonly vip: number;
}

/** It opens with the player's level or VIP rank. */
export const doesAtOnce = (needed: Reached, { day, level, vip }: Reached): boolean =>
  (level >= needed.level && day >= needed.day) || vip >= needed.vip;

/** The global parameter with the price of ten minutes of rest. */
export const RESET_PRICE = 460;
const SPAN = 600;

/** What it costs to end a rest that has so many seconds left. */
export const resetPrice = (unit: number, left: number): number => unit * (Math.floor(left / SPAN) + 1);

/** One step of a seed's quality: so many drops, or so much jade. */
export interface Step {
  readonly items: number;
  readonly coins: number;
}

/** What several steps take together: drops as long as there are some, then jade. */
export function priceOf(steps: readonly Step[], held: number): Step {
  let items = 0;
  let coins = 0;
  for (const step of steps)
    if (items + step.items <= held) items += step.items;
    else coins += step.coins;
  return { items, coins };
}
