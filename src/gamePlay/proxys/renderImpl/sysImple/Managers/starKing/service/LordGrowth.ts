import type { pbStarKing } from '#netData';
import type { Player } from '#sample';
import { LordResult } from './LordResult';
import type { Lords } from './Lords';

/** `type` of "3.201". */
export const Step = { CALL: 1, INTENSIFY: 2, AWAKEN: 3, PROMOTE: 4, WEAR: 5 } as const;

/** Badges call star lords, and let them grow. */
export class LordGrowth {
  private readonly _steps: Readonly<Record<number, (lord: pbStarKing) => number>> = {
    [Step.INTENSIFY]: (lord) => this._intensify(lord),
    [Step.AWAKEN]: (lord) => this._awaken(lord),
    [Step.PROMOTE]: (lord) => this._promote(lord),
  };

  constructor(
    private readonly _player: Player,
    private readonly _lords: Lords,
  ) {}

  call(starid: number): number {
    const row = this._lords.rowOf(starid);
    if (!row || row['品质等级|d']) return LordResult.MISSING;
    const model = row['原型id|d'];
    if (this._lords.has(model)) return LordResult.HERE;
    if (!this._pay(row['晋升消耗|s'].split('|')[0], row['资源消耗|s'])) return LordResult.TOO_FEW;
    this._lords.add(model, { starid, jyLv: 0, qhLv: 0, caid_id: 0 });
    return LordResult.CALLED;
  }

  grow(step: number, starid: number): number {
    const lord = this._lords.find(starid);
    const raise = this._steps[step];
    if (!lord || !raise) return this._lords.rowOf(starid) ? LordResult.CALL_FIRST : LordResult.MISSING;
    const result = raise(lord);
    if (!result && lord.caid_id) this._lords.update(lord.caid_id);
    return result;
  }

  private _intensify(lord: pbStarKing): number {
    const row = this._lords.rowOf(lord.starid)!;
    const next = this._lords.levelOf(row['原型id|d'], lord.qhLv + 1);
    if (!next) return LordResult.TOP;
    if (lord.qhLv >= row['强化等级上限|d'] || next['觉醒星级要求|d'] > lord.jyLv) return LordResult.NOT_YET;
    if (!this._pay(next['消耗|s'], next['资源消耗|s'])) return LordResult.TOO_FEW;
    lord.qhLv++;
    return 0;
  }

  private _awaken(lord: pbStarKing): number {
    const row = this._lords.rowOf(lord.starid)!;
    const next = this._lords.starOf(row['原型id|d'], lord.jyLv + 1);
    if (!next) return LordResult.TOP;
    if (lord.jyLv >= row['觉醒星级上限|d'] || next['品质限制|d'] > row['品质等级|d']) return LordResult.NOT_YET;
    if (!this._pay(next['消耗|s'])) return LordResult.TOO_FEW;
    lord.jyLv++;
    return 0;
  }

  private _promote(lord: pbStarKing): number {
    const next = this._lords.rowOf(this._lords.rowOf(lord.starid)!['星灵晋升id|d']);
    if (!next) return LordResult.TOP;
    if (lord.qhLv < Number(next['晋升强化总等级限制|s'])) return LordResult.NOT_YET;
    if (!this._pay(next['晋升消耗|s'], next['资源消耗|s'])) return LordResult.TOO_FEW;
    lord.starid = next['星灵id|d'];
    return 0;
  }

  private _pay(...costs: string[]): boolean {
    return this._player.pay(costs.filter(Boolean).join('|'));
  }
}
