import type { View } from '#engine';
import type { Int64, pbFightBriefing } from '#netData';
import { TipsBase } from '../tips/TipsBase';

const BRIEFINGS = 6;

/** The fights of a series, which the server keeps: it tells of them once the panel is open. */
export abstract class StoredFightsTip<V extends View, Info> extends TipsBase<V, Info> {
  private _briefings: readonly pbFightBriefing[] = [];

  /** How battle records number the mode. */
  protected abstract readonly kind: number;
  protected abstract get ids(): readonly Int64[];

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      '2.73': ({ briefinginfo_arr, opttype }) => {
        if (opttype !== BRIEFINGS) return;
        this._briefings = briefinginfo_arr;
        this.renderInfo();
      },
    });
  }

  override beforeOpen(): boolean {
    return !!this._info;
  }

  protected override afterOpen(): void {
    this._briefings = [];
    super.afterOpen();
    const { ids, kind: fightresulttype } = this;
    if (ids.length) this.sendRpcNotice('2.70', { opttype: BRIEFINGS, fightresulttype, recordindex_arr: [...ids] });
  }

  /** Until the server has told of it there is nothing. */
  protected briefingOf(id: Int64): pbFightBriefing | undefined {
    return this._briefings.find(({ fightindex }) => `${fightindex}` === `${id}`);
  }
}
