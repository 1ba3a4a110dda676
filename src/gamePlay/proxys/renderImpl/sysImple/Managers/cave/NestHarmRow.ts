/*
 * Shows one fighter of a beast in a list row, with place, head, name, level and harm done, each
 * time the row is given data.
 */
import { Box } from '#engine';
import { FeatureTool, StrTools, showPlace } from '#game';

interface NestHarm {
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
    // Without data the row keeps what it showed before.
    if (!harm) return;
    const { dmg, headId, level, name, rank } = harm;
    showPlace(this, rank);
    // A headId of 0 becomes icon 1.
    this.nodes.imgHead.skin = FeatureTool.getIcon(headId || 1);
    this.nodes.labName.text = name;
    this.nodes.labCP.text = `${level}级`;
    this.nodes.labScore.text = StrTools.getCurrencyStr(dmg);
  }
}
