import type { TopEntry } from '#game';
import { RankTop3Cell, StrTools, Texts } from '#game';
import type { Int64 } from '#netData';
import { tellMore } from './tellMore';

/** One of the first three of a ranking. */
export interface Top {
  readonly szName: string;
  readonly onlyId: Int64;
  readonly bodyId?: number;
  readonly titleId?: number;
  /** A robot of an arena. */
  readonly botid?: number;
  /** What they are ranked by, in words. */
  readonly value: string;
}

/** A plinth of a ranking; a tap tells more of who stands there. */
export class RankRoleBox extends RankTop3Cell<Top & TopEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.tellOnTap(({ botid, onlyId }) => tellMore(onlyId, botid));
  }

  override get dataSource(): (Top & TopEntry) | null {
    return super.dataSource;
  }
  override set dataSource(top: (Top & TopEntry) | null) {
    super.dataSource = top;
    // Nobody stands there yet: the plinth stays.
    this.visible = true;
    if (!top) this.render({ ...EMPTY, name: StrTools.getLocalText(Texts.NOBODY_YET) });
  }

  protected override render(top: Top & TopEntry): void {
    super.render(top);
    this.write('point', top.value);
  }
}

const EMPTY = { szName: '', onlyId: 0, value: '' };
