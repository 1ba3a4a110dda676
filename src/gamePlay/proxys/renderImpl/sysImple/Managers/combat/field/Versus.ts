/*
 * Fills the names, powers and portraits of both sides, then slides the two boxes in from the edges
 * while the word between them fades in. `show` starts these tweens on the battle's clock and
 * `clean` ends them and hides the whole. The start sequence calls `clean` in either case, so it
 * has to work without a `show` before it.
 */
import { Ease } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { zhandouUI } from '#views';
import { EventSoundRes } from '../../sound/EventSoundRes';
import { bossOf } from './bossOf';
import type { CombatFieldBase } from './CombatFieldBase';

/** Ms in which each side comes. */
const COME = 300;
/** Ms by which the second is later. */
const LATER = 120;
/**
 * How far outside its resting place each box starts.
 */
const AWAY = 620;

/** Tells who is about to fight whom, until both sides are there. */
export class Versus {
  constructor(
    private readonly _field: CombatFieldBase,
    private readonly _ui: zhandouUI,
  ) {}

  show(): void {
    const { _field, _ui } = this;
    const boss = bossOf(_field.chlgInfo, _field.insTpl);
    const { leftfightscore = 0, rightfightscore = 0 } = _field.chlgInfo ?? {};
    _ui.labMyRival.text = StrTools.asWritten(_field.getAtkerName());
    _ui.labFoeRival.text = StrTools.asWritten((boss && CretType.getTpl(boss.cardid)?.name) || _field.getTargetName());
    _ui.labMyPower.text = powerOf(leftfightscore);
    _ui.labFoePower.text = powerOf(rightfightscore);
    _ui.imgMyRival.skin = _ui.imgMyPort.skin;
    _ui.imgFoeRival.skin = _ui.imgTargetPort.skin;
    _ui.boxVersus.visible = true;
    _field.checkPlaySound(EventSoundRes.MEET);
    const { boxFoeRival, boxMyRival } = _ui;
    CombatTween.from(_ui.labVersusNight, { alpha: 0 }, COME, { coverBefore: true });
    // The resting places are read from `ui`, not from the boxes, whose own `left` and `right` are
    // moved below. A `show` after a slide that was cut short so still ends in the right place.
    const left = Number(boxMyRival.ui.left);
    const right = Number(boxFoeRival.ui.right);
    boxMyRival.left = left - AWAY;
    boxFoeRival.right = right - AWAY;
    CombatTween.to(boxMyRival, { left }, COME, { ease: Ease.backOut, coverBefore: true });
    CombatTween.to(boxFoeRival, { right }, COME, { delay: LATER, ease: Ease.backOut, coverBefore: true });
  }

  clean(): void {
    const { boxVersus, boxMyRival, boxFoeRival, labVersusNight } = this._ui;
    // The fade may be cut off half way, so the alpha is set back by hand.
    labVersusNight.alpha = Number(labVersusNight.ui.alpha);
    for (const box of [boxMyRival, boxFoeRival, labVersusNight]) CombatTween.clearAll(box);
    boxVersus.visible = false;
  }
}

/**
 * A score of 0, or one that is no number, leaves the label empty.
 */
const powerOf = (score: number | string): string =>
  Number(score) ? StrTools.getLocalText(Texts.POWER, [StrTools.getCurrencyStr(score)]) : '';
