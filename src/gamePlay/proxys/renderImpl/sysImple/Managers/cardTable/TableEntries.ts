import type { ActFrameManager } from '#game';
import { ActivityMainTpl, ActivitySubTpl, RmbTpl, SummonTpl } from '#game';

/** The entries of a card table, counted from the one of its tab, which has the goals. */
export const TableEntry = {
  DRAWS: -1,
  GOALS: 0,
  PACKS: 1,
  TRAINING: 2,
} as const;

/** What the tables say of a card table that runs. */
export class TableEntries {
  constructor(
    private readonly _master: ActFrameManager,
    private readonly _type: number,
    private readonly _subType: number,
  ) {}

  /** Null while it doesn't run. */
  get(offset: number): ActivityMainTpl | null {
    const row = this._master.getFindOpenActivityInfo(this._type, this._subType);
    return row && ActivityMainTpl.queryByID(row.mainID + offset);
  }

  /** What the first row of an entry names. */
  textOf(offset: number): string {
    const entry = this.get(offset);
    return (entry && ActivitySubTpl.queryByMainID(entry.mainID)[0]?.desc) ?? '';
  }

  get pools(): readonly SummonTpl[] {
    const entry = this.get(TableEntry.DRAWS);
    const types = (entry && ActivitySubTpl.queryByMainID(entry.mainID)[0]?.param4Desc.split('|')) ?? [];
    return types.flatMap((type) => SummonTpl.queryByType(Number(type)) ?? []);
  }

  packs(offset: number): readonly RmbTpl[] {
    return RmbTpl.listOf(this.textOf(offset));
  }
}
