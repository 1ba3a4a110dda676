import { SysRef } from '#game';
import { RankDetailTip } from './RankDetailTip';

export default {
  RankDetailTip: () => RankDetailTip.getMe().open({ index: 101 }),
  RankManagerOfCamps: () => SysRef.rankManager.openByMainType(2),
};
