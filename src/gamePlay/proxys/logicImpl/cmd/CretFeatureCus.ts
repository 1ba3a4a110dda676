/*
 * Converts the notice that a creature's feature has changed, leaving the feature itself to
 * FeatureCus.
 */
import type { stCretChangeFeature } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import type { Feature } from './FeatureCus';
import { FeatureCus } from './FeatureCus';

export interface FeatureChange {
  readonly dwTmpId: number;
  readonly feature: Feature;
}

export class CretFeatureCus implements ICmdCustomizer {
  customizeBody({ dwTmpId, feature }: stCretChangeFeature): FeatureChange {
    // Throwing here lets FeatureChange promise a feature, so its readers needn't check for null.
    if (!feature) throw new Error('"2.15" has no feature');
    return { dwTmpId, feature: new FeatureCus().customizeBody(feature) };
  }
}
