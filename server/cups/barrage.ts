import type { stBulletChat } from '#netData';
import { toBytes } from '#src/game/orv/render/sysTools/utils/bytes';
import type { Player } from '../Player';
import { linesOf } from '../players/speech';

/** What the crowd shouts before any player does. */
const SHOUTS = [
  '好剑！',
  '这一招我在茶馆听过',
  '押错了，心在滴血',
  '站稳啊，别掉下台',
  '钟都被你震响了',
  '左边那位，别眨眼',
  '打得雾都散了',
  '下注了，别让我失望',
  '前排卖糖人',
  '这也能接住？',
  '我上我也行……算了',
  '再来一剑！',
  '裁判，他偷偷喝药！',
  '今晚睡不着了',
];

/** And while there is nothing to see yet. */
const MURMURS = ['先占个座', '瓜子备好了', '今年押谁好呢', '什么时候敲锣？', '上届那位还来吗', '我家巷口的也报了名'];

/** The lines that roll over a tournament, by the channel of its barrage. */
export function barrageOf(player: Player, channel: number, isOn: boolean): Partial<stBulletChat>[] {
  const crowd = (isOn ? SHOUTS : MURMURS).map((text, i) => ({
    onlyId: player.robots[i % player.robots.length].id,
    szContent: toBytes(text),
  }));
  const said = (linesOf(player, channel).get(channel) ?? []).map(({ dwSrcOnlyId, szChatMsg = '' }) => ({
    onlyId: dwSrcOnlyId,
    szContent: toBytes(szChatMsg),
  }));
  return [...said, ...crowd];
}
