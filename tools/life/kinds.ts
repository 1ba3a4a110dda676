import type { Keeper } from './Keeper';

const CARD = 68826001; // the month's card, for 30 yuan
const MONTH = 30;
/** What the card pays: at once, and each day. */
const GIFTS = [0, 1, 2];

/** How somebody plays. */
export interface Kind {
  comesOn(day: number): boolean;
  pay(keeper: Keeper, day: number): void;
}

export const kinds = {
  /** Two visits a day, and no money. */
  free: { comesOn: () => true, pay: () => {} },
  /** The same with the month's card. */
  month: {
    comesOn: () => true,
    pay: (keeper: Keeper, day: number) => {
      if (day % MONTH === 1 && keeper.role.sells(CARD)) keeper.role.paid(CARD);
      for (const type of GIFTS) keeper.ask('13.20', { type });
    },
  },
  /** Every third day. */
  third: { comesOn: (day: number) => day % 3 === 1, pay: () => {} },
} satisfies Readonly<Record<string, Kind>>;
