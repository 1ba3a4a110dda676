/*
 * Stores the plans that notice 66.1 brings, and draws them with the plan of line-up 0 shown large.
 * A change is only sent as a request; the view is drawn again when 66.1 or beautyChanged arrives,
 * so the plans held here stay those of the server.
 */
import { ManagerBase, SysRef } from '#game';
import { meiren2UI } from '#views';
import { BeautyOperPanel } from './BeautyOperPanel';
import { BeautyOper } from './beautyRules';

/** Who accompanies a line-up: three ids, 0 where nobody is. */
export interface BeautyPlan {
  readonly beautys: readonly number[];
}

/** Keeps the plans of beauties that line-ups name by their number, and lets the player change them. */
export class BeautyFormat extends ManagerBase<meiren2UI> {
  private _plans: readonly BeautyPlan[] = [];

  constructor() {
    super(meiren2UI);
  }

  protected override initManager(): void {
    this.follow({
      '66.1': ({ plans }) => {
        // The same notice carries the records of beauties, and one without plans must not wipe the
        // known ones.
        if (plans.length) this._plans = plans;
      },
    });
    this.followOpen({ '66.1': this._render, beautyChanged: this._render });
  }

  get motion(): readonly BeautyPlan[] {
    return this._plans;
  }
  getBeautys(plan: number): readonly number[] {
    // A number without a plan, such as -1 for none, gives an empty list, which is drawn as three
    // free places.
    return this._plans[plan]?.beautys ?? [];
  }

  /** Asks who takes a place. */
  choose(plan: number, place: number): void {
    BeautyOperPanel.getMe().showMe(place, this.getBeautys(plan), (parm3) =>
      this.sendRpcNotice('2.136', { theoptype: BeautyOper.PLAN, parm1: plan, parm2: place, parm3 }),
    );
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const main = SysRef.cardFormatManager.getBeauty(0);
    for (const i of [0, 1, 2] as const) {
      // A missing place counts as 0; without a template the picture is cleared and the placeholder
      // shown instead.
      const tpl = SysRef.beautyManager.getTpl(this.getBeautys(main)[i] ?? 0);
      this._ui[`imgBeauty${i}`].resID = tpl ? `tall_${tpl.model}.webp` : '';
      this._ui[`imgNobody${i}`].visible = !tpl;
    }
    this._ui.listPlan.array = this._plans.map(({ beautys }, index) => ({ beautys, index, used: index === main }));
  }
}
