import type { Class } from '#engine';
import { Box, Button, Label, List, Picture, Sprite } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { RoleBox } from '#src/script/RoleBox';
import { ItemTool } from '../item/ItemTool';
import { FeatureTool } from '../role/FeatureTool';
import { foesOf } from './foes';
import { MonsterModel } from './MonsterModel';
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

/** A storey of a tower. The player and the guardian stand on the one that comes next; mist lies above it. */
export class PracticeTowerItem extends Box<TowerFloor> {
  protected override onAwake(): void {
    super.onAwake();
    this._part('btnCha').on('click', this, this._climb);
    this._part('btnCha1').on('click', this, this._climb);
    this._part('info').on('click', this, () => this.dataSource?.tower.openFloor(this.dataSource, true));
  }

  override set dataSource(floor: TowerFloor) {
    super.dataSource = floor;
    if (!floor) return;
    const { com, curFloor, first4Com, index, openDay, rwd4Com, teams, tower } = floor;
    const look = pictures[tower.look];
    const isClosed = curFloor && MyLogicData.data.openSrvDay < openDay + 1;
    const show = (name: string, visible: boolean): void => {
      this._part(name).visible = visible;
    };
    this._part('imgState', Picture).skin = com ? look.past : '';
    this._part('imgBG', Picture).skin = com ? '' : curFloor ? look.now : look.ahead;
    this._part('labFloor', Label).text = StrTools.getLocalText(Texts.FLOOR, [index]);
    this._part('labFloor', Label).color = curFloor ? '#FFD16D' : '#EDEEF0';
    show('imgDone', com);
    show('btnCha', curFloor);
    this._part('btnCha', Button).disabled = isClosed;
    show('btnCha1', com);
    show('imgMask', !com && !curFloor);
    show('imgGot', isClosed);
    this._part('labDay', Label).text = isClosed ? StrTools.getLocalText(Texts.OPENS_ON_DAY, [openDay + 1]) : '';
    this._part('labGift', Label).text = com ? '扫荡可得' : '首通奖励';
    this._part('listGift', List).array = ItemTool.splitAsItems(com ? rwd4Com : first4Com)
      .slice(0, GIFTS)
      .map((ctn) => ({ ctn }));
    this._part('model0', MonsterModel).dataSource = curFloor ? foesOf(teams[0].insID).first : null;
    const me = this._part('boxMe');
    me.visible = curFloor;
    if (curFloor) me.getComponent(RoleBox)!.setModelId = FeatureTool.myModelID;
  }

  private _climb(): void {
    const floor = this.dataSource;
    if (!floor) return;
    if (floor.com) floor.tower.sweep(floor);
    else if (floor.curFloor) floor.tower.openFloor(floor);
    else SendMsgTools.messageLocalText(NOT_YET);
  }

  private _part(name: string): Sprite;
  private _part<S extends Sprite>(name: string, type: Class<S>): S;
  private _part(name: string, type: Class<Sprite> = Sprite): Sprite {
    return this.getChildByName(name, type)!;
  }
}
