/*
 * Shows a recommendation's level text as it is and its description as formatted HTML.
 */
import { Box } from '#engine';
import { StrTools } from '#game';
import type { NewCardRecommTpl } from './NewCardRecommTpl';

/** What a recommendation says of a line-up. */
export class NewCardRecommTip3Box extends Box<Pick<NewCardRecommTpl, 'levStr' | 'recommondDesc'>> {
  override set dataSource(advice: Pick<NewCardRecommTpl, 'levStr' | 'recommondDesc'>) {
    super.dataSource = advice;
    // Without advice the earlier texts stay, since only the base class has taken the new value.
    if (!advice) return;
    this.nodes.labName.text = advice.levStr;
    this.nodes.htmlDesc.innerHTML = StrTools.formatHTML(advice.recommondDesc, '#EDEEF0', 22);
  }
}
