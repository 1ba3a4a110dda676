/*
 * Plays the server's part for one player: it takes '28.139' requests and sends the whole state as
 * '28.140'. Chart, lamps and tasks each keep their own state, and `tell` reads them anew every
 * time. A request that succeeds through `answer` sends the state before the result, so the client
 * has the new counts when the prizes arrive.
 */
import { asList, event, LotteryTasks, sample } from '#sample';
import { StarChart } from './nights/StarChart';
import { StarLamps } from './nights/StarLamps';
import { StarRet } from './nights/StarRet';
import { StarOperation } from './StarOperation';

const { FIX_POOL, ONE, QUERY, TASK, TEN, WEEK_CARD } = StarOperation;
const TYPE = 46;
const TASKS = 105;
const PASS = 28;

/** The nights of the stars: a chart to draw from, lamps to light, and tasks. */
export default sample((player) => {
  const chart = new StarChart(player, TYPE);
  const lamps = new StarLamps(player, TYPE);
  // `tasks` is declared below and itself takes `notes`. The arrow functions put off reading it, so
  // they must not run before both exist.
  const notes = event(player, TYPE, TASKS, { waits: () => tasks.waits, over: () => tasks.over() });
  const tasks = new LotteryTasks(
    player,
    notes,
    player.table('mydb_zhanxingrenwu_tbl').map((row) => ({
      id: row['序号|d'],
      kind: row['任务类型|d'],
      need: row['任务条件|d'],
      reward: row['奖励|s'],
    })),
  );
  const tell = (): void =>
    player.send('28.140', {
      freetimes: chart.lottery.free,
      cheattimes: chart.lottery.since,
      poollevel: chart.level,
      ...lamps.state,
      task: tasks.state,
      tasknum: tasks.state.filter(({ val2 }) => val2).length,
      selflogs: chart.winners.own,
      svrlogs: chart.winners.all,
    });
  /** With what was won, or the code of a refusal. */
  const answer = (optype: number, outcome: string | number, index = 0): void => {
    // A number is a code and a string is the items won. The number 0, which `fix` returns, means
    // success without prizes.
    const [errcode, items] = typeof outcome === 'number' ? [outcome, ''] : [0, outcome];
    // First how things stand now, then what came of it.
    if (!errcode) tell();
    player.send('28.139', { optype, errcode, index, prize: asList(items) });
  };
  const draw = (optype: number, draws: number): void => {
    const outcome = chart.draw(draws);
    // Only a draw that took place counts for the tasks and the pass; a refusal is a number and
    // goes straight to the answer.
    if (typeof outcome === 'string') {
      tasks.drew(draws);
      player.did(`pass${PASS}`, draws);
    }
    answer(optype, outcome);
  };
  return {
    opensWith: chart.event,
    login: tell,
    newDay: () => {
      chart.lottery.newDay();
      tell();
    },
    did: (what, count) => {
      if (tasks.did(what, count)) tell();
    },
    sells: (recharge) => !lamps.isCard(recharge) || lamps.offer,
    lacks: () => tasks.lacks,
    paid: (recharge, _, ordered) => {
      const isCard = lamps.isCard(recharge);
      if (isCard) lamps.buyCard();
      // `tasks.paid` stands first so that it runs for the card as well; behind `isCard` it would
      // be skipped.
      if (tasks.paid(recharge, ordered) || isCard) tell();
    },
    '28.139': ({ index, optype }) => {
      // While the event is closed, every request gets the same refusal. For a task, a code other
      // than 0 from `claim` is the answer, and 0 lets the reward through.
      if (!chart.event.id) answer(optype, StarRet.CLOSED);
      else if (optype === FIX_POOL) answer(optype, chart.fix());
      else if (optype === ONE) draw(optype, 1);
      else if (optype === TEN) draw(optype, 10);
      else if (optype === TASK) answer(optype, tasks.claim(index) || tasks.rewardOf(index), index);
      else if (optype === WEEK_CARD) answer(optype, lamps.light(index), index);
      else if (optype === QUERY) tell();
    },
  };
});
