import { ManagerBase, StrTools, UIStage } from '#game';
import type { pbFightBriefing } from '#netData';
import { juezhanchongtian6UI } from '#views';
import { entryOf } from './JZJCTSpectatorsCell';

/** A fight against who guards a place. */
const PUPPET = 29;
const KEEPER = 1751; // 守关傀儡

/** The fights of a match, to be watched again. */
export class JZJCTSpectators extends ManagerBase<juezhanchongtian6UI> {
  private _fights: readonly pbFightBriefing[] = [];

  constructor() {
    super(juezhanchongtian6UI);
  }

  showPanel(fights: readonly pbFightBriefing[]): void {
    if (!fights.length) return;
    this._fights = fights;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { _fights: fights, _ui } = this;
    const won = (side: number): number => fights.filter(({ winside }) => winside === side).length;
    _ui.labLeftName.text = fights[0]?.leftPlayer?.name ?? '';
    const isPuppet = fights[0]?.resulttype === PUPPET;
    _ui.labRightName.text = isPuppet ? StrTools.getLocalText(KEEPER) : (fights[0]?.rightPlayer?.name ?? '');
    _ui.labScore.text = `${won(0)}:${won(1)}`;
    _ui.listChlgRcd.array = fights.map((fight, i) => entryOf(fight, i + 1));
  }
}
