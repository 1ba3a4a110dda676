/*
 * Fills one row of the list of tiers: the combat power it asks for and up to two attributes that
 * it gives. Whether the deputy has passed the tier decides the colours, while the mark of the
 * present tier and the step state come worked out with the data.
 */
import { Box } from '#engine';
import type { AttrPair, StepState } from '#game';
import { AttrType, StrTools, showStep } from '#game';

/** A tier of combat power, with what it gives. */
interface Tier {
  /** What a deputy must surpass. */
  readonly cp: number;
  readonly attrs: readonly AttrPair[];
  /** The chosen deputy's; 0 without one. */
  readonly cardCp: number;
  /** The highest that it has reached. */
  readonly isNow: boolean;
  readonly step: StepState;
}

const HEAD = 711; // 副将战力达到&0&
const POWER = 1127; // &0&
const REACHED = '#147558';
const AHEAD = '#6B6B6B';

export class CardFJCell extends Box<Tier> {
  override set dataSource(tier: Tier) {
    super.dataSource = tier;
    if (!tier) return;
    const { attrs, cardCp, cp, isNow, step } = tier;
    // Equal is not enough: at a tier of 5000 a deputy with 5000 stays grey, and one with 5001
    // lights it.
    const isReached = cardCp !== 0 && cardCp > cp;
    const head = this.nodes.labHName;
    const power = StrTools.getLocalText(POWER, [StrTools.numToLocalChar(cp, { yi: true, wan: true, fixed: 1 })]);
    head.text = StrTools.getLocalText(HEAD, [power]);
    head.color = isReached ? '#493333' : '#6B6B6B';
    // There are two labels, so a third attribute would not show; a label without an attribute is
    // hidden.
    for (const [i, name] of (['labName', 'labName1'] as const).entries()) {
      const label = this.nodes[name];
      const attr = attrs[i];
      label.visible = !!attr;
      label.color = isReached ? REACHED : AHEAD;
      if (attr) label.text = `${AttrType.toName(attr.type, false)}:${AttrType.toStr(attr.type, attr.value)}`;
    }
    this.nodes.now.visible = isNow;
    showStep(this, step);
  }
}
