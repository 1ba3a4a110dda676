import type { Player } from '#sample';
import { starsFor } from '#sample';
import { LEFT_TEAM, RIGHT_TEAM } from '../castRules';
import { PILLAR_FUNCTION } from '../pillarRules';
import type { StageWeek } from './StageWeek';

/** Code of "7.30": a pillar has nobody of its own. */
const ONE_TEAM = 1;

/** Both pillars are held in one go. */
export class StageFights {
  constructor(
    private readonly _player: Player,
    private readonly _week: StageWeek,
  ) {}

  fight(stage: number): void {
    const player = this._player;
    const { stages, won } = this._week;
    const row = stages.find((each) => each['关卡序号|d'] === stage);
    if (!row || !this._isOpen() || stage > won.size + 1) return;
    if (!this._hasTwoTeams()) {
      player.result('7.30', ONE_TEAM);
      return;
    }
    const bits = starsFor(player, LEFT_TEAM, [
      { kind: row['条件2类型枚举|d'], compare: row['条件2比较符|d'], count: row['条件2参数|d'] },
      { kind: row['条件3类型枚举|d'], compare: row['条件3比较符|d'], count: row['条件3参数|d'] },
    ]);
    const left = player.fight(row['左柱副本id|d'], LEFT_TEAM);
    // Once the left pillar has fallen nobody fights for the right one.
    const right = left.win ? [player.fight(row['右柱副本id|d'], RIGHT_TEAM)] : [];
    const tell = (): void => this._week.tell();
    player.play([left, ...right], (win) => {
      if (!win) return { tell };
      // A new week may have begun meanwhile: the prize is earned all the same.
      const isFirst = !won.has(stage);
      won.set(stage, (won.get(stage) ?? 0) | bits);
      return { items: isFirst ? row['关卡奖励|s'] : '', tell };
    });
  }

  private _isOpen(): boolean {
    return this._player.level >= (this._player.row('mydb_FunctionOpen_tbl', PILLAR_FUNCTION)?.['开启等级|d'] ?? 0);
  }

  /** Nobody holds both pillars at once. */
  private _hasTwoTeams(): boolean {
    const [left, right] = [LEFT_TEAM, RIGHT_TEAM].map((team) =>
      this._player.teams[team].infos.map(({ cardonlyid }) => cardonlyid),
    );
    return left.length > 0 && right.length > 0 && !left.some((hero) => right.includes(hero));
  }
}
