/*
 * Shows an attribute's name with its old and new value, both followed by the same optional unit.
 * Null data leaves the last texts in place.
 */
import { Box } from '#engine';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';

export interface AttrChange {
  readonly type: number;
  readonly value: number;
  readonly value2: number;
  /** Behind both numbers. */
  readonly unit?: string;
}

/** An attribute before and after. */
export class GrownAttr extends Box<AttrChange> {
  override set dataSource(change: AttrChange | null) {
    super.dataSource = change;
    if (!change) return;
    const { type, unit = '', value, value2 } = change;
    const texts = {
      labName: `${AttrType.toName(type, false)}:`,
      labAttr: `${value}${unit}`,
      labNew: `${value2}${unit}`,
    };
    setTexts(this.nodes, texts);
    // Only a real gain shows the mark; equal or lower values hide it.
    this.nodes.imgGrown.visible = value2 > value;
  }
}
