import type { stThreeVal } from '#netData';
import type { Answers } from '../Answers';
import type { EventRules } from '../events/Event';
import { event } from '../events/Events';
import { asList } from '../lists';
import type { Player } from '../Player';
import type { LotteryRules } from './Lottery';
import { Lottery } from './Lottery';
import type { LotteryTask } from './LotteryTasks';
import { LotteryTasks } from './LotteryTasks';
import { Winners } from './Winners';

const Operation = { CLAIM: 0, ONE: 1, TEN: 2 } as const;
const CLOSED = 1;

interface TaskLotteryRules extends LotteryRules {
  /** Its window, and the entries of the lottery, of the gifts for many draws and of the tasks. */
  readonly window: number;
  readonly entries: readonly [draws: number, gifts: number, tasks: number];
  readonly tasks: readonly LotteryTask[];
  /** Why a draw was refused, as its own command says it. */
  readonly codes: Readonly<Record<'short' | 'capped' | 'full', number>>;
  readonly waits?: EventRules['waits'];
}

/** A lottery with gifts for many draws and with tasks, of which one command tells. */
export class TaskLottery {
  readonly draws: Lottery;
  private readonly _winners: Winners;
  private readonly _tasks: LotteryTasks;
  private readonly _event;

  constructor(
    private readonly _player: Player,
    private readonly _rules: TaskLotteryRules,
  ) {
    const player = _player;
    const { entries, waits, window } = _rules;
    const [draws, gifts, tasks] = entries;
    this.draws = new Lottery(player, _rules);
    this._winners = new Winners(player, `window ${window}`, () => _rules.chances());
    this._event = event(player, window, draws, {
      waits: () => this.draws.hasFree || (waits?.() ?? false),
      invites: () => this.draws.hasItems,
      over: () => this._winners.over(),
    });
    // What was reached is counted once more before the draws are forgotten.
    event(player, window, gifts, { count: () => this.draws.count, over: () => this.draws.over() });
    const notes = event(player, window, tasks, { waits: () => this._tasks.waits, over: () => this._tasks.over() });
    this._tasks = new LotteryTasks(player, notes, _rules.tasks);
  }

  get state() {
    const { count: times, free: freetime, since: baoditimes } = this.draws;
    const task: stThreeVal[] = this._tasks.state;
    return { times, freetime, baoditimes, task, selflogs: this._winners.own, svrlogs: this._winners.all };
  }

  /** What the player asks for, with the answer. */
  act({ index, optype }: { readonly index: number; readonly optype: number }) {
    const answer = (errcode: number, arrayprize: ReturnType<typeof asList> = []) => ({
      optype,
      index,
      errcode,
      arrayprize,
    });
    if (!this._event.isSeen || !Object.values<number>(Operation).includes(optype)) return answer(CLOSED);
    if (optype === Operation.CLAIM) {
      const code = this._tasks.claim(index);
      if (!code) this._player.send('28.43', { infos: asList(this._tasks.rewardOf(index)) });
      return answer(code);
    }
    const draws = optype === Operation.TEN ? 10 : 1;
    const { prizes, refused } = this.draws.draw(draws);
    if (refused) return answer(this._rules.codes[refused]);
    this._winners.add(prizes);
    this._tasks.drew(draws);
    return answer(0, asList(prizes.map(({ count, item }) => `${item}_${count}`).join('|')));
  }

  /** What it hears; `tell` says how it stands. */
  hears(tell: () => void): Answers {
    return {
      login: tell,
      newDay: () => {
        this.draws.newDay();
        tell();
      },
      did: (what, count) => {
        if (this._tasks.did(what, count)) tell();
      },
      lacks: () => this._tasks.lacks,
      paid: (recharge, _, ordered) => {
        if (this._tasks.paid(recharge, ordered)) tell();
      },
    };
  }
}
