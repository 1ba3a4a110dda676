import { SendMsgTools } from '../game/orv/render/sysTools/utils/SendMsgTools';
import { once } from './once';
import type { PfApi } from './PfApi';

/** What the channel's software says of a video: `type` 0 has played, with `ret` 0 to its end. */
type Ended = (reply: Readonly<Record<string, unknown>> | null) => void;

export const NO_VIDEO = '广告加载失败，请稍后再试';

/** Lets the channel's software play one, which `play` asks; it answers false when that can't. `watched` runs once. */
export function playVideo(
  channel: PfApi,
  { adID }: { readonly adID: string },
  watched: (watched: boolean) => void,
  play: (ended: Ended) => boolean,
): void {
  const earn = once(() => watched(true));
  const ended: Ended = (reply) => {
    if (reply?.type !== 0) {
      SendMsgTools.message(NO_VIDEO);
      return;
    }
    channel.submitAd(adID, 1, Number(reply.ret));
    if (reply.ret === 0) earn();
  };
  channel.submitAd(adID, 0, 0);
  if (!play(ended)) SendMsgTools.message(NO_VIDEO);
}
