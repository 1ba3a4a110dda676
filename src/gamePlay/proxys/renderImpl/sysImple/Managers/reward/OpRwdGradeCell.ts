import { Box } from '#engine';
import type { ItemEntry } from '#game';

interface Grade {
  /** Its grand reward. */
  readonly item: ItemEntry;
  readonly name: string;
}

/** A grade that the player can choose. */
export class OpRwdGradeCell extends Box<Grade> {
  override set dataSource(grade: Grade) {
    super.dataSource = grade;
    if (!grade) return;
    const icon = this.nodes.ctn;
    icon.dataSource = grade.item;
    this.nodes.labGrade.text = grade.name;
    this.nodes.labItem.text = icon.info?.baseInfo?.name ?? '';
  }
}
