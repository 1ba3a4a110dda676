/*
 * Lets the player pick who stands in one place of a plan. showMe keeps the place, the plan and a
 * callback, then opens the panel. Each opening builds the choices anew from beautyManager, and a
 * row's button ends in take, which hands the pick back through the callback. The panel changes no
 * plan itself.
 */
import { GamePlayTpl, layOutChoices, ManagerBase, SysRef, UIStage } from '#game';
import { meirenzi21UI } from '#views';
import { PLAN_FAVOUR } from './beautyRules';
import type { BeautyTpl } from './tpl/BeautyTpl';

/** A beauty who can take a place. */
export interface BeautyChoice extends Pick<BeautyTpl, 'id' | 'name' | 'qHead' | 'skill'> {
  /** Of her favour. */
  readonly lev: number;
  /** She has the place. */
  readonly fighting: boolean;
  readonly skillLev: number;
  /** More for her skill. */
  readonly add: number;
}

/** Chooses a beauty for a place in a plan. */
export class BeautyOperPanel extends ManagerBase<meirenzi21UI> {
  private _place = 0;
  private _plan: readonly number[] = [];
  private _done: (beauty: number) => void = () => {};

  constructor() {
    super(meirenzi21UI);
  }

  /** Tells `done` the beauty, 0 for nobody. */
  showMe(index: number, plan: readonly number[], done: (beauty: number) => void): void {
    // All three are set before opening, because afterOpen reads the place and the plan to mark who
    // stands there.
    this._place = index;
    this._plan = plan;
    this._done = done;
    this.openMe();
  }

  take(beauty: number): void {
    this._done(beauty);
    this.closeMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { beautyManager } = SysRef;
    const needed = GamePlayTpl.queryValueByID(PLAN_FAVOUR);
    // With a needed level of 3, beauties at levels 5, 2 and 3 come out as 3, 5. Only the holder of
    // this very place counts as fighting; one who stands elsewhere in the plan can still be taken.
    const choices = beautyManager.beautys
      .map((tpl): BeautyChoice => {
        const { id, name, qHead, skill } = tpl;
        return {
          id,
          name,
          qHead,
          skill,
          lev: beautyManager.getBeautyHgLev(id),
          fighting: id === this._plan[this._place],
          skillLev: beautyManager.getBeautySkillLev(id),
          add: beautyManager.getBeautySkillAdd(id),
        };
      })
      .filter(({ lev }) => lev >= needed)
      .sort((a, b) => a.lev - b.lev);
    const { boxEquip, listBeauty } = this._ui;
    const chosen = choices.find(({ fighting }) => fighting);
    layOutChoices(boxEquip, listBeauty, choices, chosen);
  }
}
