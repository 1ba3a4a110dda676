import type { Holds, Label, Picture } from '#engine';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { ResUrls } from '#src/game/resource/loader/ResUrls';

type HeadCell = Holds<{ readonly icon: Picture; readonly star: Label; readonly level: Label }>;

/** The parts that all cells with a guardian's head have. */
export function showHead({ nodes }: HeadCell, head: string, star: number, level: number): void {
  nodes.icon.skin = ResUrls.getMe().getFullResUrl('icon', `${head}.png`) ?? '';
  setTexts(nodes, { star: star ? '★'.repeat(star) : '', level: level ? `${level}` : '' });
}
