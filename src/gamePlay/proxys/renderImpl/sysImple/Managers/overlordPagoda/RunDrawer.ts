import type { TabBar, View } from '#engine';
import { ManagerBase, SysRef } from '#game';

/** A panel of the run, which slides up below the camp: the team stays in sight. */
export abstract class RunDrawer<V extends View> extends ManagerBase<V> {
  /** The button at the foot that leads here. */
  abstract readonly door: 'btnBag' | 'btnHeroShop' | 'btnSkill';

  /** False where the tower isn't around it. */
  protected get isInTower(): boolean {
    return true;
  }

  override openMe(tabOpen?: TabBar): boolean {
    if (this.isInTower && !this.master) this.setMasterManager(SysRef.overlordPagoda);
    return super.openMe(tabOpen);
  }

  /** The tower stays. */
  override closeMe(): void {
    this.checkClose(this.isInTower);
  }

  protected override preOpen(): void {
    if (this.isInTower) SysRef.overlordPagoda.drawerOpens(this);
  }

  protected override afterClose(): void {
    if (this.isInTower) SysRef.overlordPagoda.drawerCloses(this);
  }
}

/** What the tower knows of it. */
export type Drawer = Pick<RunDrawer<View>, 'door' | 'closeMe'>;
