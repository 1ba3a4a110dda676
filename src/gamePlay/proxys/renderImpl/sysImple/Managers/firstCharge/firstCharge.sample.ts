import { dayOf, fenOf, sample } from '#sample';
import { DayGifts } from './gifts/DayGifts';
import { WeekGifts } from './gifts/WeekGifts';

/** Premium currency for a yuan. */
const RATE = 10;
/** The recharge table counts in hundredths of a yuan. */
const FEN = 100;

/** Gifts for seven days of logins after a payment, and for daily payments. */
export default sample((player) => {
  const week = new WeekGifts(player);
  const day = new DayGifts(player);
  const tell = (): void => {
    week.tell();
    day.tell();
  };
  return {
    login: tell,
    newDay: () => {
      week.startDay();
      day.startDay();
      tell();
    },
    did: (what) => {
      if (what === 'loginDays') week.logIn();
    },
    lacks: () => day.lacks.map(({ items, money }) => ({ items, fen: (money * FEN) / RATE })),
    paid: (recharge, _, ordered) => {
      const money = (fenOf(player, recharge) / FEN) * RATE;
      if (!money) return;
      week.pay(money);
      day.pay(money, dayOf(ordered));
      tell();
    },
    '13.42': ({ logindays, type }) => {
      const code = week.claim(type, logindays);
      player.result('13.42', code, { parm1: week.bitsOf(type), parm2: type });
    },
    '13.44': ({ order, type }) => day.claim(type, order),
  };
});
