/*
 * Shows the outcome of a lost demon fight: the field's last result, what was gained, and buttons
 * that lead to ways of growing stronger. showMe stores the items before it opens the panel,
 * because afterOpen draws from them. Closing the panel hands control back to BossField.
 */
import type { GridEntry } from '#game';
import { CombatStatisticsPanel, EventSoundRes, ManagerBase, neighboursOf, openPanel, SysRef, UIStage } from '#game';
import { boss3UI } from '#views';
import { DRILL } from './altarRules';

/**
 * Each of these managers may be absent, in which case _advise passes null to openPanel.
 */
const neighbours = neighboursOf<{
  readonly cardMain?: ManagerBase;
  readonly cardFormatManager?: ManagerBase;
  readonly beStrong?: ManagerBase;
}>();

/** From one thing to the next, and what lies between them. */
const GIFT = 110;
const GAP = 10;

/** The demon stands; what the fight has brought all the same. */
export class BossFailPanel extends ManagerBase<boss3UI> {
  private _items: readonly GridEntry[] = [];

  constructor() {
    super(boss3UI);
  }

  showMe(items: readonly GridEntry[] = []): void {
    this._items = items;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnFormat, btnHero, btnStatistics, btnStrong, btnSure } = this._ui;
    UIStage.getMe().setFree(this);
    btnStatistics.on('click', this, () => {
      // Read at the click rather than at setup, so the statistics are those of the latest fight.
      const { lastChlgInfo } = SysRef.bossField;
      if (lastChlgInfo) CombatStatisticsPanel.getMe().showStatistics(lastChlgInfo);
    });
    btnSure.on('click', this, this.closeMe);
    btnHero.on('click', this, () => this._advise('cardMain'));
    btnFormat.on('click', this, () => this._advise('cardFormatManager'));
    btnStrong.on('click', this, () => this._advise('beStrong'));
  }

  protected override afterOpen(): void {
    SysRef.soundCtrl.playEffectSound(EventSoundRes.FAILED, true);
    const { boxField, labRwd, listRwd } = this._ui;
    boxField.dataSource = SysRef.bossField.lastChlgInfo;
    // The label's text is taken from its ui again when there are items, because an earlier opening
    // may have replaced it with DRILL.
    labRwd.text = this._items.length ? `${labRwd.ui.text}` : DRILL;
    // Three items take 110 × 3 - 10 = 320. An empty list is as wide as one item, 100, and more
    // than four stay at 430.
    listRwd.width = GIFT * Math.max(1, Math.min(4, this._items.length)) - GAP;
    listRwd.array = [...this._items];
  }

  protected override afterClose(): void {
    SysRef.bossField.checkCloseFieldRelative();
  }

  private _advise(name: 'cardMain' | 'cardFormatManager' | 'beStrong'): void {
    // This panel closes first, so its afterClose belongs to the field and not to the panel opened
    // next.
    this.closeMe();
    openPanel(neighbours[name] ?? null);
  }
}
