/*
 * Fills one row of a before-and-after comparison: setting the data writes the attribute's name and
 * both values into labels found by name. imgGrown shows only for a real gain, so equal values hide
 * it.
 */
import { Box, Label } from '#engine';
import { AttrType } from '#game';

export interface AttrChange {
  readonly type: number;
  readonly value: number;
  readonly value2: number;
}

/** An attribute before and after. */
export class GrownAttr extends Box<AttrChange> {
  override set dataSource(change: AttrChange | null) {
    super.dataSource = change;
    if (!change) return;
    const texts = { labName: `${AttrType.toName(change.type, false)}:`, labAttr: change.value, labNew: change.value2 };
    for (const [name, text] of Object.entries(texts)) this.getChildByName(name, Label)!.text = `${text}`;
    this.getChildByName('imgGrown')!.visible = change.value2 > change.value;
  }
}
