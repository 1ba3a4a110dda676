import { postOf, sample } from '#sample';
import { DayChargeType } from './DayChargeType';

/** Premium currency for a yuan. */
const RATE = 10;
/** The recharge table counts in hundredths of a yuan. */
const FEN = 100;
/** Results of "13.42" and "13.44". */
const Ret = {
  DONE: 1,
  TOO_LITTLE: 2,
  CLAIMED: 3,
  TOO_EARLY: 4,
} as const;
/** Days that an edition of the seven-day gifts runs. What was paid for can be claimed to its end. */
const EDITION = 14;

/** Gifts for seven days of logins after a payment, and for daily payments. */
export default sample((player) => {
  const rows = player.table('mydb_qirihaoli_tbl');
  const editions = Math.max(...rows.map((row) => row['期数|d']));
  let edition = 1;
  let begun = player.today;
  let paid = 0;
  let logins = 0;
  const claimed = new Map<number, Set<number>>();
  const tracks = () => [...new Set(rows.filter((row) => row['期数|d'] === edition).map((row) => row['累充类型|d']))];
  const daysOf = (type: number) => rows.filter((row) => row['期数|d'] === edition && row['累充类型|d'] === type);
  const gotOf = (type: number): Set<number> => {
    const got = claimed.get(type) ?? new Set();
    claimed.set(type, got);
    return got;
  };
  const bits = (type: number): number => [...gotOf(type)].reduce((sum, day) => sum + 2 ** day, 0);
  const tell = () =>
    player.send('13.43', {
      ver: edition,
      infos: tracks().map((type) => ({
        type,
        needyb: daysOf(type)[0]['需求充值元宝数量|d'],
        realyb: paid,
        logindays: logins,
        bitlog: bits(type),
      })),
    });
  /** Nobody loses a gift that is paid for. */
  const isOver = (): boolean =>
    player.today - begun >= EDITION &&
    tracks().every((type) => {
      const days = daysOf(type);
      return paid < days[0]['需求充值元宝数量|d'] || gotOf(type).size === days.length;
    });

  const gifts = player.table('mydb_meirichongzhi_tbl');
  const gotToday = new Set<number>();
  let today = 0;
  let paidDays = 0;
  const tellDay = () => player.send('50.11', { money: today, days: paidDays, got: [...gotToday] });

  /** What today's payments have earned and nobody has claimed. */
  const mailRest = () => {
    const left = gifts.filter(
      (row) => row['类型|d'] === DayChargeType.TODAY && today >= row['需求元宝|d'] && !gotToday.has(row['序号|d']),
    );
    const items = left.map((row) => row['奖励|s']).join('|');
    if (items) postOf(player).send(player, { title: '每日充值', text: '充值那天的礼还没领，随信送到。', items });
  };

  const claim = (type: number, day: number): number => {
    const row = daysOf(type).find((each) => each['累计登陆天数|d'] === day);
    if (!row || logins < day) return Ret.TOO_EARLY;
    if (paid < row['需求充值元宝数量|d']) return Ret.TOO_LITTLE;
    if (gotOf(type).has(day)) return Ret.CLAIMED;
    gotOf(type).add(day);
    player.award(row['奖励|s']);
    return Ret.DONE;
  };

  return {
    login: () => {
      tell();
      tellDay();
    },
    newDay: () => {
      if (isOver()) {
        edition = edition < editions ? edition + 1 : 2;
        [begun, paid, logins] = [player.today, 0, 0];
        claimed.clear();
      }
      mailRest();
      const days = gifts.filter((row) => row['类型|d'] === DayChargeType.DAYS);
      // The last gift begins the days anew.
      const isRound = days.every((row) => gotToday.has(row['序号|d']));
      for (const row of gifts) if (isRound || row['类型|d'] === DayChargeType.TODAY) gotToday.delete(row['序号|d']);
      // Days beyond it count for the next round.
      if (isRound) paidDays -= Math.max(...days.map((row) => row['时间要求|d']));
      today = 0;
      tell();
      tellDay();
    },
    did: (what) => {
      if (what !== 'loginDays') return;
      logins++;
      tell();
    },
    paid: (recharge) => {
      const money = ((player.row('mydb_recharge_tbl', recharge)?.['需要金额|d'] ?? 0) / FEN) * RATE;
      if (!money) return;
      if (!today) paidDays++;
      paid += money;
      today += money;
      tell();
      tellDay();
    },
    '13.42': ({ logindays, type }) => {
      const code = claim(type, logindays);
      player.result('13.42', code, { parm1: bits(type), parm2: type });
    },
    '13.44': ({ order, type }) => {
      const row = gifts.find((each) => each['类型|d'] === type && each['档位|d'] === order);
      if (!row) return;
      const isReached = type === DayChargeType.TODAY ? today >= row['需求元宝|d'] : paidDays >= row['时间要求|d'];
      const id = row['序号|d'];
      if (!isReached || gotToday.has(id)) return player.result('13.44', isReached ? Ret.CLAIMED : Ret.TOO_LITTLE);
      gotToday.add(id);
      player.award(row['奖励|s']);
      tellDay();
    },
  };
});
