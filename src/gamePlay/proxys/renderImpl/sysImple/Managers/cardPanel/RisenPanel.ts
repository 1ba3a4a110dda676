import type { Box, Holds, Label, List, SoundChannel, Sprite, View } from '#engine';
import { Ease, Tween } from '#engine';
import { settle } from '#src/game/orv/render/settle';
import type { EditorImg } from '#src/game/orv/render/sysTools/comp/EditorImg';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { YYTween } from '#src/game/orv/render/sysTools/utils/YYTween';
import type { SkEffect } from '#src/gamePlay/proxys/avatarImpl/animation/SkEffect';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { SkillTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/SkillTpl';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { EventSoundRes } from '../sound/EventSoundRes';
import type { AttrChange, GrownAttr } from './GrownAttr';
import type { RingUi } from './RisenRing';
import { RisenRing } from './RisenRing';

export interface SkillChange {
  readonly id: number;
  /** 0: it is new in this place. */
  readonly preVal: number;
  readonly val: number;
  readonly isNew: boolean;
}

type SkillBox = Box &
  Holds<{
    readonly imgSkill1: EditorImg;
    readonly labSkillLev1: Label;
    readonly effNew: Sprite;
    readonly effUp: Sprite;
  }>;

/** What `<Risen>` brings into a view. */
type RisenView = View &
  RingUi &
  Readonly<
    Record<'arrow' | 'boxAttr' | 'boxSkill' | 'boxStar' | 'cardNew' | 'cardOld' | 'imgEff' | 'skillPos', Sprite>
  > &
  Readonly<Record<'skill0' | 'skill1' | 'skill2' | 'skill3', SkillBox>> & { readonly listAttr: List<GrownAttr> };

const LIGHT = 1245;
const ASIDE = -750;
const FADE = 300;
/** How it begins: the rest of the screen grows dark meanwhile. */
const FAINT = 0.2;
const SLIDE = 200;
/** When the star falls. */
const FALL = 600;
/** From one thing to the next. */
const STEP = 50;
const starts = { cardOld: 0, arrow: 150, cardNew: 250, boxStar: 950, boxAttr: 1100 };
const NEW_SKILL = { wait: 800, apart: STEP, from: 10 };
const RAISED_SKILL = { wait: 250, apart: 200, from: 1.3 };
const ALL_SKILLS = 4;

/** Somebody has another star: before and after, and what has grown. */
export abstract class RisenPanel<V extends RisenView> extends ManagerBase<V> {
  private _soundEff: SoundChannel | null = null;
  private _light: SkEffect | null = null;
  private _ring: RisenRing | null = null;

  /** Shows both. Gives its stars now, and what has grown; null closes the panel. */
  protected abstract showRise(): {
    readonly stars: number;
    readonly attrs: readonly AttrChange[];
    readonly skills: readonly SkillChange[];
  } | null;

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setStagePosConfig(_ui, { noTween: true, strict4Close: true });
    UIStage.getMe().setFree(this);
    _ui.on('click', this, this.closeMe);
    this._ring = new RisenRing(_ui);
  }

  protected override afterOpen(): void {
    settle(this._ui, 1, FAINT);
    // What it has cost is told afterwards.
    SendMsgTools.pause = true;
    this._rest();
    this._soundEff = SysRef.soundCtrl.playEffectSound(EventSoundRes.STAR_UP, true);
    const grown = this.showRise();
    if (!grown) {
      this.closeMe();
      return;
    }
    const { listAttr } = this._ui;
    listAttr.array = grown.attrs.slice(0, listAttr.repeatY);
    this._reveal(this._showSkills(grown.skills), grown.stars);
  }

  protected override afterClose(): void {
    SendMsgTools.pause = false;
    this._rest();
  }

  private get _skills(): readonly SkillBox[] {
    const { skill0, skill1, skill2, skill3 } = this._ui;
    return [skill0, skill1, skill2, skill3];
  }

  /** Answers with those that have a place. */
  private _showSkills(changes: readonly SkillChange[]): readonly SkillChange[] {
    const { boxSkill, skillPos } = this._ui;
    const shown = changes.slice(0, ALL_SKILLS);
    for (const [i, box] of this._skills.entries()) {
      const change = shown[i];
      box.visible = !!change;
      if (!change) continue;
      const { id, isNew, preVal, val } = change;
      box.nodes.imgSkill1.resID = `${SkillTpl.queryByIDNLevel(id, val)?.resID}.png`;
      box.nodes.labSkillLev1.text = `${val}`;
      box.nodes.effNew.visible = isNew;
      box.nodes.effUp.visible = !isNew && preVal < val;
    }
    const [first, second] = this._skills;
    const missing = ALL_SKILLS - shown.length;
    skillPos.x = Number(skillPos.ui.x) + (missing * (second.x - first.x)) / 2;
    boxSkill.visible = shown.length > 0;
    return shown;
  }

  /** One after the other: who it is, the star, what it gives. */
  private _reveal(skills: readonly SkillChange[], stars: number): void {
    const { arrow, boxAttr, boxSkill, boxStar, cardNew, cardOld, imgEff, listAttr } = this._ui;
    this._light = ResGetTools.playOpenLoopSkEffect(LIGHT, imgEff);
    for (const [node, delay] of [
      [cardOld, starts.cardOld],
      [arrow, starts.arrow],
      [cardNew, starts.cardNew],
    ] as const)
      fadeIn(node, FADE, delay);
    this._ring?.fall(stars, FALL, () => YYTween.shake(cardNew, 0, 10, SLIDE));
    slideIn(boxStar, SLIDE, starts.boxStar);
    slideIn(boxAttr, SLIDE, starts.boxAttr);
    const rows = listAttr.cells;
    const rowsStart = starts.boxAttr + SLIDE;
    for (const [i, row] of rows.entries()) slideIn(row, SLIDE + STEP * i, rowsStart);
    const skillsStart = rowsStart + SLIDE + STEP * Math.max(0, rows.length - 1);
    fadeIn(boxSkill, SLIDE, skillsStart);
    for (const [i, { isNew }] of skills.entries()) {
      const { apart, from, wait } = isNew ? NEW_SKILL : RAISED_SKILL;
      const box = this._skills[i];
      const delay = skillsStart + wait + apart * i;
      fadeIn(box, SLIDE, delay);
      box.scaleX = box.scaleY = from;
      Tween.to(box, { scaleX: 1, scaleY: 1 }, SLIDE, { delay, ease: Ease.cubicOut });
    }
  }

  /** All is where the scene has it, and still. */
  private _rest(): void {
    const { arrow, boxAttr, boxSkill, boxStar, cardNew, cardOld, listAttr } = this._ui;
    YYTween.stopShake(cardNew);
    this._ring?.rest();
    this._soundEff?.stop();
    this._soundEff = null;
    this._light?.dispose();
    this._light = null;
    for (const node of [cardOld, arrow, cardNew, boxStar, boxAttr, boxSkill, ...listAttr.cells, ...this._skills])
      Tween.clearAll(node);
    for (const node of [boxStar, boxAttr]) node.x = Number(node.ui.x);
    // The rows go back with their places.
    listAttr.array = [];
  }
}

function fadeIn(node: Sprite, time: number, delay: number): void {
  node.alpha = 0;
  Tween.to(node, { alpha: 1 }, time, { delay });
}

function slideIn(node: Sprite, time: number, delay: number): void {
  const { x } = node;
  node.x = x + ASIDE;
  Tween.to(node, { x }, time, { delay, ease: Ease.cubicOut });
}
