import type { ManagerBase } from '#game';
import { ItemGetPanel, MyLogicData, SysRef } from '#game';
import { until } from './waiting';

/** Several players walk at a time, and no two guilds share a name. */
const ownName = (): string =>
  `灯下${Array.from(`${MyLogicData.roleOnlyId}`.slice(-3), (digit) => '零一二三四五六七八九'[Number(digit)]).join('')}客`;

/** Opens what only members of a guild can: the player founds one first. */
export const inGuild =
  (open: () => unknown): (() => Promise<ManagerBase | undefined>) =>
  async () => {
    const { clanManager, myClanData } = SysRef;
    if (!myClanData.ClanName) {
      const rule = { bAuto: 0, levLimit: 0, scoreValLimit: 0 };
      const guild = { szClanName: ownName(), clanLev: 1, szNotice: '灯给你留着，几点回来都行。', ...rule };
      clanManager.sendRpcNotice('6.2', guild);
      await until(() => myClanData.ClanName && clanManager.isOpen && ItemGetPanel.getMe().isOpen);
      // The founder's first contribution.
      ItemGetPanel.getMe().closeMe();
    }
    await open();
    return undefined;
  };
