import { timer } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { PfApi } from '#src/pf/PfApi';
import type { ManagerBase } from './ManagerBase';

const NOT_CHECKED = 65804000; // 网络不太顺畅，请再发一次
/** Ms that players wait for the channel's word. */
const PATIENCE = 5000;
/** Whose words are being checked. */
const underWay = new WeakSet<ManagerBase>();

interface Said {
  /** What it is, by the channel's numbers: 2 a role's name, 3 a new guild's texts, 4 a guild's notice. */
  readonly type?: number;
  readonly about?: object;
}

/**
 * Asks the channel whether others may read what was written in a panel: `pass` gets the words to use, or the player the
 * text `refused`. Meanwhile further taps ask nothing, and whoever closes the panel wants it no more. Without an answer it
 * can be sent again.
 */
export function checkWords(
  panel: ManagerBase,
  words: string,
  refused: number,
  pass: (words: string) => void,
  { type, about }: Said = {},
): void {
  if (underWay.has(panel)) return;
  underWay.add(panel);
  /** Only what comes first counts. */
  let end = (act: () => void): void => {
    end = () => {};
    underWay.delete(panel);
    act();
  };
  const failed = (): void => end(() => SendMsgTools.messageLocalText(NOT_CHECKED));
  const answered = (isSensitive: boolean, checked: string): void =>
    end(() => (isSensitive ? SendMsgTools.messageLocalText(refused) : pass(checked)));
  panel.onceClosed(() => end(() => {}));
  timer.once(PATIENCE, {}, failed);
  PfApi.getMe().checkContentSensitive(words, answered, type, about, failed);
}
