import type { Box, Button, Holds, Sprite } from '#engine';
import { PfApi } from '#src/pf/PfApi';
import type { denglu2UI } from '#startViews';
import { startText } from '../../render/sysTools/utils/startText';
import { LoginInfo } from '../business/LoginInfo';
import type { SectionRecord, ServerList, ServerRecord } from '../business/ServerRecord';
import { querySrvList } from '../business/serverList';
import { showLoginTip } from './showLoginTip';

/** What lies above and below the lists. */
const FRAME = 96;
/** The height of a server. */
const ROW = 100;
/** Servers that show at least. */
const LEAST = 4;
/** Servers that show at most. */
const MOST = 8;

/** The nodes of its scene fragment; the login screen and the settings have one each. */
type SelectorView = Pick<
  denglu2UI,
  | 'boxSelector'
  | 'btnCloseSelector'
  | 'btnCurrent'
  | 'btnRec'
  | 'destroyed'
  | 'imgCloseSelector'
  | 'imgSelector'
  | 'listSrvSecs'
  | 'listSrvs'
  | 'tabVersion'
>;

/** The list of servers: the account's own, the recommended ones, or a section of all. */
export class ServerSelector {
  private _own: ServerList | null = null;
  /** Answers to earlier ones come too late. */
  private _question = 0;
  /** The list that shows, and the one that the player has chosen from: null is the account's own. */
  private _listed: string | number | null = null;
  private _chosenFrom: string | number | null = null;

  constructor(
    private readonly _view: SelectorView,
    private readonly _choose: (server: ServerRecord) => void,
  ) {
    _view.listSrvs.on('select', this, this._selected);
    _view.listSrvSecs.on('select', this, this._selectedSection);
    _view.listSrvSecs.onRender(this, this._renderSection);
    const pf = PfApi.getMe();
    _view.tabVersion.visible = pf.canSwitchVersion;
    _view.tabVersion.selectedIndex = pf.getVersionType();
    _view.tabVersion.on('select', this, this._showRecommended);
  }

  show(list: ServerList): void {
    this._own = list;
    this._chosenFrom = null;
    this._view.listSrvSecs.array = sectionsOf(list);
    this._showOwn();
  }

  /** Since the login some may have closed, and the account's roles have grown. */
  renew(): void {
    const question = this._question;
    querySrvList(ownList(), (list) => {
      if (this._view.destroyed) return;
      this._own = list;
      if (question === this._question) this._fill(list);
    });
  }

  /** The list that the chosen server stands in, as it is now; null when there is none to be had. */
  lookAgain(done: (list: ServerList | null) => void): void {
    querySrvList(
      this._chosenFrom ?? ownList(),
      done,
      () => done(null),
      this._chosenFrom === null ? -1 : this._view.tabVersion.selectedIndex,
    );
  }

  /** Whether the tap was for it. */
  clicked(target: Sprite): boolean {
    const { btnCurrent, btnRec, btnCloseSelector, imgCloseSelector, boxSelector } = this._view;
    if (target === btnCurrent) this._showOwn();
    else if (target === btnRec) this._showRecommended();
    else if (target === btnCloseSelector || target === imgCloseSelector) boxSelector.visible = false;
    else return false;
    return true;
  }

  private _showOwn(): void {
    this._listed = null;
    this._mark(this._view.btnCurrent);
    this._fill(this._own);
  }

  private _showRecommended(): void {
    this._mark(this._view.btnRec);
    this._query('rec');
  }

  private _query(type: string | number): void {
    this._listed = type;
    // Nobody enters a server of the list that was there before.
    this._fill(null);
    const question = this._question;
    const isWanted = (): boolean => question === this._question && !this._view.destroyed;
    querySrvList(
      type,
      (list) => isWanted() && this._fill(list),
      () => isWanted() && showLoginTip(512 /* 网络超时，请重试 */),
      this._view.tabVersion.selectedIndex,
    );
  }

  private _fill(list: ServerList | null): void {
    this._question++;
    const { listSrvs } = this._view;
    listSrvs.selectedIndex = -1;
    listSrvs.array = list?.data ?? [];
    this._fit();
  }

  /** As high as its lists need, up to the height where they scroll. */
  private _fit(): void {
    const { imgSelector, listSrvs, listSrvSecs } = this._view;
    const rows = Math.max(listSrvs.array.length, listSrvSecs.array.length + 2);
    imgSelector.height = FRAME + ROW * Math.max(LEAST, Math.min(MOST, rows));
  }

  /** One of the two buttons, or none when a section is open. */
  private _mark(button: Button | null): void {
    const { btnCurrent, btnRec, listSrvSecs } = this._view;
    btnCurrent.selected = button === btnCurrent;
    btnRec.selected = button === btnRec;
    if (button) listSrvSecs.selectedIndex = -1;
  }

  private _selected(index: number): void {
    const server = this._view.listSrvs.array[index];
    if (!server) return;
    this._view.boxSelector.visible = false;
    this._chosenFrom = this._listed;
    this._choose(server);
  }

  private _selectedSection(index: number): void {
    const section = this._view.listSrvSecs.array[index] as SectionRecord | undefined;
    if (!section) return;
    this._mark(null);
    this._query(section.type);
  }

  private _renderSection(cell: Box & Holds<{ readonly btnSrvSec: Button }>, index: number): void {
    cell.nodes.btnSrvSec.label = (this._view.listSrvSecs.array[index] as SectionRecord).name;
  }
}

const ownList = (): string => (LoginInfo.test ? 'test' : 'his');

/** The newest first: the service's own groups, or pages by number. */
function sectionsOf({ group, total, pagenum }: ServerList): SectionRecord[] {
  if (group) return group.toReversed();
  return Array.from({ length: Math.ceil(total / pagenum) }, (_, i) => {
    const page = i + 1;
    return { type: page, name: startText(341 /* &0&服 */, [`${i * pagenum + 1}~${page * pagenum}`]) };
  }).reverse();
}
