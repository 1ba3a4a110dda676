import { event, postOf, sample } from '#sample';
import { QianChouOperate } from './QianChouOperate';
import { GIFT, POINTS, PRICE, Ret, TenSlots } from './TenSlots';

const { LOTTERY, RECEIVE, RESET, TIHUAN } = QianChouOperate;
const TYPE = 73;
const DRAWS = 194;
const TASKS = 195;

/** Ten draws at a time for four slots, one of which the player keeps. */
export default sample((player) => {
  const slots = new TenSlots(player, () => run.endtime);
  const run = event(player, TYPE, DRAWS, {
    waits: () => slots.mayKeep,
    invites: () => !slots.hasKept && player.count(POINTS) >= player.setting(PRICE),
    over: () => {
      // Who forgot to choose gets the best, however few there are, and once more for the gift: it may be the same one again.
      const { best: items, choices } = slots;
      const text = '千帖已经收摊。你没来得及选，掌柜替你挑了最好的一组。';
      for (let i = 0; items && i < choices; i++) postOf(player).send(player, { title: run.name, text, items });
      slots.empty();
    },
  });
  event(player, TYPE, TASKS);

  const tell = (): void => player.send('28.241', slots.state);
  const act = (operate: number, pos: number): number => {
    if (!run.id) return Ret.CLOSED;
    if (operate === LOTTERY) return slots.draw();
    if (operate === TIHUAN) return slots.replace(pos);
    if (operate === RECEIVE) return slots.keep(pos);
    return operate === RESET ? slots.reset() : Ret.CLOSED;
  };

  return {
    opensWith: run,
    login: tell,
    newDay: tell,
    sells: (recharge) => {
      if (recharge !== GIFT) return true;
      const until = run.id && slots.giftEnds;
      return until > 0 && { until, items: slots.best };
    },
    paid: (recharge) => {
      if (recharge !== GIFT) return;
      slots.takeGift();
      tell();
    },
    '28.240': ({ operate, pos }) => {
      const thecode = act(operate, pos);
      tell();
      player.send('28.242', { operate, pos, thecode });
    },
  };
});
