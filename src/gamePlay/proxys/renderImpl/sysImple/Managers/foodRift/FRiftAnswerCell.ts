/*
 * Shows one possible answer and, once the player has chosen, marks the right one and fades the
 * others.
 */
import { Box } from '#engine';
import type { FRiftTaskTpl } from './FRiftTaskTpl';

interface Answer {
  readonly tpl: FRiftTaskTpl;
  /** One was chosen: the right one can be known. */
  readonly showRst: boolean;
}

export class FRiftAnswerCell extends Box<Answer> {
  override set dataSource(answer: Answer) {
    super.dataSource = answer;
    if (!answer) return;
    const { showRst, tpl } = answer;
    const isRight = tpl.right === 1;
    this.nodes.labAnswer.text = tpl.answer;
    this.nodes.imgRight.visible = showRst && isRight;
    // Set back to 1 as well, because a cell may be given another answer later.
    this.alpha = showRst && !isRight ? 0.55 : 1;
  }
}
