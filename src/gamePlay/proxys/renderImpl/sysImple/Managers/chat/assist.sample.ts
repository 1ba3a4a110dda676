import { sample } from '#sample';
import { GuildRequests } from './assist/GuildRequests';
import { HelpfulRobots } from './assist/HelpfulRobots';
import { OwnAssistance } from './assist/OwnAssistance';

/** Members of a guild ask each other for things; so do its robots, and help. */
export default sample((player) => {
  const requests = new GuildRequests(player);
  const own = new OwnAssistance(player, requests);
  const robots = new HelpfulRobots(player, requests);
  return {
    login: () => {
      own.tell();
      requests.tellAll();
    },
    newDay: () => own.startDay(),
    passes: () => {
      own.follow();
      robots.live();
    },
    '6.150': ({ info, islingqu }) => {
      const refusal = islingqu ? own.claim() : own.ask(info);
      if (refusal) player.result('6.150', refusal);
    },
    '6.151': ({ qzid }) => {
      const refusal = own.help(qzid);
      if (refusal) player.result('6.151', refusal);
    },
  };
});
