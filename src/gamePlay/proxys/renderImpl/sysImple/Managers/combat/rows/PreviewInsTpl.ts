/*
 * Describes the rows of the table of preview battles and finds one by the skin that it shows, not
 * by its own id.
 */
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A battle that shows a skin at work. */
export class PreviewInsTpl extends record('mydb_yulanzhandou_tbl', {
  id: '序号|d',
  insId: '预览副本|d',
  heroName: '预览英雄|s',
  fashionId: '展示模型|d',
}) {
  /**
   * Null when no battle shows this skin.
   */
  static getByFashionId(fashionId: number): PreviewInsTpl | null {
    return TplTable.getTbl(PreviewInsTpl).getFirstTplInfo({ fashionId });
  }
}
