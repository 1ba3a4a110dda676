import type { Reply } from '#game';
import { FarmCardTpl } from './FarmCardTpl';
import { FarmCard } from './farmRules';

type Entry = Reply<'13.21'>['info'][number];

/** The player's farm cards, as the server last told of them. */
export class FarmCards {
  private readonly _entries = new Map<number, Entry>();

  /** Tells whether one of them is a farm card. */
  update(info: readonly Entry[]): boolean {
    const own = info.filter(({ monthcardtype: type }) => type === FarmCard.MONTHLY || type === FarmCard.FOR_EVER);
    for (const entry of own) this._entries.set(entry.monthcardtype, entry);
    return own.length > 0;
  }

  get isAct(): boolean {
    return this._left(FarmCard.MONTHLY) > 0;
  }
  get actForever(): boolean {
    return this._left(FarmCard.FOR_EVER) > 0;
  }
  get hasAny(): boolean {
    return this.isAct || this.actForever;
  }
  /** Days after today. */
  get daysLeft(): number {
    return Math.max(0, this._left(FarmCard.MONTHLY) - 1);
  }

  /** The card that pays, today's share of it and how long it has done so. */
  get paying() {
    const type = this.actForever ? FarmCard.FOR_EVER : FarmCard.MONTHLY;
    const tpl = FarmCardTpl.ofType(type);
    const left = this._left(type);
    const passed = type === FarmCard.FOR_EVER ? `${left - 1}/∞` : `${(tpl?.days ?? 0) - left + 1}/${tpl?.days ?? 0}`;
    return { type, passed, daily: tpl?.ybShow[0] ?? null };
  }
  get isTaken(): boolean {
    return [...this._entries.values()].some(({ todayget }) => todayget !== 0);
  }

  private _left(type: number): number {
    return this._entries.get(type)?.left ?? 0;
  }
}
