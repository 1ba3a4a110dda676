import { Box } from '#engine';
import type { MarchStage } from './HExpdStageCell';
import type { Stage } from './marchRules';

interface Level {
  readonly lev: number;
  readonly stages: readonly Stage[];
  readonly here: { readonly lev: number; readonly pos: number };
}

const ISLE = 230;
const GAP = 8;

/** A level of the way, with all that waits there. */
export class HExpdLevelCell extends Box<Level> {
  override set dataSource(level: Level) {
    super.dataSource = level;
    if (!level) return;
    const { here, lev, stages } = level;
    const list = this.nodes.listStages;
    list.width = stages.length * ISLE + (stages.length - 1) * GAP;
    list.array = stages.map(
      (stage, pos): MarchStage => ({ stage, lev, pos, isHere: lev === here.lev && pos === here.pos }),
    );
    this.nodes.imgRope.visible = lev > 1;
  }
}
