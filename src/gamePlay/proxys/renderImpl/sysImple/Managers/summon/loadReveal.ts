import { loader } from '#engine';
import { EventSoundRes, SysRef } from '#game';

const PICTURES = [
  'dawnJade',
  'dawnViolet',
  'dawnGold',
  'dawnRed',
  'revealHalo',
  'revealRays',
  'revealCurtain',
  'revealMist',
  'revealRim',
  'revealShards',
  'summonCone',
];
const LAST = 4;
const SOUNDS = [EventSoundRes.SUMMON_BELL, EventSoundRes.SUMMON_1, EventSoundRes.SUMMON_2, EventSoundRes.SUMMON_3];

/** Light and sound must be there when the bell rings: they say who comes. */
export function loadReveal(): void {
  SysRef.soundCtrl.prepare(SOUNDS);
  for (const name of PICTURES) {
    const path = `ui/zhaohuan/${name}.webp`;
    if (!loader.get(path, 'image')) loader.load(path, 'image', PICTURES, () => {}, { priority: LAST });
  }
}
