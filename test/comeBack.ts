import { PfApi } from '#src/pf/PfApi';
import { TplStore } from '../src/game/resource/pattern/resource/templates/TplStore';
import type { Client } from './Client';
import { visitAll } from './visitAll';

/** The player looks at all there is, buys all that is for sale, and comes back with a new page that has to load its tables again. */
export async function comeBack(client: Client): Promise<void> {
  await visitAll((ms) => client.wait(ms));
  const { role } = client;
  for (const goods of role.table('mydb_recharge_tbl')) if (role.sells(goods['编号|d'])) role.paid(goods['编号|d']);
  client.wait(5000);
  TplStore.getMe().file = null;
  PfApi.getMe().reloadGame();
  await client.restart();
}
