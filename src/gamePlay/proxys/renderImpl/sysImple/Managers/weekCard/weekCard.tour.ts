import { SysRef } from '#game';

export default { WeekCardManager: () => SysRef.weekCardFrame.open() };
