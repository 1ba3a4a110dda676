import { JADE } from '#src/gamePlay/proxys/logicImpl/types/coins';
import type { Hosts } from './container/Hosts';
import { menuButtons } from './container/menuButtons';
import type { Player } from './container/Player';
import type { Findings } from './Findings';

/** A channel on each of the hosts. */
const CHANNELS = { qq: 'Hib_QQ', tt: 'DRAVIN_TT', ks: 'DRAVIN_KS', bili: 'Pelk_BILI', qg: 'Hib_OPPO' };

/** Older ones load no packages by themselves. */
const WHOLE = 'qg';
const WITH_SIDEBAR = 'tt';
/** For each of both ways. */
const GIFT = 100;
/** Ms that it may take on a busy machine. */
const LONGEST = 10_000;

/** Somebody who has played before comes back to the city. */
export async function startOnHosts(hosts: Hosts, findings: Findings): Promise<void> {
  const start = async ([host, channel]: [string, string]): Promise<void> => {
    const { accounts } = hosts.server.world.realms[0];
    accounts.create(host, `${host}守钟人`);
    const arrive = async (): Promise<Player> => {
      const player = await hosts.come(host, channel, ...(host === WHOLE ? (['whole'] as const) : []));
      await player.go('btnBag', 'newAgreeBoxBtnSure', 'btnEnterGame');
      await player.rest();
      return player;
    };
    let player = await arrive().catch(() => null);
    try {
      // On a busy machine somebody may come too late: only what is wrong twice counts.
      if (!player || player.complaints.length) {
        await player?.close();
        player = await arrive();
      }
      await player.photograph('city');
      const covered =
        host === menuButtons.host ? await player.call<string[]>('buttonsAbove', `${menuButtons.bottom}`) : [];
      findings.add(`${host} city`, [
        ...player.complaints,
        ...covered.map((name) => `the host's buttons cover ${name}`),
      ]);
      if (host !== WITH_SIDEBAR) return;
      const [role] = accounts.rolesOf(host);
      for (const [way, use] of [
        ['sidebar', useSidebar],
        ['desktop', useDesktop],
      ] as const) {
        const jade = role.count(JADE);
        await use(player);
        const isGiven = (): boolean => role.count(JADE) === jade + GIFT;
        for (const end = Date.now() + LONGEST; !isGiven() && Date.now() < end; ) await player.wait(100);
        findings.add(`${host} ${way}`, isGiven() ? [] : ['brings no gift']);
      }
    } catch (error) {
      findings.add(`${host} city`, [error instanceof Error ? error.message : `${error}`]);
    } finally {
      await player?.close();
    }
  };
  await Promise.all(Object.entries(CHANNELS).map(start));
}

/** The player goes there, comes back from it and takes the gift. */
async function useSidebar(player: Player): Promise<void> {
  await player.call('offers', 'SidebarManager');
  await player.asks('btnDone', 'navigateToScene');
  await player.happens('onShow', { scene: '021036', launch_from: 'homepage', location: 'sidebar_card' });
  await take(player, 'btnDone');
}

async function useDesktop(player: Player): Promise<void> {
  await player.call('offers', 'AddDeskManager');
  await player.asks('btnOper', 'addShortcut');
  await take(player, 'btnOper');
}

/** On a busy machine a tap may come before the button gives something, or so soon after the last that it counts as the same. */
async function take(player: Player, button: string): Promise<void> {
  await player.go('btnSure', button);
  await player.tap('btnSure');
}
