/*
 * Builds the `Appearance` that `MapCrets` takes from the flat message of a creature, and throws if
 * it has no feature.
 */
import type { pbMapCreature } from '#netData';
import { FeatureCus } from '../cmd/FeatureCus';
import type { Appearance } from './MapCrets';

/** A creature, as the server tells of it. */
export function appearanceOf({ baseid, dir, dwTmpId, feature, mapid, name, speed, x, y }: pbMapCreature): Appearance {
  if (!feature) throw new Error('"121.2" has no feature');
  // Base id and speed stand outside the feature in the message, so they are added here.
  const known = { ...new FeatureCus().customizeBody(feature), dwCretTypeId: baseid, dwMoveSpeed: speed };
  const location = { dwMapId: mapid, wCurX: x, wCurY: y, btDir: dir };
  return { dwTmpId, szShowName: name, location, btLifeState: 0, feature: known };
}
