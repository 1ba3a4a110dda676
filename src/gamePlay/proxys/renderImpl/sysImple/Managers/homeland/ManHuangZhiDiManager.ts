import { PageFrame } from '#game';
import { ManhuangzhidiUI } from '#views';

/** The window around the homeland, the pets and the stargazing tower. */
export class ManHuangZhiDiManager extends PageFrame<ManhuangzhidiUI> {
  protected override readonly bar = 'tabPet';

  constructor() {
    super(ManhuangzhidiUI);
  }

  protected override initPanel(): void {
    const { labTitle, tabPet } = this._ui;
    tabPet.on('select', this, (index: number) => {
      labTitle.text = tabPet.items[index]?.label ?? '';
    });
    super.initPanel();
  }
}
