/*
 * Shows the vault and the storable part of the bag as two tabs of one list, and opens vaultTips
 * for the item that is picked. Everything shown comes from _render, which runs on opening, on a
 * change of tab and on the bag's notices, and reads MyLogicData anew each time. Items of the vault
 * are copied with a vaultType, which those of the bag go without.
 */
import type { ItemRecord } from '#game';
import { ManagerBase, MyLogicData, SendMsgTools, SysRef, UIStage } from '#game';
import { vaultUI } from '#views';
import type { Moved } from './VaultTips';

/**
 * A mark on items, while VAULT and BAG below are indexes of tabs. It equals BAG in value but not
 * in meaning.
 */
const IN_VAULT = 1;
const VAULT = 0;
const BAG = 1;

/**
 * Piles of equal order are sorted by base id, so their places don't depend on the order in which
 * the data lists them.
 */
const byOrder = (a: ItemRecord, b: ItemRecord): number =>
  a.baseInfo.order - b.baseInfo.order || a.dwBaseId - b.dwBaseId;

/** A second bag, for what isn't needed now. */
export class VaultManager extends ManagerBase<vaultUI> {
  static override readonly FUN_ID = 112;

  constructor() {
    super(vaultUI);
  }

  protected override initManager(): void {
    this.follow({ '3.29': ({ thecode }) => SendMsgTools.msgByOper('3.29', thecode) });
    this.followOpen({
      propsInitBack: this._render,
      propsAddBack: this._render,
      propsDeleteBack: this._render,
      itemCmdUpdateBagItem: this._render,
    });
  }

  /** How many piles lie there. */
  get BagLength(): number {
    return Object.keys(MyLogicData.data.vault.items).length;
  }

  /** What lies there stays within reach. */
  override beforeOpen(): boolean {
    return this.BagLength > 0 || super.beforeOpen();
  }

  protected override initPanel(): void {
    const { btnStore, listItem, tabType } = this._ui;
    UIStage.getMe().setFree(this);
    btnStore.on('click', this, () => {
      tabType.selectedIndex = BAG;
    });
    tabType.on('select', this, this._render);
    listItem.on('select', this, (index: number) => {
      const item = listItem.array[index] as Moved | undefined;
      // Dropping the selection lets the same cell be picked again. Index -1 finds no item, so a
      // select raised by this line opens nothing.
      listItem.selectedIndex = -1;
      if (item) SysRef.vaultTips.open(item);
    });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { btnStore, labCount, labEmpty, listItem, tabType } = this._ui;
    const { bag, vault } = MyLogicData.data;
    const stored = Object.values(vault.items).map((item): Moved => ({ ...item, vaultType: IN_VAULT }));
    // Things whose vault value is 0 stay off the list, so they can't be picked for storing.
    const storable = Object.values(bag.items).filter(({ baseInfo }) => baseInfo.vault > 0);
    const isVault = tabType.selectedIndex === VAULT;
    const items: readonly Moved[] = isVault ? stored : storable;
    labEmpty.text = isVault ? '这里还空着' : '背包里没有存得进去的东西';
    btnStore.visible = isVault;
    listItem.array = items.toSorted(byOrder);
    const hint = isVault ? `存着${stored.length}种，点一下取出` : '点一下存进去';
    // An empty tab shows no hint, as labEmpty speaks for it.
    labCount.text = items.length ? hint : '';
  }
}
