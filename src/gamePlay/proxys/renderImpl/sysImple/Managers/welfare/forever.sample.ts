/*
 * Plays the server for three offers that share one state message, '50.52'. Payments and claims
 * change the sets and counters held here, and `tell` then sends the whole state anew. A week
 * starts with a payment, moves on by one with each day of login and gives way to the next once all
 * its stages are claimed. The turn of the day settles what the card still owes before it clears
 * the daily marks.
 */
import { postOf, sample } from '#sample';

/** Gifts that are sold once, a card for ever, and weeks of gifts that are sold one after the other. */
export default sample((player) => {
  const gifts = player.table('mydb_yongjiulibao_tbl');
  const [card] = player.table('mydb_yongjiuka_tbl');
  const weeks = player.table('mydb_zhouzhoule_tbl');
  const last = Math.max(...weeks.map((row) => row['类型|d']));
  const taken = new Set<number>();
  const got = new Set<number>();
  let hasCard = false;
  let isClaimed = false;
  /** The last one that was counted. */
  let day = player.today;
  let week = 1;
  let days = 0;
  const stages = () => weeks.filter((row) => row['类型|d'] === week);
  const isFree = (recharge: number): boolean => player.row('mydb_recharge_tbl', recharge)?.['需要金额|d'] === 0;
  const tell = () => {
    const weekState = { week, weekdays: days, weekgot: [...got] };
    player.send('50.52', { gifts: [...taken], card: hasCard, cardtoday: isClaimed, ...weekState });
  };
  // Gives the award text, or an empty string when nothing is due. Stage 0 is the card's daily pay;
  // from 1 on it is a day of the week's gifts.
  const claim = (stage: number): string => {
    if (stage === 0) {
      if (!hasCard || isClaimed) return '';
      isClaimed = true;
      return card['每日奖励|s'];
    }
    const row = stage <= days && !got.has(stage) ? stages().find((each) => each['阶段|d'] === stage) : undefined;
    if (!row) return '';
    got.add(stage);
    return row['阶段奖励|s'];
  };
  return {
    login: tell,
    newDay: () => {
      const text = '还没领的永久卡奖励，随信送到。';
      // Days since the last count, less one if that day's pay was claimed. Three days away without
      // a claim make 3, a claim and one day make 0.
      const missed = hasCard ? player.today - day - Number(isClaimed) : 0;
      const items = Array(missed).fill(card['每日奖励|s']).join('|');
      if (items) postOf(player).send(player, { title: '永久卡', text, items });
      day = player.today;
      isClaimed = false;
      for (const row of gifts) if (isFree(row['充值档位|d'])) taken.delete(row['序号|d']);
      if (days && got.size === stages().length) {
        // The last week leads back to the first: with 4 weeks, 4 % 4 + 1 = 1. Days at 0 put the
        // week's starter on sale again.
        [week, days] = [(week % last) + 1, 0];
        got.clear();
      }
      tell();
    },
    did: (what) => {
      // At 0 days the week is not paid for, so logins don't count.
      if (what !== 'loginDays' || !days) return;
      days = Math.min(days + 1, stages().length);
      tell();
    },
    sells: (recharge) => {
      if (recharge === card['充值档位|d']) return !hasCard;
      if (weeks.some((row) => row['充值档位|d'] === recharge)) return !days && stages()[0]['充值档位|d'] === recharge;
      const gift = gifts.find((row) => row['充值档位|d'] === recharge);
      return !gift || (!taken.has(gift['序号|d']) && (!gift['关联礼包|d'] || taken.has(gift['关联礼包|d'])));
    },
    paid: (recharge) => {
      const gift = gifts.find((row) => row['充值档位|d'] === recharge);
      if (gift) {
        taken.add(gift['序号|d']);
        player.award(gift['礼包奖励|s']);
      } else if (recharge === card['充值档位|d']) {
        hasCard = true;
        player.award(card['购买奖励|s']);
      } else if (!days && stages()[0]['充值档位|d'] === recharge) {
        days = 1;
        player.award(stages()[0]['激活奖励|s']);
      } else return;
      tell();
    },
    '50.51': ({ stage }) => {
      const items = claim(stage);
      if (items) player.award(items);
      tell();
    },
  };
});
