import { record } from '#game';

/** A picture and title to share. */
export class FenXiangTuPianTpl extends record('mydb_fenxiangtupian_tbl', {
  id: 'id|d',
  type: '类型|d',
  title: '分享标题|s',
  imageUrl: '图片地址|s',
  imageUrlId: '图片编号|s',
  gameid: 'gameid|s',
}) {}
