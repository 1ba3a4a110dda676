/*
 * Opens the hot sale panel for the tour.
 */
import { SysRef } from '#game';

export default { FashionHotSaleManager: () => SysRef.fashionHotSaleMan.openMe() };
