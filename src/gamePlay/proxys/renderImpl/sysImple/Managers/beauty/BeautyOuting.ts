/*
 * Draws the map of outing places and opens the panels that hang on it. Each box is filled from the
 * row of BeautySpotTpl at the same index, with whoever beautyManager says is there, and a tap
 * opens BeautySpotPanel for that row. Friends take a longer way: the button sends a request, and
 * the answer, which comes as 66.2, is matched with friendManager's list before BeautyFriendPanel
 * shows it.
 */
import { isWanted, ManagerBase, neighboursOf, SysRef } from '#game';
import type { pbBeautyVisits, stRelationInfo } from '#netData';
import { meiren3UI } from '#views';
import { BeautyFriendPanel } from './BeautyFriendPanel';
import { BeautySpotPanel } from './BeautySpotPanel';
import { BeautyOper } from './beautyRules';
import type { BeautySpotBox } from './cells/BeautySpotBox';
import { BeautySpotTpl } from './tpl/BeautySpotTpl';

const SECOND = 1000;

const neighbours = neighboursOf<{ readonly friendManager?: { readonly friend: readonly stRelationInfo[] } }>();

/** The islands where beauties go on outings. */
export class BeautyOuting extends ManagerBase<meiren3UI> {
  /** The player has asked whom to visit. */
  private _asks = false;

  constructor() {
    super(meiren3UI);
  }

  protected override initManager(): void {
    this.follow({ '66.2': this._showFriends });
    this.followOpen({ beautyChanged: this._render });
  }

  /** Who is at a place. */
  whoIsAt(spot: number): number {
    // Goes by the beauties' own data; 0 when nobody is there, which callers can test as false.
    const { beautyManager } = SysRef;
    return beautyManager.beautys.find(({ id }) => beautyManager.dataOf(id)?.spot === spot)?.id ?? 0;
  }
  /** Somebody knows the player well enough to go there. */
  isOpenSpot({ con }: BeautySpotTpl): boolean {
    const { beautyManager } = SysRef;
    return beautyManager.beautys.some(({ id }) => beautyManager.getBeautyHgLev(id) >= con);
  }

  protected override initPanel(): void {
    for (const [i, box] of this._boxes.entries())
      box.on('click', this, () => BeautySpotPanel.getMe().open(BeautySpotTpl.all()[i]));
    this._ui.btnFriends.on('click', this, () => {
      // Set before sending, so that the answer may open the panel; a list that comes unasked is
      // dropped while the panel is closed.
      this._asks = true;
      this.sendRpcNotice('2.136', { theoptype: BeautyOper.LIST });
    });
  }

  protected override afterOpen(): void {
    this._render();
    this.every(SECOND, this._render);
  }
  /**
   * Order matters: box i stands for row i of BeautySpotTpl, both for taps and for drawing, so
   * there is room for six rows.
   */
  private get _boxes(): readonly BeautySpotBox[] {
    const { boxSpot1, boxSpot2, boxSpot3, boxSpot4, boxSpot5, boxSpot6 } = this._ui;
    return [boxSpot1, boxSpot2, boxSpot3, boxSpot4, boxSpot5, boxSpot6];
  }

  private _render(): void {
    for (const [i, spot] of BeautySpotTpl.all().entries()) {
      const who = this.whoIsAt(spot.id);
      this._boxes[i].dataSource = {
        head: SysRef.beautyManager.getTpl(who)?.rHead ?? '',
        name: spot.name,
        lock: !this.isOpenSpot(spot),
        con: spot.con,
        end: SysRef.beautyManager.dataOf(who)?.end ?? 0,
      };
    }
  }

  /** As asked for; each visit tells them anew, and the list stays for the next one. */
  private _showFriends({ infos }: pbBeautyVisits): void {
    if (!this._asks && !BeautyFriendPanel.getMe().isOpen) return;
    this._asks = false;
    const friends = infos.flatMap(({ onlyid, visited }) => {
      // Both ids are compared as text, so their types need not agree. Whoever is not in the friend
      // list is left out.
      const friend = neighbours.friendManager?.friend.find(({ dwOnlyId }) => `${dwOnlyId}` === `${onlyid}`);
      return friend ? [{ ...friend, lev: friend.dwLevel, show: !visited }] : [];
    });
    const panel = BeautyFriendPanel.getMe();
    if (isWanted('2.136', panel)) panel.showMe(friends);
  }
}
