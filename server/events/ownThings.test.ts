/*
 * Checks the event tables against each other, without playing. Packs and tokens are gathered with
 * the windows or events that use them, and none may have two users; recharge goals must ask for
 * the sum that their text names.
 */
import { expect, test } from '#test';

/** Windows whose events come and go one by one; in others all runs together, as one event. */
const HUBS = [2, 4];
const ENDS = '活动结束后换成灵贝';

test('events that can run at once have packs and tokens of their own', ({ player }) => {
  // In a hub each event is a user by its own id; elsewhere all events of a type share one name,
  // and so may share things.
  const events = new Map(
    player
      .table('mydb_huodongzhu_tbl_utf8')
      .map((row) => [
        row['主条目|d'],
        HUBS.includes(row['活动类型|d']) ? `${row['主条目|d']}` : `type ${row['活动类型|d']}`,
      ]),
  );
  const users = new Map<string, Set<string>>();
  const uses = (thing: string, event: number) => {
    const name = events.get(event);
    // Ids that no event row has are passed over.
    if (name) users.set(thing, (users.get(thing) ?? new Set()).add(name));
  };
  for (const pack of player.table('mydb_rmblibao_tbl'))
    for (const event of pack['活动主id|s'].split('|')) uses(`pack ${pack['充值编号|d']}`, Number(event));
  const tokens = new Set(
    player.table('mydb_item_base_tbl_utf8').flatMap((row) => (row['desc|s'].includes(ENDS) ? [row['id|d']] : [])),
  );
  const coins = new Map(player.table('mydb_ziyuanmeiju_tbl').map((row) => [row['ID|d'], row['对应物品|d']]));
  for (const ware of player.table('mydb_huodongzi_tbl').filter((row) => row['奖励物品（战）|s'])) {
    // A price is either an item, whose id leads the text, or a currency, looked up as the item it
    // stands for.
    const prices = [Number.parseInt(ware['所需物品|s'], 10), coins.get(ware['关键字3|d']) ?? 0];
    for (const token of prices) if (tokens.has(token)) uses(`token ${token}`, ware['主条目|d']);
  }
  expect([...users].filter(([, windows]) => windows.size > 1)).toEqual([]);
  // Without this, a changed wording in the descriptions would leave no tokens, and the check above
  // would pass on nothing.
  expect([...users.keys()].filter((thing) => thing.startsWith('token')).length).toBeGreaterThan(4);
});

test('goals ask for as much money as their words say', ({ player }) => {
  const wrong = player.table('mydb_huodongzi_tbl').flatMap((row) => {
    // A goal whose text says 充值6元 must ask for 60.
    const yuan = /充值(\d+)元/.exec(row['文字1|s'])?.[1];
    // It is counted in tenths of a yuan.
    const isRight = row['关键字4描述|s'] !== 'recharged' || !yuan || row['关键字1|d'] === 10 * Number(yuan);
    return isRight ? [] : [row['索引|d']];
  });
  expect(wrong).toEqual([]);
});
