import type { Label } from '#engine';
import type { EditorImg } from '#game';
import { ItemTpl } from '#game';
import { SupremeCourseTpl } from './SupremeCourseTpl';

/** What a right guess of a stage brings. */
export function showGuessReward(stage: number, icon: EditorImg, count: Label): void {
  const gift = SupremeCourseTpl.getCourse(stage)?.rwds[0];
  icon.resID = gift ? `${ItemTpl.queryByID(gift.dwBaseId)?.icon}.png` : '';
  count.text = gift ? `${gift.dwCount}` : '';
}
