import type { Label, Picture } from '#engine';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import { QualityType } from '#src/gamePlay/proxys/logicImpl/types/QualityType';
import type { GridItem } from '../grid/GridItem';
import type { IconGrid } from '../grid/IconGrid';

/** What `<TipHead>` brings into a view. */
interface Head {
  readonly imgQuality: Picture;
  readonly boxIcon: IconGrid;
  readonly labName: Label;
  readonly labType?: Label;
}

/** Picture, name and kind, on the colour of the item's quality. */
export function showHead({ boxIcon, imgQuality, labName, labType }: Head, item: GridItem, name?: string): void {
  const { quality, typeName } = item.baseInfo;
  boxIcon.canOperate = false;
  boxIcon.dataSource = { ...item, dwCount: 1 };
  imgQuality.skin = QualityType.getTipHead(quality);
  labName.text = name ?? item.baseInfo.name;
  labName.color = QualityType.getPaleColor(quality);
  if (labType) labType.text = [typeName, QualityType.getName(quality)].filter(Boolean).join(' · ');
}

/** Descriptions of tables, on the dark ground of tips. */
export const onInk = (text: string, size = 22): string => formatHTML(text, '#EDEEF0', size);
