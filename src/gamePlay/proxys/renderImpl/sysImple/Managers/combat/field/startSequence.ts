import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { OldView } from '#src/gamePlay/proxys/renderImpl/sysImple/OldView';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { zhandouUI } from '#views';
import { bossOf } from './bossOf';
import type { CombatFieldBase } from './CombatFieldBase';
import { relicEntrance } from './relicFigures';
import type { Versus } from './Versus';

/** Ms until the fighters enter. */
const ENTER = 1400;
/** Ms until the first round. */
const BEGIN = 2100;
const FADE = 150;
/** Ms until a boss has landed. */
const LANDED = 600;
/** Above its head. */
const HIGH = -477;
const USUAL = -370;
/** Ms by which its fight begins later. */
const AWE = 600;

/** The old view comes nearer, then the new one opens with both sides in it. */
export function playStart(
  field: CombatFieldBase,
  versus: Versus,
  { boxFightStartEff, imgFightStart }: zhandouUI,
): void {
  ResGetTools.playComBatSkEffect(boxFightStartEff, 'kaishizhandou');
  OldView.getMe().approach();
  if (!field.tellsStory) versus.show();
  field.READY_PRE = field.chlgInfo ? relicEntrance(field.chlgInfo) : 0;
  const hasBoss = bossOf(field.chlgInfo, field.insTpl) !== null;
  const begin = hasBoss ? BEGIN + AWE : BEGIN;
  const enter = (): void => {
    versus.clean();
    field.readyCrets();
    field.showField();
    Object.assign(imgFightStart, { visible: true, alpha: 0, centerY: hasBoss ? HIGH : USUAL });
    CombatTween.to(imgFightStart, { alpha: 1 }, FADE, { delay: hasBoss ? LANDED : 0 });
    const complete = (): void => {
      imgFightStart.visible = false;
    };
    CombatTween.to(imgFightStart, { alpha: 0 }, FADE, { delay: begin - ENTER - FADE, complete });
  };
  field.timeRun(ENTER, field, enter, []);
  field.timeRun(begin + field.READY_PRE, field, field.roundUp, [1, true]);
}
