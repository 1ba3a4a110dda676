/*
 * Draws the two halves of the transfer page, the hero on the left and its target on the right. The
 * constructor writes the fixed captions once; show can be called again with any pair and first
 * switches the boxes, then fills those in use.
 */
import type { Holds, Scripted } from '#engine';
import type { Card } from '#game';
import { RoleBox, StrTools, Texts, UITools } from '#game';
import type { jicheng1UI } from '#views';
import { heroPicture } from './CardTransCell';

const CHOOSE_SOURCE = 976; // 选择来源英雄
const CHOOSE_TARGET = 979; // 选择目标英雄

/** The hero that is to change, and beside it what it becomes. */
export class TransferSides {
  constructor(private readonly _ui: jicheng1UI) {
    _ui.labName0.text = StrTools.getLocalText(CHOOSE_SOURCE);
    _ui.labName1.text = StrTools.getLocalText(CHOOSE_TARGET);
  }

  show(source: Card | null, target: Card | null): void {
    const { _ui } = this;
    _ui.imgOpenCard.visible = !source;
    _ui.boxCardleft.visible = _ui.boxLeft.visible = _ui.boxEff1.visible = !!source;
    _ui.tip1.visible = !target;
    _ui.boxCardright.visible = _ui.boxTar.visible = !!target;
    showFigure(_ui.boxLeft, source);
    showFigure(_ui.boxTar, target);
    // The boxes and figures are already settled above, so leaving here only keeps old texts in
    // hidden parts.
    if (!source) return;
    // The level goes over.
    _ui.labLev0.text = _ui.labLev1.text = StrTools.getLocalText(Texts.LEVEL, [source.Level]);
    _ui.boxCardleft.dataSource = heroPicture(source.Tpl);
    // Stars are read from each card, unlike the level, which both sides take from the source.
    _ui.listStar0.Star = source.Star;
    UITools.showViewSwitcherByName(_ui.imgType0, source.CampUIName);
    if (!target) return;
    _ui.boxCardright.dataSource = heroPicture(target.Tpl);
    _ui.listStar1.Star = target.Star;
    UITools.showViewSwitcherByName(_ui.imgType1, target.CampUIName);
  }
}

type Side = Holds<{ readonly model: Scripted<RoleBox> }>;

function showFigure({ nodes }: Side, card: Card | null): void {
  // Without a card the model is set to 0, so the former figure doesn't remain.
  nodes.model.getComponent(RoleBox).setModelId = card?.panelModel ?? 0;
}
