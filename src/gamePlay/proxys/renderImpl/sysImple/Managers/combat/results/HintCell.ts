/*
 * Shows one hint with icon, name and a mark that depends on helpsNow; a click is passed on to
 * ChlgFailPanel.
 */
import { Box } from '#engine';
import type { StrongerTpl } from '../../funEntrance/StrongerTpl';
import { ChlgFailPanel } from './ChlgFailPanel';
import { helpsNow } from './hintsFor';

/** A way to grow stronger, under a defeat. */
export class HintCell extends Box<StrongerTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => ChlgFailPanel.getMe().takeHint(this.dataSource));
  }

  override set dataSource(hint: StrongerTpl) {
    super.dataSource = hint;
    // Without a hint the nodes keep what they showed before.
    if (!hint) return;
    this.nodes.icon.resID = `${hint.res}.png`;
    this.nodes.labName.text = hint.funName;
    this.nodes.imgTip.visible = helpsNow(hint);
  }
}
