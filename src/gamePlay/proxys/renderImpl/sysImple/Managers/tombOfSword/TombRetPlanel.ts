import { ChlgRwdPanel } from '#game';

/** A victory in the tomb of swords: it waits until the player has seen it. */
export class TombRetPlanel extends ChlgRwdPanel {
  protected override cd4Close(): void {}
}
