/*
 * Opens the gift shop of function 14 for the tour.
 */
import { SysRef } from '#game';

const TOWER = 14;

export default { LimitedShopManager: () => SysRef.limitedShop.showPanel(TOWER) };
