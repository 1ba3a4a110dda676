/*
 * Draws one tier as an island with its icon, point range and gift, and puts the player's model on
 * the island of their current tier. The layout comes from `places`, which has one set of positions
 * for the last tier and one for all others.
 */
import { Box } from '#engine';
import { ModelBox, modelOf, SexType, SysRef } from '#game';
import { urlOf } from './pictures';
import { ZhuwangRankRwd } from './ZhuwangRankRwd';
import type { ZhuwangTpl } from './ZhuwangTpl';

interface Isle {
  readonly tpl: ZhuwangTpl;
  readonly next?: ZhuwangTpl;
}

/** The last island is larger. */
const LAST = 16;
const END = '9999';
/**
 * `picture` is x, y, width and height; `gift` and `model` are x and y.
 */
const places = {
  last: { box: 100, picture: [-40, -100, 830, 1100], gift: [450, 430], model: [500, 770] },
  other: { box: 0, picture: [36, 430, 678, 620], gift: [381, 71], model: [403, 308] },
} as const;

/** A tier as an island, with its first gift, and the player where they stand. */
export class ZhuwangIslandBox extends Box<Isle> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.imgIslandPic.nodes.imgRwd.on('click', this, () => ZhuwangRankRwd.getMe().open(this.dataSource.tpl));
  }

  override set dataSource(isle: Isle) {
    super.dataSource = isle;
    if (!isle) return;
    const { next, tpl } = isle;
    const box = this.nodes.boxIcon;
    this.nodes.imgIslandPic.skin = urlOf(tpl.rankIslandPic);
    box.nodes.icon.skin = urlOf(tpl.rankIcon);
    box.nodes.imgRankName.skin = urlOf(tpl.rankNamePic);
    // A tier from 1000 with the next from 1200 reads 1000-1199; without a next tier the range ends
    // at `END`.
    box.nodes.labRestrict.text = `${tpl.rankPoints}-${next ? next.rankPoints - 1 : END}`;
    // Set each time, so that a cell which showed the last island before gets its usual places
    // back.
    this._arrange(tpl.rankId === LAST ? places.last : places.other);
    const model = this.nodes.imgIslandPic.nodes.boxModel;
    // Compared by identity, so `tier` and the listed tiers must be the same objects.
    model.visible = SysRef.zhuwang.tier === tpl;
    if (model.visible) model.getComponent(ModelBox).show(modelOf({ look: SexType.myLook }));
  }

  private _arrange({ box, gift, model, picture }: (typeof places)['last' | 'other']): void {
    const [x, y, width, height] = picture;
    this.nodes.boxIcon.y = box;
    Object.assign(this.nodes.imgIslandPic, { x, y, width, height });
    Object.assign(this.nodes.imgIslandPic.nodes.imgRwd, { x: gift[0], y: gift[1] });
    Object.assign(this.nodes.imgIslandPic.nodes.boxModel, { x: model[0], y: model[1] });
  }
}
