/*
 * Opens the tip for one pack at its first pool.
 */
import { RmbTpl, SysRef } from '#game';
import { OptBoxTip } from './OptBoxTip';

export default {
  OptBoxTip: () => OptBoxTip.getMe().openIndex({ man: SysRef.optBoxManager, rTpl: RmbTpl.queryByID(65136001)! }, 0),
};
