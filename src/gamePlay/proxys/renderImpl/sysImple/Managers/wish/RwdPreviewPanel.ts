import type { ItemEntry } from '#game';
import { CardLibraTpl, ManagerBase, percentOf, StrTools, SysRef, UIStage } from '#game';
import { longshenjitan3UI } from '#views';
import { WishPrevTpl } from './WishPrevTpl';

/** The camp of each tab. */
const arrType = [1, 0, 2, 3, 4] as const;

/** A prize in the preview. */
export interface WishPrize extends ItemEntry {
  /** A hero of the highest rank. */
  readonly isSupreme: boolean;
  /** One whom the player can't call yet. */
  readonly isLock: boolean;
  /** Of all wishes of the camp. */
  readonly rate: string;
}

/** What each camp's wishes bring, and how likely. */
export class RwdPreviewPanel extends ManagerBase<longshenjitan3UI> {
  constructor() {
    super(longshenjitan3UI);
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabWishType.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._ui.tabWishType.selectedIndex = 0;
    this._render();
  }

  private _render(): void {
    const { _ui } = this;
    const rows = WishPrevTpl.queryByType(arrType[Math.max(0, _ui.tabWishType.selectedIndex)]);
    const all = weightOf(rows);
    const head = (group: readonly WishPrevTpl[]): string =>
      StrTools.formatHTML((group[0]?.desc ?? '').replace('&0&', percentOf(weightOf(group) / all)));
    const show = (row: WishPrevTpl): WishPrize => ({ ...prizeOf(row), rate: percentOf(row.oppo / all) });
    const ofChild = (child: number) =>
      rows.filter(({ childType }) => childType === child).sort((a, b) => a.sort - b.sort);
    const first = ofChild(1);
    const second = ofChild(2);
    _ui.oppo1.innerHTML = head(first);
    _ui.oppo2.innerHTML = head(second);
    _ui.list2Label.text = second[0]?.typelab ?? '';
    // Those who can't be called yet stand last.
    _ui.list1.array = first.map(show).sort((a, b) => Number(a.isLock) - Number(b.isLock));
    _ui.list2.array = second.map(show);
  }
}

const weightOf = (rows: readonly WishPrevTpl[]): number => rows.reduce((sum, { oppo }) => sum + oppo, 0);

function prizeOf({ cardid, num }: WishPrevTpl): Omit<WishPrize, 'rate'> {
  const hero = CardLibraTpl.getCardLibInfoByDebrisId(cardid);
  const isLock = !!hero && !SysRef.cardLibraManager.isUnlockByHeroMap(hero);
  return { dwBaseId: cardid, dwCount: num, isSupreme: hero?.isSupreme === 1, isLock };
}
