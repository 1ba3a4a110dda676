import { PrintRoad, StrTools } from '#game';
import type { MilestoneLine } from './questRules';

const STILL = 67366000; // 再走 &0& 步
const WORDS = '#EDEEF0';

/** A way that leads to a god: a print lights up for each step, and at some of them something is found. */
export class GodRoad extends PrintRoad {
  show(steps: number, finds: readonly MilestoneLine[]): void {
    const { find0, find1, find2, find3, find4, find5, sign } = this.nodes;
    for (const [i, find] of [find0, find1, find2, find3, find4, find5].entries())
      if (finds[i]) find.dataSource = finds[i];
    this.walk(steps);
    const next = finds.find(({ max }) => max > steps);
    sign.visible = !!next;
    if (!next) return;
    sign.nodes.labFar.innerHTML = StrTools.formatHTML(StrTools.getLocalText(STILL, [next.max - steps]), WORDS, 22);
    sign.nodes.labHint.text = next.tpl.desc.split('，').at(-1) ?? '';
  }
}
