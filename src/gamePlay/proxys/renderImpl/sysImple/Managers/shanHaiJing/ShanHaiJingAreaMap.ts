import { Box, Ease, Tween } from '#engine';
import { FeatureTool, RoleBox } from '#game';
import { arrive } from './arrive';
import type { ShanHaiJingEventVO } from './vo/ShanHaiJingEventVO';
import type { ShanHaijingChapterVO } from './vo/ShanHaijingChapterVO';

const WALK = 700;
const LOOK_AROUND = 250;
/** How near to an area's middle the player goes, as a share of the way. */
const NEAR = 0.62;

/** The areas of a chapter around the camp from which the player sets out. */
export class ShanHaiJingAreaMap extends Box {
  show(chapter: ShanHaijingChapterVO): void {
    for (const [i, area] of chapter.arrAreas.entries()) this.nodes[`area${i as 0}`].dataSource = area;
    this.nodes.boxMe.nodes.boxRole.getComponent(RoleBox).setModelId = FeatureTool.myModelID;
  }

  /** The player walks to where something has happened, and meets it. */
  playMove(event: ShanHaiJingEventVO): void {
    const me = this.nodes.boxMe;
    const place = this.nodes[`area${((event.area?.id ?? 1) - 1) as 0}`];
    const camp = { x: Number(me.ui.x), y: Number(me.ui.y) };
    if (!place || !this.onStage) {
      arrive(event);
      return;
    }
    const x = camp.x + (place.x + place.width / 2 - camp.x) * NEAR;
    const y = camp.y + (place.y + place.height / 2 - camp.y) * NEAR;
    Tween.clearAll(me);
    Object.assign(me, camp, { scaleX: x < camp.x ? -1 : 1 });
    const meet = (): void => {
      arrive(event);
      Tween.to(me, camp, WALK, { delay: WALK });
    };
    Tween.to(me, { x, y }, WALK, { delay: LOOK_AROUND, ease: Ease.sineOut, complete: meet });
  }
}
