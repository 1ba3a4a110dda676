import type { Sprite } from '#engine';
import { Box, Button, Label } from '#engine';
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
    this.getChildByName('btnRwd')!.on('click', this, () => this.dataSource!.tap(this));
  }

  override set dataSource(entry: ReturnBox) {
    super.dataSource = entry;
    if (!entry) return;
    const { canGet, hasGet, tpl } = entry;
    this.getChildByName('btnRwd', Button)!.skin = codeSkin(hasGet ? 'img_box1.png' : 'img_box.png');
    this.getChildByName('imgTipRwd')!.visible = canGet && !hasGet;
    this.getChildByName('labCnt', Label)!.text = `${tpl.param1}`;
  }
}
