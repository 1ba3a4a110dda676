import type { Client } from './Client';
import { visitAll } from './visitAll';

/** The player looks at all there is, buys all that is for sale, and comes back on another device. */
export async function comeBack(client: Client): Promise<void> {
  await visitAll((ms) => client.wait(ms));
  const { role } = client;
  for (const goods of role.table('mydb_recharge_tbl')) if (role.sells(goods['编号|d'])) role.paid(goods['编号|d']);
  client.wait(5000);
  await client.changeDevice();
}
