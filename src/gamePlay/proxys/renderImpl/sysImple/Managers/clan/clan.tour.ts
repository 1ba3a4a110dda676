/*
 * Maps the names of guild panels to functions that bring each one up with something to show. Most
 * run through `inGuild`, as their panels are for members. The list of guilds and the treasury log
 * do without it and are filled with made-up records, as is the tip for a member. Panels that
 * depend on data from another one open that first and wait.
 */
import { SysRef } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { opened } from '#test/walk/opened';
import { pause, until } from '#test/walk/waiting';
import { ClanApplyListPanel } from './ClanApplyListPanel';
import { ClanDefNoticePanel } from './ClanDefNoticePanel';
import { ClanDonatePanel } from './ClanDonatePanel';
import { ClanJoinReqPanel } from './ClanJoinReqPanel';
import { ClanListPanel } from './ClanListPanel';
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
/**
 * `ago` counts seconds back from a fixed moment. An entry of 90,000 lies more than a day of 86,400
 * seconds before the newest, so the log spans more than one date.
 */
const moved = (logtype: number, itemid: number, ago: number) => ({
  logtype,
  itemid,
  itemnum: 5,
  logtime: 1_735_700_000 - ago,
  playername: '渡舟的阿九',
});

/**
 * Values fall with `i`, so the list comes out ranked: 2 gives level 6, 24 of 30 members and a
 * score of 646,000. It is also the only one with an application pending. There are seven names, so
 * `i` may run from 0 to 6.
 */
const guild = (i: number) => ({
  ClanInfo: {
    clanID: 1_000_100 + i,
    strClanName: ['听雨宗', '折柳门', '渡舟阁', '白鹭洲', '半盏楼', '晚钟堂', '松烟斋'][i],
    strClanMasterName: ['折柳的浅浅', '半盏渡舟', '渡舟的阿九', '竹里更夫', '钓雪的剑客', '孤舟过客', '煮茶的茶客'][i],
    clanLevel: 8 - i,
    clanMember: 30 - 3 * i,
    clanMemberMax: 32 - i,
    scoreVal: 826_000 - 90_000 * i,
    zoneid: 1,
  },
  combatLimit: 10_000 * i,
  apply: i === 2,
  levLimit: 20,
});

export default {
  // Whoever has a guild is told of none.
  ClanListPanel: async () => {
    await opened(ClanListPanel.getMe());
    await pause(500);
    // Sent after the pause, so that this list arrives last and replaces what the panel had by
    // then.
    SysRef.sendNotice('6.5' as never, { ClanMsg: [0, 1, 2, 3, 4, 5, 6].map(guild) } as never);
  },
  ClanManager: inGuild(() => SysRef.clanManager.openMe()),
  ClanMemberPanel: inGuild(() => ClanMemberPanel.getMe().openMe()),
  ClanMemberOptTip: inGuild(() => ClanMemberOptTip.getMe().open(member)),
  ClanApplyListPanel: inGuild(() => ClanApplyListPanel.getMe().openMe()),
  ClanJoinReqPanel: inGuild(() => ClanJoinReqPanel.getMe().openMe()),
  // The members tell how many calls went out today.
  ClanRecruitPanel: inGuild(async () => {
    await opened(ClanMemberPanel.getMe());
    // Opening the member panel is not enough, since its data may come later.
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
    // The tip takes its goods from the treasury's loaded view, so that panel must be open before
    // the next line reads it.
    await opened(SysRef.clanTreasury);
    ClanTreasuryTip.getMe().open(SysRef.clanTreasury.uiLoader!.view!.listGoods.array[0]);
  }),
  ClanTreasuryLogManager: () =>
    ClanTreasuryLogManager.getMe().open([moved(2, 206006, 0), moved(3, 209102, 60), moved(1, 206070, 90_000)]),
};
