import type { Sprite } from '#engine';
import { Box } from '#engine';
import { codeSkin } from '#game';
import type { PlayerRegressionTpl } from './PlayerRegressionTpl';

export interface ReturnBox {
  readonly tpl: PlayerRegressionTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  readonly tap: (box: Sprite) => void;
}

/** A box that so many points open. */
export class PlayerRegreHYCell extends Box<ReturnBox> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnRwd.on('click', this, () => this.dataSource.tap(this));
  }

  override set dataSource(entry: ReturnBox) {
    super.dataSource = entry;
    if (!entry) return;
    const { canGet, hasGet, tpl } = entry;
    this.nodes.btnRwd.skin = codeSkin(hasGet ? 'img_box1.png' : 'img_box.png');
    this.nodes.imgTipRwd.visible = canGet && !hasGet;
    this.nodes.labCnt.text = `${tpl.param1}`;
  }
}
