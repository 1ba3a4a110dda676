import type { Box, Sprite } from '#engine';
import { Label, Picture } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';

/** The parts that all cells with a guardian's head have. */
export function showHead(cell: Sprite | Box, head: string, star: number, level: number): void {
  const icon = cell.getChildByName('icon', Picture);
  if (icon) icon.skin = ResUrls.getMe().getFullResUrl('icon', `${head}.png`) ?? '';
  const texts = { star: star ? '★'.repeat(star) : '', level: level ? `${level}` : '' };
  for (const [name, text] of Object.entries(texts)) {
    const label = cell.getChildByName(name, Label);
    if (label) label.text = text;
  }
}
