import type { Hosts } from './container/Hosts';
import type { Findings } from './Findings';

/** A channel on each of the hosts. */
const CHANNELS = { qq: 'Hib_QQ', tt: 'DRAVIN_TT', ks: 'DRAVIN_KS', bili: 'Pelk_BILI', qg: 'Hib_OPPO' };

/** Older ones load no packages by themselves. */
const WHOLE = 'qg';

/** Somebody who has played before comes back to the city. */
export async function startOnHosts(hosts: Hosts, findings: Findings): Promise<void> {
  const start = async ([host, channel]: [string, string]): Promise<void> => {
    hosts.server.world.realms[0].accounts.create(host, `${host}守钟人`);
    const container = await hosts.come(host, channel, ...(host === WHOLE ? (['whole'] as const) : []));
    try {
      await container.go('btnBag', 'newAgreeBoxBtnSure', 'btnEnterGame');
      await container.call('rest');
      await container.photograph('city');
      findings.add(`${host} city`, container.complaints);
    } catch (error) {
      findings.add(`${host} city`, [error instanceof Error ? error.message : `${error}`]);
    } finally {
      await container.close();
    }
  };
  await Promise.all(Object.entries(CHANNELS).map(start));
}
