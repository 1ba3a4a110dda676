import type { Sprite } from '#engine';
import { pointer, timer } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { LoadingGears } from '#src/game/orv/render/sysTools/comp/LoadingGears';
import { startText } from '#src/game/orv/render/sysTools/utils/startText';
import { LateTables } from '#src/game/resource/loader/LateTables';

/** Ms: who waits no longer sees no gears. */
const UNSEEN = 300;

/** A tap in the city may lead anywhere. While tables are on their way the last one waits for them, and gears turn. */
export function holdTaps(): void {
  const tables = LateTables.getMe();
  if (tables.areHere) return;
  let held: (() => void) | null = null;
  let gears: LoadingGears | null = null;
  const showGears = (): void => {
    const { width, height } = OrvRender.myTips;
    gears = Object.assign(new LoadingGears(`${startText(409 /* 请稍候 */)} `), { x: width / 2, y: height / 2 });
    OrvRender.myTips.addChild(gears);
  };
  pointer.postpone = (tap, target) => {
    // Messages tell of the line.
    if (isBelow(target, OrvRender.myAlert)) return false;
    if (!held) timer.once(UNSEEN, tables, showGears);
    held = tap;
    tables.load();
    return true;
  };
  const goOn = (): void => {
    pointer.postpone = null;
    timer.clear(tables, showGears);
    gears?.destroy();
    // First, features read what has waited for the tables as well.
    if (held) timer.frameOnce(1, tables, held);
  };
  tables.when(tables, goOn, (done) => gears?.show(done));
}

function isBelow(sprite: Sprite, layer: Sprite): boolean {
  for (let above: Sprite | null = sprite; above; above = above.parent) if (above === layer) return true;
  return false;
}
