import type { Picture } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { GameArgs } from '#src/kelto/tools/GameArgs';

/** The channel may have a background of its own for the login. */
export function showLoginBG(ui: Picture | null): void {
  const { loginBg } = GameArgs.args;
  if (ui && loginBg) ui.skin = ResUrls.getMe().getFullResUrl('uiCommon', loginBg) ?? '';
}
