/*
 * Opens the corridor's windows one by one under their names, with a fixed stage and battle, so
 * that they can be looked at without playing there.
 */
import { CardFormatType, SysRef, standBattle } from '#game';
import { AbysmTip } from './AbysmTip';
import { AbysmTpl } from './AbysmTpl';

const FIRST = 65258001;
const STAGE = 1109;

export default {
  AbysmFormat: () => SysRef.abysmcardCamp.openID(CardFormatType.CARD_FT_ABYSS_1),
  AbysmField: () => standBattle(FIRST, SysRef.abysmField),
  AbysmMonPanel: () => SysRef.abysmMonPanel.showMe(AbysmTpl.queryByID(STAGE)!),
  AbysmStagePanel: () => SysRef.abysmManager.openStagePanel(),
  AbysmTip: () => AbysmTip.getMe().showMe(5000),
};
