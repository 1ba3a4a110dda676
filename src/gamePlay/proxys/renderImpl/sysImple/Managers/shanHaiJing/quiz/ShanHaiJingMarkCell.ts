/*
 * Shows imgRight for a mark of 1 and imgWrong for 0; an open question, at -1, shows neither of
 * them.
 */
import { Box } from '#engine';

export const Mark = { RIGHT: 1, WRONG: 0, OPEN: -1 } as const;

/** How the answer to a question was. */
export class ShanHaiJingMarkCell extends Box<{ readonly mark: number }> {
  override set dataSource(entry: { readonly mark: number }) {
    super.dataSource = entry;
    if (!entry) return;
    this.nodes.imgRight.visible = entry.mark === Mark.RIGHT;
    this.nodes.imgWrong.visible = entry.mark === Mark.WRONG;
  }
}
