/*
 * Draws a hero's picture over a background chosen by quality. Setting dataSource stores the hero
 * and redraws at once; the base class then asks iconName for the picture, unless an aptIconId was
 * given at construction.
 */
import { QualityType } from '#src/gamePlay/proxys/logicImpl/types/QualityType';
import type { CardTpl } from '../card/tpl/CardTpl';
import { GridBase } from './GridBase';

interface Fellow {
  readonly templateInfo: Pick<CardTpl, 'icon' | 'quality'>;
}

const SIDE = 106;
const WHOLE = { left: 0, right: 0, top: 0, bottom: 0 };

/** A hero's head in the frame of its quality. */
export class FellowGrid extends GridBase<Fellow> {
  constructor(info: Fellow | null = null, gridWidth = SIDE, gridHeight = SIDE, aptIconId: string | null = null) {
    super(gridWidth, gridHeight, aptIconId);
    if (info) this.dataSource = info;
  }

  override set dataSource(info: Fellow) {
    super.dataSource = info;
    this._info = info;
    if (info) this.infoUpdate();
  }

  infoUpdate(): void {
    const quality = this._info?.templateInfo.quality ?? -1;
    // Index 0 puts the background below the picture, which the base constructor has already added
    // to this layer.
    this._staticRoot.picture('qualityBg', QualityType.getHeadIcon(quality), WHOLE, 0);
    this.checkUpdateIcon();
  }

  protected override get iconName(): string {
    return this._info?.templateInfo.icon ?? '';
  }
}
