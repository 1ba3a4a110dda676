import { Investment, JADE, postOf, sample, Welcome } from '#sample';
import { ReturnType } from './ReturnType';

const { GIFT, PASS, POINTS, SHOP } = ReturnType;
/** Their pass, as reward passes are numbered. */
const LADDER = 8;
const Ret = { ER_SUCC: 0, ER_FALSE: 1, ER_OPEN: 2, ER_EXIST: 3, ER_SOLD_OUT: 4, ER_FULL: 5, ER_YB: 6 } as const;
/** Points for each day with a login. */
const LOGIN = 10;
/** Points for each daily task. */
const TASK = 5;

/** Whoever was away for long finds gifts, packs and a pass. */
export default sample((player) => {
  const welcome = Welcome.of(player);
  const rowsOf = (type: number) => player.table('mydb_huiguihuodong_tbl').filter((row) => row['类型|d'] === type);
  let value = 0;
  const taken = new Set<number>();
  let hasGift = false;
  /** Purchases of points today. */
  let bought = 0;
  let wasOpen = false;
  /** It began with this login. */
  let isNews = false;

  const waiting = () => rowsOf(POINTS).filter((row) => value >= row['领奖条件|d'] && !taken.has(row['排序|d']));
  const tell = (): void =>
    player.send('28.129', {
      isopen: welcome.id > 0,
      reddot: [POINTS, GIFT, SHOP].map((subid) => ({
        subid,
        isopen: welcome.id,
        hasdot: Number(subid === POINTS && waiting().length > 0),
      })),
    });
  const show = (type: number): void => {
    if (!welcome.id || !rowsOf(type).length) return;
    const bits = [...taken].reduce((sum, order) => sum | (1 << (order - 1)), 0);
    const prizeone = type === POINTS ? bits : Number(type === GIFT && hasGift);
    player.send('28.130', { type, prizeone, starttime: welcome.begintime, value: type === POINTS ? value : 0 });
  };
  /** Another welcome begins with nothing done. What was earned in the last one isn't lost. */
  const end = (): void => {
    const left = waiting().map((row) => row['奖励|s']);
    const items = new Investment(player).sumOf(left.join('|'));
    const text = '灯先熄了，屋里的东西都给你装好了。';
    if (items) postOf(player).send(player, { title: '灯还亮着', text, items });
    taken.clear();
    value = 0;
    hasGift = false;
  };
  /** More points would bring nothing. */
  const isFull = (item: number): boolean => {
    const ladder = player.table('mydb_ZhanLing_tbl').filter((row) => row['战令类型|d'] === LADDER);
    return ladder.every((row) => row['领取条件值|d'] <= player.count(item));
  };
  const claim = (index: number, type: number): number => {
    const row = rowsOf(type).find((each) => each['序号|d'] === index);
    if (!welcome.id) return Ret.ER_OPEN;
    if (!row || (type !== POINTS && type !== PASS)) return Ret.ER_EXIST;
    if (type === PASS) {
      if (isFull(Number(row['奖励|s'].split('_')[0]))) return Ret.ER_FULL;
      if (bought >= row['领取次数|d']) return Ret.ER_SOLD_OUT;
      if (!player.pay(`${JADE}_${row['领奖条件|d']}`)) return Ret.ER_YB;
      bought++;
    } else {
      if (!waiting().includes(row)) return Ret.ER_FALSE;
      taken.add(row['排序|d']);
    }
    player.award(row['奖励|s']);
    return Ret.ER_SUCC;
  };
  const isGift = (recharge: number): boolean => rowsOf(GIFT).some((row) => Number(row['充值编号|s']) === recharge);

  return {
    login: tell,
    newDay: () => {
      bought = 0;
      if (wasOpen && !welcome.id) end();
      wasOpen = welcome.id > 0;
      tell();
    },
    did: (what, count) => {
      if (what === 'login' && welcome.comes()) isNews = wasOpen = true;
      // By now others have counted the login.
      if (what === 'loginDays' && isNews) {
        isNews = false;
        player.did('returned');
      }
      if (!welcome.id || (what !== 'login' && what !== 'dailyTask')) return;
      value += what === 'login' ? LOGIN : TASK * count;
      tell();
    },
    sells: (recharge) => {
      if (!isGift(recharge)) return true;
      return welcome.id > 0 && !hasGift && { until: welcome.endtime, items: rowsOf(GIFT)[0]['奖励|s'] };
    },
    paid: (recharge) => {
      if (!isGift(recharge)) return;
      hasGift = true;
      player.award(rowsOf(GIFT)[0]['奖励|s']);
      show(GIFT);
    },
    '28.130': ({ type }) => show(type),
    '28.131': ({ index, type }) => {
      player.send('28.131', { index, type, errcode: claim(index, type) });
      tell();
    },
  };
});
