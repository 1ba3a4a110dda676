/*
 * Shows one grade on offer with its icon, its name and the name of its item, and adds a mark to
 * the grade when Keepsakes has that item.
 */
import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { Keepsakes, StrTools, Texts } from '#game';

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
    // Must come before labItem is filled, which reads the name from the icon's info.
    icon.dataSource = grade.item;
    const isOwned = Keepsakes.has(grade.item.dwBaseId);
    this.nodes.labGrade.text = isOwned ? `${grade.name}　${StrTools.getLocalText(Texts.OWNED)}` : grade.name;
    this.nodes.labItem.text = icon.info?.baseInfo?.name ?? '';
  }
}
