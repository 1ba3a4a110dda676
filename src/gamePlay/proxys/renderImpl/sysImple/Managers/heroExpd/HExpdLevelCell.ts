import { Box } from '#engine';
import type { MarchStage } from './HExpdStageCell';
import type { Stage } from './marchRules';
import { StageState } from './marchRules';

interface Level {
  readonly lev: number;
  readonly stages: readonly Stage[];
  /** Those of the level below. */
  readonly below: readonly Stage[];
  readonly here: { readonly lev: number; readonly pos: number };
}

const ISLE = 230;
const GAP = 8;

/** A level of the way, with all that waits there. */
export class HExpdLevelCell extends Box<Level> {
  override set dataSource(level: Level) {
    super.dataSource = level;
    if (!level) return;
    const { below, here, lev, stages } = level;
    const list = this.nodes.listStages;
    list.width = stages.length * ISLE + (stages.length - 1) * GAP;
    list.array = stages.map(
      (stage, pos): MarchStage => ({ stage, lev, pos, isHere: lev === here.lev && pos === here.pos }),
    );
    // It hangs from where the player was to what lies straight above.
    const from = columnOf(below) ?? 0;
    const to = columnOf(stages) ?? (Math.abs(from) <= (stages.length - 1) / 2 ? from : 0);
    const rope = this.nodes.imgRope;
    rope.visible = lev > 1 && from === to;
    rope.x = Number(rope.ui.x) + from * (ISLE + GAP);
  }
}

/** How far from the middle the player was on a level, in isles. */
function columnOf(stages: readonly Stage[]): number | null {
  const at = stages.findIndex(({ nState }) => nState !== StageState.UNTOUCHED);
  return at < 0 ? null : at - (stages.length - 1) / 2;
}
