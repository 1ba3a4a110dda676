import { Ease, Tween } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { ModelBox } from '#src/script/ModelBox';
import type { huodongbossUI } from '#views';
import { SysRef } from '../../SysRef';

const CRACKERS = '1171';
const SOUND = 'hit_fist.mp3';
/** Ms that the number flies. */
const FLIGHT = 1100;
/** How high it flies. */
const RISE = 120;

/** A string of crackers goes off at a beast's feet: it jumps, and a number flies. */
export function bang(
  { boxHit, boxModel, labHarm }: Pick<huodongbossUI, 'boxHit' | 'boxModel' | 'labHarm'>,
  harm: number,
): void {
  ResGetTools.playSkEffect(boxHit, CRACKERS, 'show', false);
  boxModel.getComponent(ModelBox).act('beaten');
  SysRef.soundCtrl.playEffectSound(SOUND, true);
  const y = Number(labHarm.ui.y);
  Tween.clearAll(labHarm);
  Object.assign(labHarm, { y, alpha: 1, visible: true, text: `-${StrTools.getCurrencyStr(harm)}` });
  Tween.to(labHarm, { y: y - RISE, alpha: 0 }, FLIGHT, { ease: Ease.circIn });
}
