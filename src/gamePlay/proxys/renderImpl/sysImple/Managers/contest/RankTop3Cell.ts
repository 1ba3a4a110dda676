import type { Picture } from '#engine';
import { Box, Rectangle } from '#engine';
import type { Int64 } from '#netData';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { TextName } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { ModelBox } from '#src/script/ModelBox';
import { neighboursOf } from '../../neighboursOf';
import { SysRef } from '../../SysRef';
import { CardTool } from '../card/cardBase/CardTool';
import { ArenaRobotTpl } from '../Others/tpl/ArenaRobotTpl';
import { TitleTpl } from '../role/TitleTpl';
import { cardOf, lookOf, modelOf } from './Duelist';
import { showPlayer } from './showPlayer';

/** Who stands among the first three of a ranking. */
export interface TopEntry {
  readonly name: string;
  /** 0 for a robot. */
  readonly bodyId?: number;
  readonly onlyId?: Int64;
  readonly titleId?: number;
  /** A robot of the arena. */
  readonly botid?: number;
  readonly playVal?: number;
  /** Supplies name and look in place of the entry's own. */
  readonly sinfo?: { readonly name: string; readonly bodyId: number } | null;
}

/** Who stands on a plinth, down to the name. */
const FIGURE = new Rectangle(15, -220, 200, 380);
const POINTS = 1367; // 积分 &0&
const neighbours = neighboursOf<{ readonly titleManager?: { readonly usedTitle?: number } }>();

/** One of the first three: a name, a picture or a figure, a title and points, as far as the scene has places for them. */
export class RankTop3Cell<T extends TopEntry = TopEntry> extends Box<T> {
  override set dataSource(entry: T | null) {
    super.dataSource = entry;
    this.visible = !!entry;
    if (entry) this.render(entry);
  }

  /** From now on a tap tells more of whoever stands there. */
  protected tellOnTap(tell: (entry: T) => void): void {
    this.mouseThrough = false;
    this.hitArea = FIGURE;
    this.on('click', this, () => this.dataSource && tell(this.dataSource));
  }

  /** From now on a tap shows which player stands there. */
  protected tellWho(): void {
    this.tellOnTap(({ bodyId, onlyId }) => bodyId && showPlayer(onlyId));
  }

  protected render(entry: T): void {
    const { bodyId, name } = entry.sinfo ?? entry;
    this.write('name', name);
    this.write('point', '');
    this._draw(this.nodes.title, '');
    if (bodyId) {
      this.show(bodyId);
      this._draw(this.nodes.title, this._titleOf(entry));
    } else {
      const row = ArenaRobotTpl.queryByID(entry.botid ?? 0);
      this._draw(this.nodes.card, (row && CardTool.setCardSkin(row)) ?? '');
      this._stand(row && lookOf(row));
      if (!row) return;
      this.write('name', SysRef.othersManager.getPlatformName(row.name));
    }
    if (entry.playVal !== undefined) this.write('point', StrTools.getLocalText(POINTS, [entry.playVal]));
  }

  /** Somebody who looks like this. */
  protected show(look: number): void {
    this._draw(this.nodes.card, cardOf({ look }));
    this._stand(look);
  }

  /** Nobody, yet. */
  protected empty(): void {
    this._draw(this.nodes.card, '');
    this._stand(null);
  }

  /** The picture of a title; '' for none. */
  protected titleUrl(id: number): string {
    const title = TplTable.getTbl(TitleTpl).getTplInfo(id);
    return (title && ResLoader.getFullResUrl('icon', `${title.titleRes}.png`)) || '';
  }

  private _titleOf({ onlyId, titleId = 0 }: T): string {
    const isOwn = `${onlyId}` === `${MyLogicData.roleOnlyId}`;
    // Older records tell of a title that the player has taken off since.
    return this.titleUrl((isOwn ? neighbours.titleManager?.usedTitle : null) ?? titleId);
  }

  /** Null leaves the place empty. */
  private _stand(look: number | null): void {
    this.nodes.model?.getComponent(ModelBox)?.show(look === null ? '' : modelOf({ look }));
  }

  protected write(name: TextName<RankTop3Cell['nodes']>, text: string): void {
    const label = this.nodes[name];
    if (label) label.text = StrTools.asWritten(text);
  }

  private _draw(picture: Picture | undefined, skin: string): void {
    if (picture) picture.skin = skin;
  }
}
