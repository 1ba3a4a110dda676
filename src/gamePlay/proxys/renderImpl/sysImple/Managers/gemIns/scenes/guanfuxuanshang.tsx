import { RoundButton } from '#kit';
import { Board, place } from './_board';

/** The board of the gem bounty. */
export default (
  <Board look="bounty" title="堤城悬赏">
    <label var="labLeft" {...place(235, 130, 280, 30)} size="second" outline="dark" textAlign="center" />
    <RoundButton var="btnDailyRwd" picture="entry-welfare" label="每日星礼" dot="imgTipDaily" x={22} y={124} />
    <RoundButton var="btnChapter" picture="entry-tasks" label="卷宗" dot="imgTipChapter" x={142} y={124} />
    <RoundButton var="btnSummon" picture="icon/incense_640161.png" label="金龙" dot="imgTipSummon" x={524} y={124} />
    <RoundButton var="btnShop" picture="nav-shop" label="宝石铺" x={644} y={124} />
  </Board>
);
