/*
 * Answers the tower's notices for one player. BossTower keeps the bosses and takes the visits of
 * the guild's robots; TowerFighter acts on it for the player. Login and a new day tell the state
 * anew, and a purchase of strength reports its result before the fighter goes on.
 */
import { guildsOf, sample, tellRet } from '#sample';
import { BossTower } from './tower/BossTower';
import { TowerFighter } from './tower/TowerFighter';

/** Bosses that a guild fights together: the next one comes when the last has fallen. */
export default sample((player) => {
  const bosses = new BossTower(player);
  const fighter = new TowerFighter(player, bosses);
  const guilds = guildsOf(player);
  guilds.visits.set('tower', (guild, _member, robot, at) => bosses.visit(guild, robot, at));
  guilds.topics.set('tower', (guild) => bosses.topic(guild));
  return {
    opensWith: 23, // 宗门首领
    login: () => fighter.tellAnew(),
    newDay: () => fighter.tellAnew(),
    passes: () => fighter.goOn(),
    '6.46': ({ battle }) => tellRet(player, fighter.fight(battle)),
    '6.58': () => {
      tellRet(player, fighter.buyBuff());
      fighter.goOn();
    },
    '6.80': ({ bossId }) => fighter.look(bossId),
    '6.85': () => fighter.buyTry(),
  };
});
