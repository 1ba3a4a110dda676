import type { Body, LocalNotices } from '../../../game/orv/render/Notices';
import { OrvRender } from '../../../game/orv/render/OrvRender';

/** Tells the screens. Those that watch single currencies or items go by the key. */
export function raise<K extends keyof LocalNotices>(name: K, body: Body<K>, key: string | number | null = null): void {
  OrvRender._this?.logicCommandHandler(name, body, key);
}
