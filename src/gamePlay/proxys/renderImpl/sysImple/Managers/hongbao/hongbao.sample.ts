import { event, multiplied, sample } from '#sample';
import { bitOf, rainAt, rainTimes } from './rainTimes';

const TYPE = 44;
const SUB_TYPE = 1;
const Ret = { ER_OPEN: 1, ER_TIME: 2, ER_GET: 3 } as const;
/** Nobody can catch more while it rains, nor in a second of it. */
const MOST = 200;
const QUICKEST = 12;

/** Red packets rain twice a day: who catches many gets more. */
export default sample((player) => {
  const times = rainTimes((id) => player.setting(id));
  const rain = event(player, TYPE, SUB_TYPE, { waits: () => canPlay() });
  const now = () => rainAt(player.now - player.beginOf(player.today), times);
  const canPlay = () => now().isOn && !(taken & bitOf(now()));
  let taken = 0;
  /** The rain that the player is out in: a call or a lost line may keep them long. */
  let out: { readonly bit: number; readonly day: number; readonly since: number } | null = null;
  let told = false;

  const tell = () => {
    told = canPlay();
    if (rain.id) player.send('28.138', { getlog: taken, hasdot: told });
  };
  const answer = (step: boolean, errcode: number, hbnum = 0) => player.send('28.137', { errcode, hbnum, step });
  const begin = (): number => {
    if (!rain.id) return Ret.ER_OPEN;
    if (!now().isOn) return Ret.ER_TIME;
    if (!canPlay()) return Ret.ER_GET;
    out = { bit: bitOf(now()), day: player.today, since: player.now };
    return 0;
  };
  /** A gift for each packet, and the best of the others that so many reach. */
  const giftsFor = (count: number): string => {
    const [first, ...more] = rain.items;
    const best = more.findLast((item) => count >= item['关键字1|d'])?.['奖励物品（战）|s'];
    return [multiplied(first['奖励物品（战）|s'], count), best].filter(Boolean).join('|');
  };
  const collect = (caught: number): number => {
    if (!rain.id) return Ret.ER_OPEN;
    if (!out) return Ret.ER_TIME;
    if (out.day === player.today) taken |= out.bit;
    const most = Math.min(MOST, QUICKEST * (player.now - out.since));
    out = null;
    const count = Math.min(most, Math.max(0, caught));
    if (count) player.award(giftsFor(count));
    tell();
    return 0;
  };

  return {
    opensWith: rain,
    login: tell,
    newDay: () => {
      taken = 0;
      tell();
    },
    passes: () => {
      if (told !== canPlay()) tell();
    },
    '28.137': ({ hbnum, step }) => answer(step, step ? collect(hbnum) : begin(), hbnum),
  };
});
