import type { ManagerBase } from '#game';
import { EventSoundRes, keepPictures, SysRef } from '#game';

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
].map((name) => `ui/zhaohuan/${name}.webp`);
const SOUNDS = [EventSoundRes.SUMMON_BELL, EventSoundRes.SUMMON_1, EventSoundRes.SUMMON_2, EventSoundRes.SUMMON_3];

/** Light and sound must be there when the bell rings: they say who comes. The panel may ring it as long as it is open. */
export function loadReveal(panel: ManagerBase): void {
  SysRef.soundCtrl.prepare(SOUNDS);
  keepPictures(panel, PICTURES);
}
