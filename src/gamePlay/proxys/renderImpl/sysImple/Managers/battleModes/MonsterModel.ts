/*
 * Fills a box with one monster: its model goes to the `ModelBox`, and its level, camp and job go
 * to the plate, which is hidden for null.
 */
import { Box } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { MonsterTpl } from '#src/game/resource/pattern/resource/templates/MonsterTpl';
import { ModelBox } from '#src/script/ModelBox';

const jobs = ['tank', 'war', 'mage', 'priest'];

/** A monster as it stands, with its level, camp and job. */
export class MonsterModel extends Box<MonsterTpl | null> {
  override set dataSource(row: MonsterTpl | null) {
    super.dataSource = row;
    // Null passes an empty model name, so the model shown before is replaced instead of staying
    // behind.
    this.nodes.boxModel.getComponent(ModelBox).show(row?.sceneModel ?? '');
    const plate = this.nodes.imgInfoBg;
    plate.visible = row !== null;
    if (!row) return;
    plate.nodes.labLev.text = StrTools.getLocalText(Texts.LEVEL, [row.level]);
    plate.nodes.imgCamp.skin = `ui/kit/camp-${row.camp ?? 0}.png`;
    // A missing job, or one beyond the table such as 4, falls back to `tank`.
    plate.nodes.imgJob.skin = `ui/kit/job-${jobs[row.job ?? 0] ?? jobs[0]}.png`;
  }
}
