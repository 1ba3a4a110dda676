import type { TopEntry } from '#game';
import { RankTop3Cell, StrTools } from '#game';

const NOBODY = 629; // 无
const FLOOR = 345; // 第&0&层
const EMPTY: TopEntry = { name: '' };

/** One of the three who have come furthest; the plinth stays when nobody has. */
export class FRiftTop3Cell extends RankTop3Cell {
  override get dataSource(): TopEntry | null {
    return super.dataSource;
  }
  override set dataSource(top: TopEntry | null) {
    super.dataSource = top;
    this.visible = true;
    if (!top) this.render({ ...EMPTY, name: StrTools.getLocalText(NOBODY) });
  }

  protected override render(top: TopEntry): void {
    super.render(top);
    this.write('point', top.playVal ? StrTools.getLocalText(FLOOR, [top.playVal]) : '');
  }
}
