import { Box } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { startText } from '../../render/sysTools/utils/startText';
import type { ServerRecord } from '../business/ServerRecord';

/** A server in a list: its state, its name, and the account's role there. */
export class SrvItem extends Box<ServerRecord> {
  static readonly REC = 1;
  static readonly HOT = 2;
  static readonly MAINTAIN = 4;
  static readonly OFF = 8;

  static isMaintain(state: number): boolean {
    return (state & SrvItem.MAINTAIN) !== 0;
  }

  static isClosed(state: number): boolean {
    return (state & SrvItem.OFF) !== 0;
  }

  static canPlay(state: number): boolean {
    return !SrvItem.isMaintain(state) && !SrvItem.isClosed(state);
  }

  static getSrvName({ name, id, mpf }: ServerRecord): string {
    if (name) return name;
    return startText(mpf === '1' ? 340 /* 雾泽&0&服 */ : mpf === '2' ? 707 /* 听钟&0&服 */ : 341 /* &0&服 */, [id]);
  }

  /** The picture of its state. */
  static getSrvStateRes({ state }: ServerRecord): string {
    const [clip] =
      [
        ['art_fu4.png', SrvItem.OFF] as const,
        ['art_fu3.png', SrvItem.MAINTAIN] as const,
        ['art_fu1.png', SrvItem.REC] as const,
      ].find(([, bit]) => state & bit) ?? (['art_fu2.png'] as const);
    return ResUrls.getMe().getFullResUrl('uiAtlasClip', 'denglu', clip) ?? '';
  }

  override set dataSource(server: ServerRecord | null) {
    super.dataSource = server;
    if (!server) return;
    this.nodes.imgState.skin = SrvItem.getSrvStateRes(server);
    this.nodes.btnName.label = SrvItem.getSrvName(server);
    const role = this.nodes.boxPort;
    const { head, level = 0 } = server;
    role.visible = head !== undefined;
    role.nodes.labRole.text = role.visible ? startText(400 /* &0&级 */, [level]) : '';
    const picture = head ? ResUrls.getMe().getFullResUrl('icon', `${head}.png`) : null;
    role.nodes.imgPort.skin = picture ?? '';
  }
}
