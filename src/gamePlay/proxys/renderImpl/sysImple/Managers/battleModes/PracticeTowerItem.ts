/*
 * Draws one storey of a tower from its `TowerFloor` and turns taps into calls on the tower that
 * the floor carries. The setter derives the whole look from two flags, `com` for a cleared floor
 * and `curFloor` for the one to fight next; a floor with neither lies under the mask. Taps read
 * `dataSource` when they happen, so the listeners set once in `onAwake` serve whatever floor the
 * box holds by then.
 */
import { Box } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { RoleBox } from '#src/script/RoleBox';
import { ItemTool } from '../item/ItemTool';
import { FeatureTool } from '../role/FeatureTool';
import { foesOf } from './foes';
import type { TowerFloor } from './TowerFloor';

const NOT_YET = 1943; // 请先通关前面的楼层
const GIFTS = 2;

const pictures = {
  pagoda: { ahead: 'ui/modes/pagodaAhead.webp', now: 'ui/modes/pagodaNow.webp', past: 'ui/modes/pagodaPast.webp' },
  purgatory: {
    ahead: 'ui/modes/purgatoryAhead.webp',
    now: 'ui/modes/purgatoryNow.webp',
    past: 'ui/modes/purgatoryPast.webp',
  },
} as const;

/** A storey of a tower. On the one that comes next stand the player and the guardian; mist lies above it. */
export class PracticeTowerItem extends Box<TowerFloor> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnCha.on('click', this, this._climb);
    this.nodes.btnCha1.on('click', this, this._climb);
    // Works on floors of each state, unlike the challenge buttons; the `true` is what sets this
    // call of `openFloor` apart from the one in `_climb`.
    this.nodes.info.on('click', this, () => this.dataSource?.tower.openFloor(this.dataSource, true));
  }

  override set dataSource(floor: TowerFloor) {
    super.dataSource = floor;
    if (!floor) return;
    const { com, curFloor, first4Com, index, isHere, openDay, rwd4Com, teams, tower } = floor;
    const look = pictures[tower.look];
    // With `openDay` 4 the floor is closed up to server day 4 and opens on day 5, the day that
    // `labDay` names. Floors that are not next never count as closed.
    const isClosed = curFloor && MyLogicData.data.openSrvDay < openDay + 1;
    this.nodes.imgState.skin = com ? look.past : '';
    this.nodes.imgBG.skin = com ? '' : curFloor ? look.now : look.ahead;
    this.nodes.labFloor.text = StrTools.getLocalText(Texts.FLOOR, [index]);
    this.nodes.labFloor.color = curFloor ? '#FFD16D' : '#EDEEF0';
    this.nodes.imgDone.visible = com;
    this.nodes.btnCha.visible = curFloor;
    this.nodes.btnCha.disabled = isClosed;
    this.nodes.btnCha1.visible = com;
    this.nodes.imgMask.visible = !com && !curFloor;
    this.nodes.imgGot.visible = isClosed;
    this.nodes.labDay.text = isClosed ? StrTools.getLocalText(Texts.OPENS_ON_DAY, [openDay + 1]) : '';
    this.nodes.labGift.text = com ? '扫荡可得' : '首通奖励';
    // A cleared floor lists what a sweep gives, others the first reward, cut to the first two
    // items.
    this.nodes.listGift.array = ItemTool.splitAsItems(com ? rwd4Com : first4Com)
      .slice(0, GIFTS)
      .map((ctn) => ({ ctn }));
    // The floor that comes next needs at least one team, as the guardian is taken from the first;
    // on other floors `teams` is not read.
    this.nodes.model0.dataSource = curFloor ? foesOf(teams[0].insID).first : null;
    const me = this.nodes.boxMe;
    me.visible = isHere;
    if (isHere) me.getComponent(RoleBox).setModelId = FeatureTool.myModelID;
  }

  /**
   * The order decides: a cleared floor is swept, the next one opens its window, and one further up
   * only gets the message.
   */
  private _climb(): void {
    const floor = this.dataSource;
    if (!floor) return;
    if (floor.com) floor.tower.sweep(floor);
    else if (floor.curFloor) floor.tower.openFloor(floor);
    else SendMsgTools.messageLocalText(NOT_YET);
  }
}
