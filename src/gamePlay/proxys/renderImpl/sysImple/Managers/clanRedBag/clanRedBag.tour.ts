import { SysRef } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { ClanRankRedBagManager } from './ClanRankRedBagManager';
import { ClanSendRedBagManager } from './ClanSendRedBagManager';
import { RedBagTip } from './RedBagTip';

const grab = (name: string, val: number, headid: number) => ({
  index: 0,
  val,
  headid,
  name,
  onlyID: 1_800_001,
  time: 1_735_700_000,
});
const packet = {
  i64onlyid: 1,
  delivername: '苇白',
  deliversex: 1005,
  redpackindex: 1,
  leftresnum: 0,
  clanid: 1,
  endtime: 4_000_000_000,
  grabinfo: '',
  lucknumber: 0,
  luakresnum: 0,
  grabtimes: 3,
  playerinfo: [],
  id: 1,
  canGet: false,
  grabList: [grab('渡舟', 12, 1003), grab('燕七', 9, 1004), grab('司晨', 5, 1006)],
};

export default {
  ClanNewRedBagManager: inGuild(() => SysRef.clanNewRedBagManager.openMe()),
  ClanSendRedBagManager: inGuild(() => ClanSendRedBagManager.getMe().openMe()),
  ClanWelfareRedBagManager: inGuild(() => SysRef.clanWelfareRedBagManager.openMe()),
  ClanRedBagManager: inGuild(() => SysRef.clanGetRedBagMananger.openMe()),
  ClanRankRedBagManager: inGuild(() => ClanRankRedBagManager.getMe().openMe()),
  RedBagTip: () => RedBagTip.getMe().open(packet),
};
