import { Box } from '#engine';
import type { BossCaveTpl } from './BossCaveTpl';

interface Beast {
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
    this.nodes.imgHead.resID = `${tpl.headIcon}.png`;
    this.nodes.labBoss.text = tpl.name;
    this.nodes.imgFight.visible = fight;
    this.nodes.imgTip.visible = tip;
  }
}
