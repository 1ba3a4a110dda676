import { Label } from '#engine';
import { RewardBaseAwardCell } from '#game';

/** A row of the peach pass: it also names its score. */
export class RewardBox extends RewardBaseAwardCell {
  protected override setProgress(): void {
    super.setProgress();
    const name = this.part('labName');
    if (name instanceof Label) name.text = this.dataSource!.tpl.name;
  }
}
