/*
 * Draws a ranking with the first three places in boxes of their own, the others in a list, and the
 * player's own standing beside them. Own entry and places come from the base class; the count
 * callback stands in when the player has no entry.
 */
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { dianshichengjin1UI } from '#views';
import { SysRef } from '../../SysRef';
import { FeatureTool } from '../role/FeatureTool';
import { SexType } from '../role/SexType';
import { EventRanking } from './EventRanking';

const RANKINGS = 2;
const PODIUM = 3;

/** The places of an event's ranking. */
export class RankList extends EventRanking<dianshichengjin1UI> {
  /** `_count` is how far the player has come who isn't listed. */
  constructor(
    rankType: number,
    private readonly _count: () => number,
  ) {
    super(dianshichengjin1UI, rankType);
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(RANKINGS);
  }

  protected override render(): void {
    const { box0, box1, box2, imgBorder, imgHead, labMyName, labRank, labVal, listRank } = this._ui;
    const { own, places } = this;
    // With fewer than three places, the boxes left over get undefined, which clears what an
    // earlier render put there.
    for (const [i, box] of [box0, box1, box2].entries()) box.dataSource = places[i];
    listRank.array = places.slice(PODIUM);
    imgHead.skin = SexType.getMyIcon();
    FeatureTool.setCosPortBorder(imgBorder, 0, true);
    labMyName.text = StrTools.nameWithZone(MyLogicData.name, MyLogicData.roleOnlyId);
    labRank.text = own ? `${own.rank}` : StrTools.getLocalText(Texts.UNRANKED);
    // Asked at each render, so an unlisted player sees the current count rather than the one at
    // construction.
    labVal.text = StrTools.getCurrencyStr(own ? Number(own.dwValue) : this._count());
  }
}
