/*
 * Reads a shake from its text and starts it on the field's clock after both delays together.
 */
import type { Sprite } from '#engine';
import { host } from '#engine';
import { YYTween } from '#src/game/orv/render/sysTools/utils/YYTween';
import { Framework } from '#src/kelto/framework/Framework';
import type { FieldServices } from './FieldServices';

/** "angle_distance_ms", or with a delay as the fourth. */
export function shakeScreen(field: FieldServices, view: Sprite, shake: string, delay: number, mirror: boolean): void {
  if (!shake || shake === '0') return;
  const numbers = shake.split('_').map(Number);
  if (numbers.length < 3) {
    if (Framework.getMe().isDebug) host.alert(`震屏参数错误: ${shake}`);
    return;
  }
  const [angle, distance, time, later = 0] = numbers;
  const turn = (angle * Math.PI) / 180;
  // "60_10_200" moves 5 across and about 8.7 down; mirrored, only the 5 changes its sign.
  const x = Math.cos(turn) * distance * (mirror ? -1 : 1);
  // An earlier shake ends at once, even if this one is still to wait.
  YYTween.stopShake(view);
  field.timeRun(delay + later, view, () => YYTween.shake(view, x, Math.sin(turn) * distance, time, true), []);
}
