import { SysRef } from '#game';

export default {
  HeroShowPanel: () => SysRef.heroShowPanel.showPanel([{ dwBaseId: 511012, dwCount: 1 }]),
};
