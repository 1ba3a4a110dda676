import { Events, event, sample } from '#sample';

const TYPE = 33;
const TAB = 330;

/** Packs before a new hero comes: one opens with each day of a login, and each can be had once. */
export default sample((player) => {
  let logindays = 0;
  /** By day. */
  let buylog = 0;
  const isOpen = (day: number): boolean => day > 0 && day <= logindays && !((buylog >>> day) & 1);
  const sale = event(player, TYPE, TAB, {
    invites: () => Array.from({ length: logindays }, (_, i) => i + 1).some(isOpen),
    over: () => {
      logindays = buylog = 0;
    },
  });
  /** By day; its other items only tell what the hero's own days will bring. */
  const packs = () => sale.items.filter((item) => item['关键字2|d']);
  const dayOf = (recharge: number): number => packs().findIndex((item) => item['关键字2|d'] === recharge) + 1;
  const packOf = (day: number): string => packs()[day - 1]['奖励物品（战）|s'];
  const runs = player.rowsWith('mydb_huodongzhu_tbl_utf8', { '活动类型|d': TYPE }).map((run) => run['主条目|d']);
  const isPack = (recharge: number): boolean =>
    player.rowsWith('mydb_huodongzi_tbl', { '关键字2|d': recharge }).some((item) => runs.includes(item['主条目|d']));
  const tell = (): void => player.send('28.94', { logindays, buylog });
  return {
    login: tell,
    newDay: tell,
    did: (what) => {
      if (what !== 'loginDays' || !sale.id) return;
      logindays = Math.min(packs().length, logindays + 1);
      tell();
      Events.of(player).list(TYPE);
    },
    sells: (recharge) => {
      const day = dayOf(recharge);
      if (!isPack(recharge) || !isOpen(day)) return !isPack(recharge);
      return { until: sale.endtime, items: packOf(day) };
    },
    paid: (recharge) => {
      const day = dayOf(recharge);
      if (!isOpen(day)) return;
      buylog |= 1 << day;
      player.award(packOf(day));
      tell();
    },
  };
});
