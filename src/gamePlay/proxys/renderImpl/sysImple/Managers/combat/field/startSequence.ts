import { timer } from '#engine';
import { FloatingMessages } from '#src/game/orv/render/sysTools/utils/messages/FloatingMessages';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { OldView } from '#src/gamePlay/proxys/renderImpl/sysImple/OldView';
import { CombatTween } from '#src/simAPI/CombatTween';
import { SimAPI } from '#src/simAPI/SimAPI';
import type { zhandouUI } from '#views';
import { EventSoundRes } from '../../sound/EventSoundRes';
import { bossOf } from './bossOf';
import type { CombatFieldBase } from './CombatFieldBase';
import type { FieldParts } from './fieldParts';
import { relicEntrance } from './relicFigures';

/** Ms until the fighters enter. */
const ENTER = 1400;
/** Ms until the first round. */
const BEGIN = 2100;
const FADE = 150;
/** Above the head of a boss. */
const HIGH = -477;
const USUAL = -370;
/** Ms by which its fight begins later. */
const AWE = 600;

/** The old view comes nearer, then the new one opens with both sides in it. Who taps a boss needn't wait for it. */
export function playStart(
  field: CombatFieldBase,
  { boss: entrance, troops, versus }: Pick<FieldParts, 'boss' | 'troops' | 'versus'>,
  { boxBossEntry, boxFightStartEff, imgFightStart }: zhandouUI,
): void {
  const boss = field.tellsStory ? null : bossOf(field.chlgInfo, field.insTpl);
  const rest = BEGIN - ENTER + (boss ? AWE : 0);
  OldView.getMe().approach();
  // What led here, such as a line-up that was saved, would lie over the names. Unread messages come after them.
  const messages = FloatingMessages.getMe();
  const unread = messages.takeAway();
  if (unread.length) timer.once(ENTER, messages, () => unread.forEach((each) => void messages.addMessage(each)));
  if (boss) {
    entrance.show(boss, troops.gather());
    field.checkPlaySound(EventSoundRes.LOOM);
  } else {
    ResGetTools.playComBatSkEffect(boxFightStartEff, 'kaishizhandou');
    if (!field.tellsStory) versus.show();
  }
  field.READY_PRE = field.chlgInfo ? relicEntrance(field.chlgInfo) : 0;
  const enter = (): void => {
    SimAPI.combatTimer.clear(field, enter);
    boxBossEntry.offAll();
    entrance.clean();
    versus.clean();
    field.readyCrets();
    field.showField();
    field.checkPlaySound(EventSoundRes.FIGHT);
    Object.assign(imgFightStart, { visible: true, alpha: 0, centerY: boss ? HIGH : USUAL });
    CombatTween.to(imgFightStart, { alpha: 1 }, FADE);
    const complete = (): void => {
      imgFightStart.visible = false;
    };
    CombatTween.to(imgFightStart, { alpha: 0 }, FADE, { delay: BEGIN - ENTER - FADE, complete });
    field.timeRun(rest + field.READY_PRE, field, field.roundUp, [1, true]);
  };
  boxBossEntry.offAll();
  boxBossEntry.on('click', field, enter);
  field.timeRun(ENTER, field, enter, []);
}
