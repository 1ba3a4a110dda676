/*
 * Fills a row with somebody's place, head, name and harm to a boss. The work is done in the
 * `dataSource` setter, which returns early for an empty record and leaves the nodes as they were.
 */
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { showPlace } from '../activity/showPlace';
import { FeatureTool } from '../role/FeatureTool';

/** What somebody has done to a boss. */
interface Harm {
  /** 0 for those who are not placed. */
  readonly rank: number;
  readonly name: string;
  readonly dmg: string;
  readonly headId: number;
  readonly note?: string;
}

/** Where the name stands. */
const ABOVE_NOTE = 10;
const ALONE = 25;

export class BossHarmRow extends Box<Harm> {
  override set dataSource(harm: Harm) {
    super.dataSource = harm;
    if (!harm) return;
    const { dmg, headId, name, note = '', rank } = harm;
    showPlace(this, rank);
    const place = this.nodes.labRank;
    place.fontSize = rank ? 30 : 20;
    this.nodes.imgHead.skin = FeatureTool.getIcon(headId);
    const texts = { labName: StrTools.asWritten(name), labCP: note, labScore: dmg };
    setTexts(this.nodes, texts);
    // With a note the name moves up to make room. Both heights are set, since the row may have
    // shown another record before.
    this.nodes.labName.y = note ? ABOVE_NOTE : ALONE;
  }
}
