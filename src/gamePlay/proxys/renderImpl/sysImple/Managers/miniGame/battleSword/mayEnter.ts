import type { Reply } from '#game';
import { SendMsgTools, SysRef, Texts } from '#game';
import type { BattleSwordTpl } from './BattleSwordTpl';

/** How far the player has come, and how the present stage stands. */
export type Climb = Reply<'28.171'>;

/** Whether a stage can be entered; says why not. */
export function mayEnter({ reqStage }: BattleSwordTpl, isReached = true): boolean {
  if (reqStage > SysRef.autoHuntingManager.stageID - 1) SendMsgTools.messageLocalText(Texts.NEEDS_STORY, [reqStage]);
  else if (isReached) return true;
  else SendMsgTools.messageLocalText(Texts.STAGES_BEFORE);
  return false;
}
