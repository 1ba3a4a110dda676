import { Button, GiftItem, place } from '#kit';
import { MeresPage } from './_meres';

/** Points, the next gift for them, and the way to all gifts. */
export default (
  <MeresPage>
    <label var="labJifen" {...place(109, 22, 230, 60)} size="big" bold tone="notice" textAlign="right" text="0" />
    <label var="labJifenTotle" {...place(343, 38, 230, 40)} size="head" bold />
    <progressBar var="progBar" skin="progress-gold" {...place(129, 84, 420, 24)} value={0} />
    <label var="labNext" {...place(109, 156, 140, 32)} size="name" bold tone="gilt" textAlign="right" />
    <list var="listPrevRwd" {...place(259, 124, 300, 96)} scroll="horizontal" gapX={10} cell={<GiftItem side={96} />} />
    <Button var="btnLibao" kind="gold" centerX={0} bottom={24} label="积分礼包" dot="imgTipRwd" />
  </MeresPage>
);
