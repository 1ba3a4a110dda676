import type { Event } from '../events/Event';
import { GoalState } from '../GoalState';
import { numbers } from '../lists';
import type { Player } from '../Player';
import { postOf } from '../players/Post';

/** What many draws of an event bring. Who has had all begins again. */
export class DrawGoals {
  /** Draws of this round. */
  count = 0;
  private _round = 0;
  private readonly _claimed = new Set<number>();

  constructor(
    private readonly _player: Player,
    /** The entry that has them. */
    private readonly _event: Pick<Event, 'id' | 'name'>,
  ) {}

  get state() {
    const prizes = this._goals.map(({ need }) => ({ state: this._stateOf(need) }));
    return { prizes, resettime: this._round };
  }

  claim(need: number): void {
    const gift = this._take(need);
    if (gift) this._player.award(gift);
  }

  /** What was reached and not claimed comes by mail, however many rounds it fills. */
  over(): void {
    const gifts: string[] = [];
    let round: number;
    do {
      round = this._round;
      for (const { need } of this._goals) gifts.push(this._take(need));
    } while (this._round > round);
    postOf(this._player).gatherUnclaimed(this._player, this._event.name, gifts.filter(Boolean).join('|'));
    this.count = this._round = 0;
    this._claimed.clear();
  }

  /** What a goal that was reached gives, once. */
  private _take(need: number): string {
    const goal = this._goals.find((each) => each.need === need);
    if (!goal || this._stateOf(need) !== GoalState.REACHED) return '';
    this._claimed.add(need);
    if (this._claimed.size === this._goals.length) {
      this._claimed.clear();
      this._round++;
      this.count -= this._goals.at(-1)!.need;
    }
    return goal.gift;
  }

  private _stateOf(need: number): number {
    if (this._claimed.has(need)) return GoalState.CLAIMED;
    return this.count >= need ? GoalState.REACHED : GoalState.OPEN;
  }

  private get _goals(): { readonly need: number; readonly gift: string }[] {
    const row = this._player.table('mydb_dabiaojiangli_tbl').find((each) => each['主条目id|d'] === this._event.id);
    return numbers(row?.['奖励|s']).map(([need, item, count]) => ({ need, gift: `${item}_${count}` }));
  }
}
