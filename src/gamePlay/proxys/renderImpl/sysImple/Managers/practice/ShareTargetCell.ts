import { Box, Button } from '#engine';
import type { ShareTarget } from './shareTargets';

export class ShareTargetCell extends Box<ShareTarget> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnTo')!.on('click', this, () => this.dataSource?.share());
  }

  override set dataSource(target: ShareTarget) {
    super.dataSource = target;
    if (target) this.getChildByName('btnTo', Button)!.label = target.name;
  }
}
