import { globalOf, localStore } from '#engine';
import { SysRef } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { neighbours } from './neighbours';
import { openPanel } from './openPanel';

/** Kept on the device once the sword game has been played. */
const PLAYED = 'firstBs';
const SWORD_GUIDE = 3041;

/** The game that a channel brings with its package. */
export const openChannelGame = (): void => globalOf<{ OpenGame?(): void }>('global_miniGame')?.OpenGame?.();

/** New players of some channels begin with a small game. True when the sword game began. */
export function checkPlayMiniGame(hasRole: boolean): boolean {
  const { miniGame } = GameArgs.args;
  const isAsked = miniGame === 3 || (miniGame !== 4 && !!GameArgs.channel().openMiniGame);
  if (isAsked && !hasRole && !localStore.get(PLAYED)) {
    SysRef.sendRpcNotice('28.172', { level: 1, stage: 1 });
    neighbours.guideManager?.pushGuide(SWORD_GUIDE);
    localStore.set(PLAYED, '1');
    return true;
  }
  if (!GameArgs.needRunChnMini()) return false;
  if (miniGame === 4) openPanel(neighbours.pushBox ?? null);
  else if (miniGame === 5) openChannelGame();
  else if (miniGame === 6) globalOf<{ startGame?(): void }>('shejianGame')?.startGame?.();
  return false;
}
