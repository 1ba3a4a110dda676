import { fenOf, MonthCards, postOf, sample } from '#sample';

/** Cards for all that was paid are numbered from here on. */
const EARNED = 100;
const JADE_RATE = 10;
const MONTH = 30;
/** Who has this one pays less for the farm's card for ever. */
const FARM = 29;

/** Cards pay once a day until their last day, by mail what nobody claimed; buying one again makes it longer. */
export default sample((player) => {
  const cards = player.table('mydb_yueka_tbl');
  const earned = player.table('mydb_tequanka_tbl');
  const owned = MonthCards.of(player);
  const taken = new Set<number>();
  let paid = 0;
  let day = player.today;
  const tell = () =>
    player.send('13.21', {
      info: owned.types.map((type) => ({
        monthcardtype: type,
        left: owned.leftOf(type),
        todayget: Number(taken.has(type)),
      })),
    });
  const dayOf = (type: number): string | undefined =>
    type > EARNED
      ? earned.find((row) => row['种类|d'] === type - EARNED)?.['可领奖励|s']
      : cards.find((row) => row['类型|d'] === type)?.['实际领取元宝数量|s'];
  const soldFor = (recharge: number) =>
    cards.find((row) => [row['充值档位id|d'], row['特殊充值id|d']].includes(recharge));
  const mailRest = (): void => {
    const items = owned.types
      .flatMap((type) =>
        Array(owned.daysSince(type, day))
          .fill(dayOf(type))
          .slice(Number(taken.has(type))),
      )
      .join('|');
    const text = '还没领的月卡奖励，随信送到。';
    if (items) postOf(player).send(player, { title: '月卡', text, items, keepDay: MONTH });
  };
  return {
    login: tell,
    newDay: () => {
      mailRest();
      day = player.today;
      taken.clear();
      tell();
    },
    sells: (recharge) => {
      const card = soldFor(recharge);
      if (!card) return true;
      if (recharge === card['特殊充值id|d'] && !owned.leftOf(FARM)) return false;
      return card['持续天数|d'] > 0 || !owned.leftOf(card['类型|d']);
    },
    paid: (recharge) => {
      paid += fenOf(player, recharge) / JADE_RATE;
      for (const row of earned) {
        const type = EARNED + row['种类|d'];
        if (paid >= row['累充金额|d'] && !owned.types.includes(type)) owned.extend(type, row['持续天数|d']);
      }
      const card = soldFor(recharge);
      if (card) {
        owned.extend(card['类型|d'], card['持续天数|d']);
        player.award(card['购买获得奖励|s']);
      }
      tell();
    },
    '13.20': ({ type }) => {
      const items = dayOf(type);
      if (!items || taken.has(type) || !owned.leftOf(type)) return;
      taken.add(type);
      player.award(items);
      tell();
    },
  };
});
