import { guildsOf, sample } from '#sample';
import { RedBagDeeds } from './trees/RedBagDeeds';
import { RedBagShare, Welfare } from './trees/RedBagShare';
import { RedBagTrees } from './trees/RedBagTrees';

/** Hangs red packets into the trees of guilds, and shares them out. */
export default sample((player) => {
  const trees = new RedBagTrees(player);
  const own = new RedBagShare(player, trees);
  const deeds = new RedBagDeeds(player, trees, own);
  const guilds = guildsOf(player);
  const tiers = player.table('mydb_guildhongbao_tbl');
  guilds.topics.set('redBags', (guild) => {
    const { packets } = trees.treeOf(guild);
    const open = packets.filter(({ left, until }) => left > 0 && until > player.now).length;
    return open ? `红包树上还挂着${open}个，手慢就没了` : '';
  });
  guilds.visits.set('redBags', (guild, member, robot, at) => {
    const welfare = tiers.find((tier) => tier['序号|d'] === Welfare.JOINED);
    if (welfare && (Number(member.id) + player.today) % 6 === 0) trees.hang(guild, welfare, robot, at);
  });
  return {
    opensWith: 1, // 宗门
    login: () => deeds.welcome(),
    newDay: () => deeds.startDay(),
    passes: () => deeds.goOn(),
    did: (what) => {
      if (what === 'guildTask') own.work();
    },
    sells: (recharge) => deeds.isLeft(recharge),
    paid: (recharge) => deeds.pay(recharge),
    '6.117': () => {},
    '6.118': ({ i64onlyid }) => {
      const [errcode, packet, grabnum = 0] = deeds.take(Number(i64onlyid));
      player.send('6.119', { i64onlyid, grabnum, restype: packet?.tier['资源类型|d'] ?? 0, errcode });
    },
    '6.122': () => deeds.tellGivers(),
    '6.147': ({ index }) => deeds.claim(index),
  };
});
