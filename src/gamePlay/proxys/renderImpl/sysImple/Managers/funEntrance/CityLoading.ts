import { scenes } from '#engine';
import { SysRef } from '#game';
import { LoginMessage } from '#src/game/orv/login/view/LoginMessage';
import { ReconnectTip } from '#src/game/orv/login/view/ReconnectTip';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { startText } from '#src/game/orv/render/sysTools/utils/startText';
import type { ListDone, ResEntry } from '#src/game/resource/loader/loadResList';
import { OwnBuild } from '#src/game/resource/OwnBuild';

/** Without them there is no city. */
const ATLASES: readonly ResEntry[] = [{ resType: 'uiAtlas', id: 'zhujiemian.json', again: true }];

/** Loads what the city shows, once, while the role logs in. */
export class CityLoading {
  private _uiNeedLoad = true;
  private _uiLoading = false;

  /** `loaded` hears when the city can open. Who has played before has more entries in it. */
  constructor(
    private readonly _loaded: () => void,
    private readonly _hasPlayed: () => boolean,
  ) {}

  get isDue(): boolean {
    return this._uiNeedLoad;
  }

  /** Does nothing while it runs, or once all is there. */
  start(): void {
    if (this._uiLoading || !this._uiNeedLoad) return;
    this._uiLoading = true;
    const pictures = pictureList(this._hasPlayed());
    const total = 1 + pictures.length;
    const tell = (done: number): void => {
      const desc = `&nbsp;${startText(2532 /* 正在进入主城 */)}`;
      SysRef.sendNotice('showProgress', { progress: done / total, desc, curDoor: 1, maxDoor: 1 });
    };
    const load = (list: readonly ResEntry[], then: ListDone<this>, before: number): void =>
      OrvRender.resourceLoader?.loadResList(list, this, then, (_result, _args, done) => tell(before + done));
    load(ATLASES, (_loaded, failed) => (failed ? this._fail() : load(pictures, this._finish, 1)), 0);
  }

  /** The player tries again. Who has lost the connection as well gets that back first, and comes here with the next login. */
  private _fail(): void {
    this._uiLoading = false;
    if (ReconnectTip.getMe().isShown) return;
    const build = OwnBuild.getMe();
    LoginMessage.show(
      build.fault,
      build.mend(() => this.start()),
    );
  }

  private _finish(): void {
    this._uiLoading = this._uiNeedLoad = false;
    this._loaded();
  }
}

/** The buildings, and what the scene lists. Effects come with the buildings that have them. */
function pictureList(hasPlayed: boolean): ResEntry[] {
  const pictures = `${scenes.get('zhujiemian1')?.props.loadList ?? ''}`.split(',').filter(Boolean);
  const atlases = ['city', 'outskirts', ...(hasPlayed ? ['entries'] : [])];
  const sheets = atlases.map((name): ResEntry => ({ resType: 'uiAtlas', id: `${name}.json` }));
  return [...sheets, ...pictures.map((id) => ({ resType: 'uiClip' as const, id }))];
}
