import type { zhandouUI } from '#views';
import { ResGetTools } from '../../../../../avatarImpl/ResGetTools';
import type { CombatFieldBase } from '../CombatFieldBase';
import { relicEntrance } from './relicFigures';

/** Ms until the fighters enter, and until the first round. */
const [ENTER, BEGIN] = [1400, 2100];

export function playStart(field: CombatFieldBase, { boxFightStartEff }: zhandouUI): void {
  ResGetTools.playComBatSkEffect(boxFightStartEff, 'kaishizhandou');
  field.READY_PRE = field.chlgInfo ? relicEntrance(field.chlgInfo) : 0;
  field.timeRun(ENTER, field, field.readyCrets, []);
  field.timeRun(BEGIN + field.READY_PRE, field, field.roundUp, [1, true]);
}
