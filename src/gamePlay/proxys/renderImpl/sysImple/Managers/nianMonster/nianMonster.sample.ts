/*
 * Sets up the year-beast event for one player: the event tabs, a task list and a hunt, tied
 * together by callbacks. Deeds and payments go to the tasks first, and the hunt is told to pass
 * the news on only when the tasks report something. Request 16.82 goes straight to the hunt, which
 * reaches the tasks through the small adapter given to it.
 */
import { asList, BeastHunt, cashIn, event, LotteryTasks, rankBy, sample, sendPrize } from '#sample';

const TYPE = 49;
const BEAST = 113;
const DAMAGE = 114;
const TASKS = 115;
const SHELF = 116;
const TOKEN = 673200;
const PASS = 23;
const RANKING = 67320001;

/** The last nights of the year: all frighten one beast, which pays for it. */
export default sample((player) => {
  // The callbacks here and below name `tasks` and `hunt` before those constants are set, so none
  // may run until the set-up is done; an earlier call would throw.
  const tasks = new LotteryTasks(
    player,
    event(player, TYPE, TASKS, { waits: () => tasks.waits, over: () => tasks.over() }),
    player.table('mydb_nianshourenwu_tbl').map((row) => ({
      id: row['序号|d'],
      kind: row['触发类型|s'],
      need: row['任务条件|d'],
      reward: row['奖励|s'],
    })),
  );
  const shelf = event(player, TYPE, SHELF, { over: () => cashIn(player, TOKEN) });
  event(player, TYPE, DAMAGE, { waits: () => hunt.waits, invites: () => hunt.invites });
  const beast = event(player, TYPE, BEAST, {
    waits: () => hunt.waits,
    invites: () => hunt.invites,
    over: () => {
      sendPrize(player, RANKING, beast.name);
      if (hunt.harm) player.did('frame9');
      hunt.over();
    },
  });
  const hunt = new BeastHunt(player, beast, {
    name: 'year',
    answers: '16.83',
    pass: PASS,
    levels: player.table('mydb_nianshou_tbl'),
    tiers: player.table('mydb_nianshoushanghai_tbl'),
    tasks: {
      get state() {
        // A state of val1 3, val2 1 and val3 10 becomes index 3, claimed, with a progress of 10.
        return tasks.state.map(({ val1, val2, val3 }) => ({ index: val1, bget: val2 > 0, value: val3 }));
      },
      drew: (times) => tasks.drew(times),
      claim: (id) => {
        const code = tasks.claim(id);
        // A code of 0 means that the claim went through, so only then is the reward shown; the
        // code goes back to the hunt either way.
        if (!code) player.send('28.43', { infos: asList(tasks.rewardOf(id)) });
        return code;
      },
    },
  });
  rankBy(player, RANKING, () => hunt.harm);
  const tell = () => hunt.tell();
  return {
    opensWith: beast,
    login: tell,
    newDay: () => {
      // Letters may bring tokens when the shelf has closed.
      if (!shelf.id) cashIn(player, TOKEN);
      tell();
    },
    did: (what, count) => {
      if (tasks.did(what, count)) hunt.tellTasks();
    },
    lacks: () => tasks.lacks,
    paid: (recharge, _, ordered) => {
      if (tasks.paid(recharge, ordered)) hunt.tellTasks();
    },
    '16.82': (request) => hunt.answer(request),
  };
});
