/*
 * Sets a hero before opening, because the panel refuses to open without one.
 */
import { CardTool, SysRef } from '#game';

export default {
  PeiZhuangManager: () => {
    SysRef.peizhuangmanager.card = CardTool.getCards()[0];
    SysRef.peizhuangmanager.openMe();
  },
};
