import { ChlgRwdPanel } from '#game';

/** A victory in the gem bounty: it waits until the player has seen it. */
export class GemInsRetPanel extends ChlgRwdPanel {
  protected override cd4Close(): void {}
}
