/*
 * Labels a button with the name of a share target, whose share function already holds what is to
 * be sent.
 */
import { Box } from '#engine';
import type { ShareTarget } from './shareTargets';

export class ShareTargetCell extends Box<ShareTarget> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnTo.on('click', this, () => this.dataSource?.share());
  }

  override set dataSource(target: ShareTarget) {
    super.dataSource = target;
    if (target) this.nodes.btnTo.label = target.name;
  }
}
