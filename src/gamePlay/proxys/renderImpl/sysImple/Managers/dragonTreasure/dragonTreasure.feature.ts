import { ActivityType, feature, SysRef } from '#game';
import { JuLongBaoZangGift } from './JuLongBaoZangGift';
import { JuLongBaoZangManager } from './JuLongBaoZangManager';

/** Draws: a dragon who takes jade and gives back more. */
export default feature({
  managers: {
    juLongBaoZang: JuLongBaoZangManager,
    juLongBaoZangGift: JuLongBaoZangGift,
    newJuLongBaoZang: class extends JuLongBaoZangManager {
      constructor() {
        super(ActivityType.NEWSER, SysRef.newSerManager);
      }
    },
    newJuLongBaoZangGift: class extends JuLongBaoZangGift {
      constructor() {
        super(ActivityType.NEWSER, SysRef.newSerManager);
      }
    },
  },
});
