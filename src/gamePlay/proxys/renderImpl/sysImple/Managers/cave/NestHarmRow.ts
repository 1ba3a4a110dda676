import { Box, Label, Picture } from '#engine';
import { FeatureTool, medalOf, StrTools } from '#game';

export interface NestHarm {
  readonly rank: number;
  readonly name: string;
  readonly headId: number;
  readonly level: number;
  readonly dmg: number;
}

/** Somebody who has hurt a beast. */
export class NestHarmRow extends Box<NestHarm> {
  override set dataSource(harm: NestHarm) {
    super.dataSource = harm;
    if (!harm) return;
    const { dmg, headId, level, name, rank } = harm;
    const medal = medalOf(rank);
    this.getChildByName('imgRank', Picture)!.skin = medal;
    this.getChildByName('labRank', Label)!.text = medal ? '' : `${rank}`;
    this.getChildByName('imgHead', Picture)!.skin = FeatureTool.getIcon(headId || 1);
    this.getChildByName('labName', Label)!.text = name;
    this.getChildByName('labCP', Label)!.text = `${level}级`;
    this.getChildByName('labScore', Label)!.text = StrTools.getCurrencyStr(dmg);
  }
}
