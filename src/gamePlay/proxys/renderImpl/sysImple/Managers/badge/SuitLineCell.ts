import { Box } from '#engine';

/** What a number of badges of a suit gives. */
interface SuitStage {
  readonly pieces: string;
  readonly star: string;
  /** As markup. */
  readonly desc: string;
  readonly color: string;
}

export class SuitLineCell extends Box<SuitStage> {
  override set dataSource(stage: SuitStage) {
    super.dataSource = stage;
    if (!stage) return;
    const { color, desc, pieces, star } = stage;
    Object.assign(this.nodes.pieces, { text: `${pieces}${star}`, color });
    this.nodes.desc.innerHTML = desc;
  }
}
