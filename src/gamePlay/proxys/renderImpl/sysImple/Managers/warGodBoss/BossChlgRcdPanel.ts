/*
 * Shows recorded demon fights under two tabs. showRcd filters the lists it is given, keeps them
 * and opens the panel; afterOpen starts at the first tab, and each later choice draws from the
 * kept lists without a new request.
 */
import { CretType, ManagerBase, UIStage, UITools } from '#game';
import type { pbCYFightRet, pbFightBriefing } from '#netData';
import { boss2UI } from '#views';
import { BOSS_FIGHT } from './altarRules';

/** Challenges of the demon, and the player's own practice. */
export class BossChlgRcdPanel extends ManagerBase<boss2UI> {
  private _lists: readonly (readonly pbFightBriefing[])[] = [];

  constructor() {
    super(boss2UI);
  }

  showRcd({ cache1, cache2 }: Pick<pbCYFightRet, 'cache1' | 'cache2'>): void {
    // The order is that of the tabs: cache2 fills tab 0 and cache1 fills tab 1.
    this._lists = [cache2, cache1].map((list) =>
      list.filter(({ resulttype }) => resulttype === BOSS_FIGHT).map(levelled),
    );
    this.openMe();
  }

  protected override initPanel(): void {
    const { imgNext, listVideo, tabType } = this._ui;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(listVideo, imgNext);
    tabType.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    // Moving the tab back to 0 draws through the select event; a tab already at 0 doesn't change,
    // so it is drawn directly.
    if (this._ui.tabType.selectedIndex) this._ui.tabType.selectedIndex = 0;
    else this._render();
  }

  private _render(): void {
    const { listVideo, tabType } = this._ui;
    listVideo.array = [...(this._lists[tabType.selectedIndex] ?? [])];
  }
}

/** Monsters are of the level that their row says. */
function levelled(record: pbFightBriefing): pbFightBriefing {
  const { rightPlayer } = record;
  const fightobjs = (rightPlayer?.fightobjs ?? []).map((foe) => {
    // A foe without a row, or whose row has no level, keeps its recorded level. Copies are made,
    // so the received record stays unchanged.
    const row = CretType.getTpl(foe.cardid) as { readonly level?: number } | null;
    return { ...foe, cardlev: row?.level ?? foe.cardlev };
  });
  return { ...record, rightPlayer: rightPlayer && { ...rightPlayer, fightobjs } };
}
