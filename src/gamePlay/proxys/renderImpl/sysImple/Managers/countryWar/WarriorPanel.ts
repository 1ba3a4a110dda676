import type { Reply } from '#game';
import { FeatureTool, heroOf, TipsBase } from '#game';
import { guozhanzi5UI } from '#views';

/** Somebody else in the war, with the wounds of their heroes. */
export class WarriorPanel extends TipsBase<guozhanzi5UI, Reply<'31.170'>> {
  constructor() {
    super(guozhanzi5UI);
  }

  protected override renderInfo(): void {
    const { display, lives } = this._info;
    const { headId = 0, lev = 0, myname = '' } = display?.simpleinfo ?? {};
    this._ui.labName.text = myname;
    this._ui.labLev.text = `${lev}级`;
    this._ui.imgHead.skin = FeatureTool.getIcon(headId);
    this._ui.listCard.array = (display?.formations ?? []).map((display) => ({
      card: heroOf(display.cardid, display.cardlev),
      display,
      hpper: Number(lives.find(({ itemid }) => itemid === display.cardonlyid)?.itemcount ?? 100),
    }));
  }
}
