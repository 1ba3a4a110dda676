import { Box } from '#engine';
import { GameAction, SysRef } from '#game';
import type { BeStrongTpl } from './BeStrongTpl';

/** One way to grow; a tap leads there. */
export class BeStrongWay extends Box<BeStrongTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => {
      const { actionId } = this.dataSource;
      if (actionId) SysRef.beStrong.leadTo(actionId);
    });
  }

  override set dataSource(way: BeStrongTpl) {
    super.dataSource = way;
    if (!way) return;
    this.nodes.icon.resID = `${way.icon}.png`;
    this.nodes.labName.text = way.typeName;
    // A tap tells when it opens.
    this.nodes.icon.gray = GameAction.closedBy(way.actionId) !== '';
  }
}
