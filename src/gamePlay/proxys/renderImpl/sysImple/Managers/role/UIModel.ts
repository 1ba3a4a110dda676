import { DollUnit } from '#src/gamePlay/proxys/avatarImpl/animation/DollUnit';

/** A role as panels show it: so far its body alone. */
export class UIModel extends DollUnit {
  override get data(): { readonly arModels: readonly string[] } {
    return { arModels: [this.resID] };
  }

  gotoAndPlay(loop: boolean, motion: string, _direct = false): void {
    this.changeMotion(motion, loop, true);
  }
}
