import { SysRef } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { opened } from '#test/walk/opened';
import { until } from '#test/walk/waiting';
import { ClanApplyListPanel } from './ClanApplyListPanel';
import { ClanDefNoticePanel } from './ClanDefNoticePanel';
import { ClanDonatePanel } from './ClanDonatePanel';
import { ClanJoinReqPanel } from './ClanJoinReqPanel';
import { ClanMemberOptTip } from './ClanMemberOptTip';
import { ClanMemberPanel } from './ClanMemberPanel';
import { ClanRankPanel } from './ClanRankPanel';
import { ClanRecruitPanel } from './ClanRecruitPanel';
import { ClanActRwdPanel } from './task/ClanActRwdPanel';
import { ClanTreasuryGivePanel } from './treasury/ClanTreasuryGivePanel';
import { ClanTreasuryLogManager } from './treasury/ClanTreasuryLogManager';
import { ClanTreasuryTip } from './treasury/ClanTreasuryTip';

const member = {
  cretName: '苇白',
  conValue: 60,
  power: 0,
  conValTotal: 3200,
  headId: 1005,
  online: true,
  cretlevel: 48,
  offline: 0,
  actLev: 4,
  onlyId: 1_800_030,
  headframeId: 0,
  inescortassit: false,
  fightscore: 40_000,
};
const moved = (logtype: number, itemid: number, ago: number) => ({
  logtype,
  itemid,
  itemnum: 5,
  logtime: 1_735_700_000 - ago,
  playername: '渡舟的阿九',
});

export default {
  ClanManager: inGuild(() => SysRef.clanManager.openMe()),
  ClanMemberPanel: inGuild(() => ClanMemberPanel.getMe().openMe()),
  ClanMemberOptTip: inGuild(() => ClanMemberOptTip.getMe().open(member)),
  ClanApplyListPanel: inGuild(() => ClanApplyListPanel.getMe().openMe()),
  ClanJoinReqPanel: inGuild(() => ClanJoinReqPanel.getMe().openMe()),
  // The members tell how many calls went out today.
  ClanRecruitPanel: inGuild(async () => {
    await opened(ClanMemberPanel.getMe());
    await until(() => SysRef.myClanData.memInfo);
    ClanRecruitPanel.getMe().openMe();
  }),
  ClanDonatePanel: inGuild(() => ClanDonatePanel.getMe().openMe()),
  ClanRankPanel: inGuild(() => ClanRankPanel.getMe().openMe()),
  ClanDefNoticePanel: inGuild(() => ClanDefNoticePanel.getMe().openMe()),
  ClanTaskManager: inGuild(() => SysRef.clanTaskManager.openMe()),
  ClanActRwdPanel: inGuild(() => ClanActRwdPanel.getMe().openMe()),
  ClanTreasuryManager: inGuild(() => SysRef.clanTreasury.openMe()),
  ClanTreasuryGivePanel: inGuild(() => ClanTreasuryGivePanel.getMe().openMe()),
  ClanTreasuryTip: inGuild(async () => {
    await opened(SysRef.clanTreasury);
    ClanTreasuryTip.getMe().open(SysRef.clanTreasury.uiLoader!.view!.listGoods.array[0]);
  }),
  ClanTreasuryLogManager: () =>
    ClanTreasuryLogManager.getMe().open([moved(2, 206006, 0), moved(3, 209102, 60), moved(1, 206070, 90_000)]),
};
