import { TipsBase } from '#game';
import type { xianmengliansai4UI } from '#views';
import type { SignedSect } from '../messages';
import type { ListedSect } from '../seasons/paramStatus';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { SaiChengType } from './SaiChengType';

/** The guilds that have signed up for a race, or are qualified for it. */
export abstract class SignedList extends TipsBase<xianmengliansai4UI, null> {
  /** It tells the group of each guild, in the second race the points of its last one instead. */
  get groupVis(): boolean {
    return this.isOpen && ThreeRealmsInfo.raceID !== SaiChengType.BAIYUZHENGBA;
  }
  get gradeVis(): boolean {
    return this.isOpen && ThreeRealmsInfo.raceID <= SaiChengType.BAIYUZHENGBA;
  }

  protected override initManager(): void {
    this.followOpen({ '5.4': ({ sectList }) => this._show(sectList) });
  }

  protected override afterOpen(): void {
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(Cmd.REQ_SIGNIN_LIST);
  }

  protected override renderInfo(): void {}

  private _show(sects: readonly SignedSect[]): void {
    this._ui.list.array = sects.map(
      (info, i): ListedSect => ({ id: ThreeRealmsInfo.raceID, rank: i + 1, itemLength: sects.length, info }),
    );
  }
}
