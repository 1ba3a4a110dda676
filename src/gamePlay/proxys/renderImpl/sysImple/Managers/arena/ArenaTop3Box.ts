import type { TopEntry } from '#game';
import { RankTop3Cell } from '#game';
import type { Int64 } from '#netData';

/** Rankings name the same things in two ways. */
interface ArenaTop {
  readonly name?: string;
  readonly szName?: string;
  readonly onlyid?: Int64;
  readonly onlyId?: Int64;
  readonly bodyId?: number;
  readonly bodyID?: number;
  readonly botid?: number;
  readonly racepoint?: number;
  readonly playVal?: number;
  readonly titleId?: number;
}

/** One of the first three of the arena, or of a ranking like it. */
export class ArenaTop3Box extends RankTop3Cell<ArenaTop & TopEntry> {
  protected override render(entry: ArenaTop & TopEntry): void {
    super.render({
      ...entry,
      name: entry.name || entry.szName || '',
      bodyId: entry.bodyId || entry.bodyID,
      onlyId: entry.onlyid ?? entry.onlyId,
      playVal: entry.racepoint ?? entry.playVal,
    });
  }
}
