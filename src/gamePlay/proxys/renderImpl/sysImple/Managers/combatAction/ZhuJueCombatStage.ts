/*
 * Dresses a main character's model when it enters the battle. Once the base class has entered the
 * scene, the looks for the models under its feature are searched in the templates, given their
 * effects and started, at once or after a delay. Casting hands the motion to CombatZhujue instead
 * of playing it here.
 */
import { timer } from '#engine';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { CombatZhujue } from '../combat/field/CombatZhujue';
import { ZhuJueWaiXianTpl } from '../zhujue/ZhuJueWaiXianTpl';
import { CombatStage } from './CombatStage';

/** The place of a main character: it watches, and casts its arts. */
export class ZhuJueCombatStage extends CombatStage {
  override enterScene(): void {
    const { cret, model, modelStage } = this;
    if (!cret || !model) return;
    super.enterScene();
    for (const sceneModel of cret.feature.Feature?.arModels ?? []) {
      const look = TplTable.getTbl(ZhuJueWaiXianTpl).getFirstTplInfo({ sceneModel: Number(sceneModel) });
      if (!look) continue;
      CombatZhujue.roleEffect(model, modelStage, look.startEff, look.idleEff);
      const enter = (): void => {
        model.visible = true;
        ResGetTools.playSequenceMotion(model, ['start', 'idle']);
      };
      // With a startDelay of 300 the model stays hidden for 300 ms, then appears and plays start
      // and idle; with 0 or no config that happens at once.
      const delay = model.doll.config?.startDelay ?? 0;
      model.visible = delay <= 0;
      if (delay > 0) timer.once(delay, model, enter);
      else enter();
    }
  }

  /** It has no life to lose. */
  override refreshHPNFury(): void {}

  override playCast(motion: string): void {
    if (this.model) CombatZhujue.effChange(this.model, motion, this.model);
  }
}
