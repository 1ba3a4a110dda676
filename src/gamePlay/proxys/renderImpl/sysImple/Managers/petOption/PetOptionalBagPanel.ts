/*
 * Lets the player pick one pet to wish for. showPanel must set the current wish before opening,
 * because afterOpen uses it to mark a cell in the fresh list. A tap changes only the pick held
 * here; the sure button copies it to the card of the draw part, so cancelling leaves that card as
 * it was.
 */
import { ManagerBase, SendMsgTools, SysRef, UIStage, UITools } from '#game';
import { zixuanzhaohuan7UI } from '#views';
import type { WishedPet } from './wishedPets';
import { wishedPets } from './wishedPets';

export const NO_WISH = 1055; // 请先选择心愿灵宠

/** Chooses which pet the whistle is to call. */
export class PetOptionalBagPanel extends ManagerBase<zixuanzhaohuan7UI> {
  private _curCard: WishedPet | null = null;
  /** Wished for until now. */
  private _before: WishedPet | null = null;
  private _pets: readonly WishedPet[] = [];

  constructor() {
    super(zixuanzhaohuan7UI);
  }

  /**
   * Ids are compared, so tapping back to the first pet counts as no edit, and neither does null on
   * both sides.
   */
  override get holdsEdits(): boolean {
    return this._curCard?.pet.id !== this._before?.pet.id;
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeForNewDay });
  }

  showPanel(wished: WishedPet | null): void {
    this._curCard = this._before = wished;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnCancel, btnSure, imgTipNext, listFmt } = this._ui;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(listFmt, imgTipNext, null, true);
    listFmt.on('select', this, (index: number) => {
      // An index without a pet, such as -1, keeps the pick.
      this._curCard = this._pets[index] ?? this._curCard;
    });
    btnCancel.on('click', this, this.closeMe);
    btnSure.on('click', this, () => {
      if (!this._curCard) {
        SendMsgTools.messageLocalText(NO_WISH);
        return;
      }
      SysRef.petOptional.petOptional.card = this._curCard;
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    const { listFmt } = this._ui;
    this._pets = wishedPets();
    listFmt.selectedIndex = -1;
    listFmt.array = this._pets.map(({ pet }) => pet);
    // Without a pick no id matches, so the index is -1 and no cell is marked.
    listFmt.selectedIndex = this._pets.findIndex(({ pet }) => pet.id === this._curCard?.pet.id);
  }
}
