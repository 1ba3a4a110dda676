/*
 * Draws one camp's row: its flag and name light up as soon as one bonus is earned, while each
 * bonus is lit by itself.
 */
import { Box } from '#engine';
import { CardCamp, UITools } from '#game';

const colours = { active: '#EDEEF0', idle: '#B8B9BA' };
const places = [0, 1, 2] as const;

/** A camp's bonuses, and which of them a line-up earns. */
interface CampFmt {
  readonly camp: number;
  readonly steps: readonly { readonly words: string; readonly isActive: boolean }[];
}

export class CampFmtCell extends Box<CampFmt> {
  override set dataSource(info: CampFmt | null) {
    super.dataSource = info;
    if (!info) return;
    const { camp, steps } = info;
    const { boxCamp: flag, labName: name } = this.nodes;
    const isActive = steps.some((step) => step.isActive);
    name.text = CardCamp.getName2(camp);
    name.color = isActive ? colours.active : colours.idle;
    flag.gray = !isActive;
    UITools.showViewSwitcherByName(flag, camp);
    // One alone has the whole row.
    const { step0, step2 } = this.nodes;
    // With step0 at 10 and step2 at 210, 90 wide, a lone step gets 290 and ends at 300, where
    // step2 would.
    step0.width = steps.length > 1 ? step2.width : step2.x + step2.width - step0.x;
    // Goes through all three places, so that those without a step lose the words and light of
    // earlier data.
    for (const i of places) {
      const step = steps[i];
      const { lit, words } = this.nodes[`step${i}`].nodes;
      lit.visible = !!step?.isActive;
      words.text = step?.words ?? '';
      words.color = step?.isActive ? colours.active : colours.idle;
    }
  }
}
