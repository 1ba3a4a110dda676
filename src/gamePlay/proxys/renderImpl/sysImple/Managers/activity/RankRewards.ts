import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { UITools } from '#src/game/orv/render/sysTools/utils/UITools';
import { dianshichengjin2UI } from '#views';
import { ItemTool } from '../item/ItemTool';
import { EventRanking } from './EventRanking';
import { tierAt, tiersOf, withMine } from './RankTier';
import { medalOf } from './showPlace';

/** What the places of an event's ranking get, and where the player stands. */
export class RankRewards extends EventRanking<dianshichengjin2UI> {
  /** `told` is the place that the server named with the event, until the ranking comes; 0 when it doesn't. */
  constructor(
    rankType: number,
    private readonly _told: () => number,
  ) {
    super(dianshichengjin2UI, rankType);
  }

  protected override initPanel(): void {
    super.initPanel();
    UITools.bindListScrollTip(this._ui.listRank, this._ui.imgArrow, null, true);
  }

  protected override render(): void {
    const { imgMyRank, labRank, listMyItem, listRank } = this._ui;
    const tiers = tiersOf(this.rankType);
    const place = this.own?.rank ?? (this._told() || -1);
    imgMyRank.skin = medalOf(place);
    labRank.text = place === -1 ? StrTools.getLocalText(Texts.UNRANKED) : medalOf(place) ? '' : `${place}`;
    listMyItem.array = ItemTool.splitAsItems(tierAt(tiers, place)?.rwds);
    listRank.array = withMine(tiers, place);
  }
}
