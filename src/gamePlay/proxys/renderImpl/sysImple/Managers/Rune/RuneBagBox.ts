/*
 * Draws one row of a list in which runes are ticked, and passes taps on to the picker that came
 * with the row. The row holds no tick of its own: it asks the picker both when data arrives and
 * after each tap, so the picker alone owns the choice.
 */
import { Box } from '#engine';
import { linesOf, QualityType, SendMsgTools } from '#game';
import type { Rune } from './Rune';
import { attrsOf, skillNames } from './Rune';
import type { RunePicker } from './RuneBagDerive';

const FULL = 2184; // 材料已放满
const TOLD = 3;

/** A rune among those that can be used up, ticked when it is chosen. */
export class RuneBagBox extends Box<{ readonly rune: Rune; readonly picker: RunePicker }> {
  override set dataSource(entry: { readonly rune: Rune; readonly picker: RunePicker }) {
    super.dataSource = entry;
    // Without an entry there is nothing to destructure, and the nodes keep what they showed.
    if (!entry) return;
    const { picker, rune } = entry;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = rune;
    const name = this.nodes.name;
    name.text = rune.baseInfo.name;
    name.color = QualityType.getDeepColor(rune.tpl.quality);
    this.nodes.attrs.text = linesOf(attrsOf(rune))
      .slice(0, TOLD)
      .map((line) => `${line.name} ${line.words}`)
      .join('  ');
    this.nodes.skills.text = skillNames(rune.skills);
    this.nodes.chosen.visible = picker.isInUpArr(rune);
  }
  /**
   * Needed beside the setter: a class that overrides only one half of an accessor hides the
   * inherited other half, and reads would give undefined.
   */
  override get dataSource(): { readonly rune: Rune; readonly picker: RunePicker } {
    return super.dataSource as { readonly rune: Rune; readonly picker: RunePicker };
  }

  override onTap(): void {
    const { picker, rune } = this.dataSource;
    // Only a rune not yet ticked is refused when the picker has enough, so a ticked one can still
    // be taken out.
    if (!picker.isInUpArr(rune) && picker.isEnough) SendMsgTools.messageLocalText(FULL);
    else picker.setInUpArr(rune);
    this.nodes.chosen.visible = picker.isInUpArr(rune);
  }
}
