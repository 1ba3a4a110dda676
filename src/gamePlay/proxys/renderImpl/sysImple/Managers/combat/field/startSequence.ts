import type { zhandouUI } from '#views';
import { CombatTween } from '../../../../../../../simAPI/CombatTween';
import { ResGetTools } from '../../../../../avatarImpl/ResGetTools';
import type { CombatFieldBase } from '../CombatFieldBase';
import { relicEntrance } from './relicFigures';

/** Ms until the fighters enter, and until the first round. */
const [ENTER, BEGIN] = [1400, 2100];

export function playStart(field: CombatFieldBase, { boxFightStartEff, imgFightStart }: zhandouUI): void {
  ResGetTools.playComBatSkEffect(boxFightStartEff, 'kaishizhandou');
  const hide = (): void => {
    imgFightStart.visible = false;
  };
  Object.assign(imgFightStart, { visible: true, alpha: 0 });
  CombatTween.to(imgFightStart, { alpha: 1 }, 200, { coverBefore: true });
  CombatTween.to(imgFightStart, { alpha: 0 }, 200, { delay: ENTER - 200, complete: hide });
  field.READY_PRE = field.chlgInfo ? relicEntrance(field.chlgInfo) : 0;
  field.timeRun(ENTER, field, field.readyCrets, []);
  field.timeRun(BEGIN + field.READY_PRE, field, field.roundUp, [1, true]);
}
