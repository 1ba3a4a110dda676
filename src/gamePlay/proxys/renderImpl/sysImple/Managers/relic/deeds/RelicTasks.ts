import type { pbGodWeaponInfo } from '#netData';
import type { Player } from '#sample';
import { FRESH_RELIC } from '../RelicGrowth';
import { ACTIVE } from '../relicRules';

const Refusal = { LOCKED: 1, UNFINISHED: 2, CLAIMED: 3 } as const;

/** The tasks that wake relics, one relic after the other. */
export class RelicTasks {
  /** Goals by relic. */
  private readonly _tasks = this._player
    .table('mydb_shenqi_tbl')
    .map((row) => row['激活任务|s'].split('|').map(Number));

  constructor(
    private readonly _player: Player,
    private readonly _relics: Map<number, pbGodWeaponInfo>,
  ) {}

  /** How far they are: all, or those that count this deed. */
  tell(what?: string): void {
    const infos = this._tasks.flatMap((ids, i) =>
      ids.flatMap((nIndex, bit) => {
        const type = this._goalOf(nIndex)['目标类型|s'];
        if (what && what !== type) return [];
        return { nIndex, nVal: this._player.done(type), nLog: ((this._relics.get(i + 1)?.task ?? 0) >> bit) & 1 };
      }),
    );
    if (infos.length) this._player.send('9.45', { infos });
  }

  /** The code of a refusal, or 0. */
  claim(index: number, place: number): number {
    const goal = this._goalOf(this._tasks[index - 1]?.[place]);
    const relic = this._relics.get(index) ?? { ...FRESH_RELIC, index, task: 0, lev: 0 };
    if (!goal || (index > 1 && this._relics.get(index - 1)?.task !== ACTIVE)) return Refusal.LOCKED;
    if ((relic.task >> place) & 1) return Refusal.CLAIMED;
    if (this._player.done(goal['目标类型|s']) < goal['完成次数|d']) return Refusal.UNFINISHED;
    relic.task |= 1 << place;
    this._relics.set(index, relic.task === ACTIVE ? { ...FRESH_RELIC, index, task: ACTIVE } : relic);
    this._player.award(goal['奖励|s']);
    this.tell();
    return 0;
  }

  private _goalOf(id: number) {
    return this._player.row('mydb_chengjiu_tbl', id)!;
  }
}
