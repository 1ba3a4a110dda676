/*
 * Connects one player to the chat: a shared room, a speaker for what they say, a listener for what
 * was said before, and news of their own deeds. Other features reach them through the three
 * functions registered here, while the returned object answers logins, passing time, changed
 * heroes and the commands 2.27 and 2.9. Refusals travel as numbers, where 0 means that the line
 * was told.
 */
import { heraldOf, proclaimOf, sample, speechOf } from '#sample';
import { ChatRoom } from './ChatRoom';
import { ChatType } from './ChatType';
import { Listener } from './talk/Listener';
import { OwnNews } from './talk/OwnNews';
import { Speaker } from './talk/Speaker';

/** Lines go to all who may hear them; robots answer some. */
export default sample((player) => {
  const room = player.shared('chatRoom', () => new ChatRoom(player));
  const speaker = new Speaker(player, room);
  const listener = new Listener(player, room);
  const news = new OwnNews(player, room);
  Object.assign(heraldOf(player), {
    celebrate: (who, deed, count = 0, items) => room.celebrate(who, deed, count, items),
    announce: (event) => room.announce(player, event),
  } satisfies ReturnType<typeof heraldOf>);
  proclaimOf(player).set(player, (channel, text, about) => {
    speaker.proclaim(channel, text, about);
    return true;
  });
  speechOf(player).set(player, (channel, text, about) => {
    const refusal = speaker.lead(channel, text, about);
    // The caller learns just whether the line went out; the reason goes to the player as a result
    // of 2.9, as it does for a typed line.
    if (refusal) player.result('2.9', refusal);
    return !refusal;
  });
  return {
    login: () => {
      news.login();
      listener.login();
    },
    passes: () => {
      room.tick(player);
      news.followRank();
      listener.follow();
    },
    heroChanged: (hero) => news.followHero(hero),
    heroGone: (hero) => news.forget(hero),
    '2.27': ({ dwTalkConfig }) => room.moveTo(player.id, dwTalkConfig),
    '2.9': (asked) => {
      const refusal = asked.btChatType === ChatType.PRIVATE ? speaker.whisper(asked) : speaker.say(asked);
      if (refusal) player.result('2.9', refusal);
    },
  };
});
