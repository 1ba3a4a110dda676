import type { Label } from '#engine';
import type { EditorImg } from '#game';
import { ItemTpl, SendMsgTools } from '#game';
import { SupremeCourseTpl } from './SupremeCourseTpl';

/** What a right guess of a stage brings. */
export function showGuessReward(stage: number, icon: EditorImg, count: Label): void {
  const gift = SupremeCourseTpl.getCourse(stage)?.rwds[0];
  icon.resID = gift ? `${ItemTpl.queryByID(gift.dwBaseId)?.icon}.png` : '';
  count.text = gift ? `${gift.dwCount}` : '';
}

/** The same in words, once it has come. */
export function tellGuessReward(stage: number): void {
  const gifts = SupremeCourseTpl.getCourse(stage)?.rwds ?? [];
  const names = gifts.map(({ dwBaseId, dwCount }) => `${ItemTpl.queryByID(dwBaseId)?.name}×${dwCount}`);
  SendMsgTools.message(names.length ? `猜中了，获得${names.join('、')}` : '猜中了');
}
