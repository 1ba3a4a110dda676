import { Box, Label } from '#engine';
import { EditorImg } from '#game';
import type { BossCaveTpl } from './BossCaveTpl';

export interface Beast {
  readonly tpl: BossCaveTpl;
  /** One that the player found is alive. */
  readonly fight: boolean;
  readonly tip: boolean;
}

/** A beast that can be looked for. */
export class NestBossCell extends Box<Beast> {
  override set dataSource(beast: Beast) {
    super.dataSource = beast;
    if (!beast) return;
    const { fight, tip, tpl } = beast;
    this.getChildByName('imgHead', EditorImg)!.resID = `${tpl.headIcon}.png`;
    this.getChildByName('labBoss', Label)!.text = tpl.name;
    this.getChildByName('imgFight')!.visible = fight;
    this.getChildByName('imgTip')!.visible = tip;
  }
}
