/*
 * Plays the effects that surround a main character and puts each at its depth. A list of entrance
 * or cast effects runs once, and when the last has stopped, the lasting ones are added to the same
 * node. Every effect that could be created goes through `setEffect`, which either sorts it next to
 * the figure inside the node or moves it to a layer of the field. No state is kept between calls.
 */
import type { Sprite } from '#engine';
import { report } from '#engine';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import type { SkEffect } from '#src/gamePlay/proxys/avatarImpl/animation/SkEffect';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { RoleBase } from '#src/gamePlay/proxys/avatarImpl/role/RoleBase';
import { ZhuJueWaiXianTpl } from '../../zhujue/ZhuJueWaiXianTpl';
import { LayerType } from '../LayerType';

/** Each is an id, three numbers more (the last its layer) and whether it follows the figure. */
type Effects = readonly (readonly number[])[];

const wrong = (): void => report('特效参数设置错误');

interface Layers {
  readonly boxZhuJueBelowLayer?: Sprite;
  readonly boxZhuJueOnLayer?: Sprite;
}

/** What shows around a main character in battles. */
export class CombatZhujue {
  /** Those of its entrance, then those that stay. */
  static roleEffect(caller: object, node: Sprite, startEff: Effects, idleEff: Effects): void {
    // Counts the effects still to end. One that can't be created counts as ended at once, so of
    // three with one failing, two 'stopped' events bring this to 0 and the lasting effects still
    // come.
    let left = startEff.length;
    const ended = (): void => {
      left--;
      if (left === 0) CombatZhujue.addIdleEff(node, idleEff);
    };
    if (left === 0) CombatZhujue.addIdleEff(node, idleEff);
    for (const entry of startEff) {
      const effect = ResGetTools.playComBatSkEffect(node, entry[0], 'texiao', false, 0, false);
      if (!effect) {
        ended();
        continue;
      }
      CombatZhujue.setEffect(node, effect, entry[3], entry[4]);
      effect.once('stopped', caller, ended);
    }
  }

  static addIdleEff(node: Sprite, idleEff: Effects): void {
    for (const [id, , , layer, follow] of idleEff) {
      const effect = ResGetTools.playComBatSkEffect(node, id, 'texiao', true, 0, false);
      if (effect) CombatZhujue.setEffect(node, effect, layer, follow);
    }
  }

  /** Its casts have effects of their own. */
  static effChange(caller: object, motion: string, model: RoleBase): void {
    // Any motion but 'cast1' and 'idle' is ignored, so the figure goes on with what it plays.
    if (motion !== 'cast1') {
      if (motion === 'idle') model.gotoAndPlay(true, motion, true);
      return;
    }
    const sceneModel = Number(model.doll.clothsUnit?.resID);
    const look = TplTable.getTbl(ZhuJueWaiXianTpl).getFirstTplInfo({ sceneModel });
    if (look && model.parent) CombatZhujue.roleEffect(caller, model.parent, look.castEff, []);
    model.gotoAndPlay(false, motion, true);
  }

  static setEffect(node: Sprite, effect: SkEffect, layer = 0, follow: number = LayerType.FOLLOW_HERO): void {
    if (follow === LayerType.FOLLOW_HERO) CombatZhujue.setFollowZOrder(node, effect, layer);
    else if (follow === LayerType.NO_FOLLOW_HERO) CombatZhujue.setNoFollowZOrder(node, effect, layer);
    else wrong();
  }

  /** Below the figure or above it. */
  static setFollowZOrder(node: Sprite, effect: SkEffect, layer: number): void {
    // Needs the figure to be a child of the node already; without one the effect keeps its order.
    // With the figure at zOrder 5, the effect gets 4 or 6.
    const role = node.children.find((child) => child instanceof RoleBase);
    if (!role) return;
    if (layer >= LayerType.UNDER_MODEL && layer <= LayerType.ABOVE_ALL)
      effect.zOrder = role.zOrder + (layer < LayerType.ON_MODEL_HEAD ? -1 : 1);
    else wrong();
  }

  /** In a layer of the field, where it stands now. */
  static setNoFollowZOrder(node: Sprite, effect: SkEffect, layer: number): void {
    // Three parents up from the node must be the view that holds both layers. Otherwise the effect
    // stays in the node.
    const field = node.parent?.parent?.parent;
    const { boxZhuJueBelowLayer: below, boxZhuJueOnLayer: above }: Layers = field?.nodes ?? {};
    if (!below || !above) return;
    const target = [below, above][layer];
    if (!target) {
      wrong();
      return;
    }
    // Taken before `addChild`, while the effect's x and y still count in the node's space.
    const { x, y } = node.localToLocal(effect.x, effect.y, target);
    target.addChild(effect);
    effect.x = x;
    effect.y = y;
  }
}
