/*
 * Opens each of the farm's four panels on request; the farm is read at the moment of the call, so
 * its plots and seeds must already be there.
 */
import { SysRef } from '#game';
import { AllSeedPanel } from './AllSeedPanel';
import { FarmCardPanel } from './FarmCardPanel';
import { LandUpPanel } from './LandUpPanel';
import { SeedPanel } from './SeedPanel';

const farm = () => SysRef.farmManager.farm;

export default {
  AllSeedPanel: () => AllSeedPanel.getMe().showPanel({ land: farm().lands }, false, true),
  FarmCardPanel: () => FarmCardPanel.getMe().openMe(),
  LandUpPanel: () => LandUpPanel.getMe().showMe(farm().lands[0]),
  SeedPanel: () => SeedPanel.getMe().showMe(farm().seedsFor(1, 1, false)[0]),
};
