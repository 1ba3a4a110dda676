/*
 * Shows the whole ranking, with the player's own place and damage apart from it. `NyCSBossManager`
 * hands over what it knows; on opening, a fresh ranking is requested, and its answer reaches that
 * manager, which calls `showPanel` again.
 */
import { codeSkin, FeatureTool, ManagerBase, MyLogicData, SexType, StrTools, UIStage, UITools } from '#game';
import type { stRankPlayer } from '#netData';
import { kuafubosspaihang2UI } from '#views';
import { RANKING } from './fairRules';
import { medals } from './NyCSBossRankCell';
import { unrankedText } from './unrankedText';

/** Who has hurt the boss of the fair most. */
export class NyCSBossRankManager extends ManagerBase<kuafubosspaihang2UI> {
  private _places: readonly stRankPlayer[] = [];
  private _damage = 0;

  constructor() {
    super(kuafubosspaihang2UI);
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  /** `damage` is the player's best. */
  showPanel(places: readonly stRankPlayer[], damage: number): void {
    this._places = places;
    this._damage = damage;
    // An open window just redraws. Asking here as well would loop, because each answer leads back
    // to this method.
    if (this.isOpen) this.renderPanel();
    else {
      // Until the answer comes, the window shows the places passed in.
      this.sendRpcNotice('16.1', { _type: RANKING });
      this.openMe();
    }
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(_ui.listRank, _ui.imgArrow);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected renderPanel(): void {
    const { _damage: damage, _places: places, _ui } = this;
    const own = places.find(({ guid }) => `${guid}` === `${MyLogicData.roleOnlyId}`)?.rank ?? -1;
    // Place 2 finds the second medal; place 4 and -1 find nothing, and the text takes the medal's
    // spot.
    const medal = medals[own - 1];
    _ui.imgRank.visible = !!medal;
    if (medal) _ui.imgRank.skin = codeSkin(medal);
    _ui.myClanRank.visible = !medal;
    _ui.myClanRank.text = own === -1 ? unrankedText(damage) : `${own}`;
    // The keys are those `NyCSBossRankCell` reads. Without `lastRank` it writes a single place,
    // not a range.
    _ui.listRank.array = places.map(({ dwValue, headFrameId, headId, rank, szName }) => ({
      rank,
      name: szName,
      dps: Number(dwValue),
      headId,
      headFrameId,
    }));
    // Taken from the caller and not from the list, so it also shows for a player who has no place.
    _ui.myClanScore.text = StrTools.getCurrencyStr(damage);
    _ui.imgMyHead.skin = SexType.getMyIcon();
    _ui.myClanName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    FeatureTool.setCosPortBorder(_ui.imgMyFrame, 0, true);
  }
}
