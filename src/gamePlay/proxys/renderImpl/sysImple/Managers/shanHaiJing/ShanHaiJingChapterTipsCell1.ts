/*
 * Redirects the parent's setter through two overrides, so that the description goes into labDesc;
 * the name, which the parent then no longer writes, is put into labEvent afterwards.
 */
import { ShanHaiJingChapterTipsCell } from './ShanHaiJingChapterTipsCell';
import type { Exploration } from './vo/ShanHaiJingAreaVO';

/** The same with what it is about. */
export class ShanHaiJingChapterTipsCell1 extends ShanHaiJingChapterTipsCell {
  protected override get words(): 'labDesc' {
    return 'labDesc';
  }

  override set dataSource(entry: Exploration) {
    super.dataSource = entry;
    if (entry) this.nodes.labEvent.text = entry.name;
  }

  protected override wordsOf({ desc }: Exploration): string {
    return desc;
  }
}
