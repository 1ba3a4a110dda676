import { Box, Label } from '#engine';
import type { ItemEntry } from '#game';
import { IconGrid } from '#game';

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
    const icon = this.getChildByName('ctn', IconGrid)!;
    icon.dataSource = grade.item;
    this.getChildByName('labGrade', Label)!.text = grade.name;
    this.getChildByName('labItem', Label)!.text = icon.info?.baseInfo?.name ?? '';
  }
}
