/*
 * Shows one ranked climber: place, name, floor reached, rounds taken and portrait. The tap handler
 * reads `dataSource` when tapped, so it follows the row to another climber.
 */
import { Box } from '#engine';
import { showPlace } from '../activity/showPlace';
import { showPlayer } from '../contest/showPlayer';
import { FeatureTool } from '../role/FeatureTool';
import type { Climber } from './ClimberRanking';

/** A climber in a ranking. A tap shows who they are. */
export class PracticeTowerRankItem extends Box<Climber> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => showPlayer(this.dataSource?.onlyid));
  }

  override set dataSource(climber: Climber) {
    super.dataSource = climber;
    if (!climber) return;
    const { headframe = 0, headId, name, rank, record, round } = climber;
    showPlace(this, rank);
    this.nodes.labName.text = name ?? '';
    const floor = this.nodes.labFloor;
    floor.text = `${record ?? 0}层`;
    // With rounds to show, the floor label moves up to 12 to leave room for the second line;
    // without them, or with 0, it sits at 26.
    floor.y = round ? 12 : 26;
    this.nodes.labTime.text = round ? `${round}回合` : '';
    FeatureTool.setPortrait(this.nodes.imgHead, this.nodes.imgBorder, headId ?? 1, headframe);
  }
}
