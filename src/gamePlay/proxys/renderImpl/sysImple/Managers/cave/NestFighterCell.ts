import { Box } from '#engine';
import { FeatureTool } from '#game';

/** One of the three who have hurt a beast most; nobody yet has only a text. */
export interface NestFighter {
  readonly rank: number;
  readonly text?: string;
  readonly szName?: string;
  readonly headId?: number;
  /** What they have taken of its life, as a share. */
  readonly share?: number;
}

export class NestFighterCell extends Box<NestFighter> {
  override set dataSource(fighter: NestFighter) {
    super.dataSource = fighter;
    if (!fighter) return;
    const { headId, share = 0, szName = '', text } = fighter;
    this.nodes.labName.text = text ?? szName;
    this.nodes.labShare.text = text ? '' : `${Math.round(share * 100)}%`;
    const head = this.nodes.imgHead;
    head.visible = text === undefined;
    if (!text) head.skin = FeatureTool.getIcon(headId || 1);
  }
}
