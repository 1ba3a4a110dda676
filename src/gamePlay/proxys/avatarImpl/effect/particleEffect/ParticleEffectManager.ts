import { timer } from '#engine';
import type { Place } from '#src/game/orv/render/sysTools/utils/MyMath';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { AvatarScene } from '../../AvatarScene';
import { EffectManager } from '../EffectManager';
import { ParticleTpl } from './ParticleTpl';

const RINGS = 10;

/** Plays an effect as ten rings of copies, one each 100 ms, around where the caster stood. */
export class ParticleEffectManager {
  /** False when the effect is an ordinary one. */
  static play(mainId: string, motion: string, { x, y }: Place): boolean {
    const type = TplTable.getTbl(ParticleTpl).getTplInfo(Number.parseInt(mainId, 10))?.[motion]?.type;
    if (type === undefined) return false;
    const show = (place: Place): void => {
      const effect = AvatarScene.getMe().addSkillEffect(EffectManager.getEffect(mainId, motion));
      Object.assign(effect, place);
    };
    const caller = { ring: (n: number) => ringOf(type, n).forEach((at) => void show({ x: x + at.x, y: y + at.y })) };
    caller.ring(1);
    for (let n = 2; n <= RINGS; n++) timer.once(100 * (n - 1), { ring: caller.ring }, caller.ring, [n]);
    return true;
  }
}

/** Where the copies of ring 1 to 10 lie, from the middle. */
export function ringOf(type: number, n: number): Place[] {
  if (type < 1 || type > 4) return [];
  const count = type % 2 ? 8 : 2 * n + 4;
  const radius = 50 * (type < 3 ? n : RINGS + 1 - n);
  return Array.from({ length: count }, (_, i) => {
    const angle = (2 * Math.PI * i) / count;
    return { x: radius * Math.sin(angle), y: radius * Math.cos(angle) };
  });
}
