import { sample } from '#sample';

/** Cards for all that was paid are numbered from here on. */
const EARNED = 100;
const JADE_RATE = 10;
const FOR_EVER = 36_500;

/** Cards pay once a day until their last day; buying one again makes it longer. */
export default sample((player) => {
  const cards = player.table('mydb_yueka_tbl');
  const earned = player.table('mydb_tequanka_tbl');
  /** By card, the first day on which it pays no more. */
  const ends = new Map<number, number>();
  const taken = new Set<number>();
  let paid = 0;
  const leftOf = (type: number) => Math.max(0, (ends.get(type) ?? 0) - player.today);
  const tell = () =>
    player.send('13.21', {
      info: [...ends.keys()].map((type) => ({
        monthcardtype: type,
        left: leftOf(type),
        todayget: Number(taken.has(type)),
      })),
    });
  const extend = (type: number, days: number) => ends.set(type, player.today + leftOf(type) + (days || FOR_EVER));
  const dayOf = (type: number): string | undefined =>
    type > EARNED
      ? earned.find((row) => row['种类|d'] === type - EARNED)?.['可领奖励|s']
      : cards.find((row) => row['类型|d'] === type)?.['实际领取元宝数量|s'];
  const soldFor = (recharge: number) =>
    cards.find((row) => [row['充值档位id|d'], row['特殊充值id|d']].includes(recharge));
  return {
    login: tell,
    newDay: () => {
      taken.clear();
      tell();
    },
    sells: (recharge) => {
      const card = soldFor(recharge);
      return !card || card['持续天数|d'] > 0 || !leftOf(card['类型|d']);
    },
    paid: (recharge) => {
      paid += (player.row('mydb_recharge_tbl', recharge)?.['需要金额|d'] ?? 0) / JADE_RATE;
      for (const row of earned) {
        const type = EARNED + row['种类|d'];
        if (paid >= row['累充金额|d'] && !ends.has(type)) extend(type, row['持续天数|d']);
      }
      const card = soldFor(recharge);
      if (card) {
        extend(card['类型|d'], card['持续天数|d']);
        player.send('28.43', { infos: player.gain(card['购买获得奖励|s']) });
      }
      tell();
    },
    '13.20': ({ type }) => {
      const items = dayOf(type);
      if (!items || taken.has(type) || !leftOf(type)) return;
      taken.add(type);
      player.send('28.43', { infos: player.gain(items) });
      tell();
    },
  };
});
