import { FRIENDSHIP, nameFor, personOf, plain, playerWith, postOf, relationsOf, sample } from '#sample';

const ROSE = 478; // 赠送用的蔷薇（道具）
const Refusal = { NOBODY: 1, TOO_FEW: 2, OWN: 3 } as const;
/** So much friendship does each rose bring to both. */
const EACH = 10;

/** Roses among players: both remember them. */
export default sample((player) => ({
  '16.69': ({ targetonlyid }) =>
    player.send('16.70', { rargetonlyid: targetonlyid, hasplayer: !!personOf(player.everywhere, targetonlyid) }),
  '16.67': ({ num, targetonlyid }) => {
    const person = personOf(player.everywhere, targetonlyid);
    const answer = (thecode: number): void => player.send('16.68', { thecode, targetonlyid, num });
    if (!person) answer(Refusal.NOBODY);
    else if (`${person.id}` === `${player.id}`) answer(Refusal.OWN);
    else if (!Number.isInteger(num) || num < 1 || !player.pay(`${player.setting(ROSE)}_${num}`))
      answer(Refusal.TOO_FEW);
    else {
      const items = `${FRIENDSHIP}_${EACH * num}`;
      player.award(items);
      answer(0);
      const receiver = playerWith(player, person.id);
      // Whom they avoid sends them in vain, and doesn't learn of it.
      if (!receiver || relationsOf(player).isBlocked(receiver, player.id)) return;
      receiver.send('16.72', { fromonlyid: player.id, name: nameFor(receiver, player), num });
      postOf(player).send(receiver, {
        title: '雾中蔷薇',
        text: `${plain(nameFor(receiver, player))}送来${num}朵蔷薇，花瓣上还有露水。`,
        items,
        isPersonal: true,
      });
    }
  },
}));
