import { PageFrame } from '#game';
import { ManhuangzhidiUI } from '#views';
import { HomeLandTools } from './HomeLandTools';

/** The dot of its building. */
const GARDEN = 408;

/** The window around the homeland, the pets and the stargazing tower. */
export class ManHuangZhiDiManager extends PageFrame<ManhuangzhidiUI> {
  protected override readonly bar = 'tabPet';

  constructor() {
    super(ManhuangzhidiUI);
  }

  protected override get entryDot(): number {
    return GARDEN;
  }

  override beforeOpen(): boolean {
    HomeLandTools.mhzdNoCanOpenTips();
    return HomeLandTools.mhzdIsCanOpen();
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.tabPet.on('select', this, this._name);
  }

  protected override afterOpen(): void {
    this._name();
  }

  private _name(): void {
    const { labTitle, tabPet } = this._ui;
    labTitle.text = tabPet.items[tabPet.selectedIndex]?.label ?? '';
  }
}
