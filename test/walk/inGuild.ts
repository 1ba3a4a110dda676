import type { ManagerBase } from '#game';
import { ItemGetPanel, MyLogicData, SysRef } from '#game';
import { until } from './waiting';

/** Several players walk at a time, and no two guilds share a name. */
const ownName = (): string =>
  `灯下${Array.from(`${MyLogicData.roleOnlyId}`.slice(-3), (digit) => '零一二三四五六七八九'[Number(digit)]).join('')}客`;

/** Many lines long, as officers write them. */
const NOTICE = [
  '灯给你留着，几点回来都行。',
  '每晚八点先打首领，再看秘境；捐献和任务随你方便，漏了也没人说你。',
  '想换英雄、缺符文，在频道里喊一声，谁有谁给。',
  '久不上线的，名字先放在名单最后，回来说一句，位置还是你的。',
].join('');

/** Opens what only members of a guild can: the player founds one first. */
export const inGuild =
  (open: () => unknown): (() => Promise<ManagerBase | undefined>) =>
  async () => {
    const { clanManager, myClanData } = SysRef;
    if (!myClanData.ClanName) {
      const rule = { bAuto: 0, levLimit: 0, scoreValLimit: 0 };
      const guild = { szClanName: ownName(), clanLev: 1, szNotice: NOTICE, ...rule };
      clanManager.sendRpcNotice('6.2', guild);
      await until(() => myClanData.ClanName && clanManager.isOpen && ItemGetPanel.getMe().isOpen);
      // The founder's first contribution.
      ItemGetPanel.getMe().closeMe();
    }
    await open();
    return undefined;
  };
