import { Button, GiftItem, place } from '#kit';
import { MeresPage } from './_meres';

/** A gift for what was paid today. */
export default (
  <MeresPage art="ui/koi/koiPond.webp">
    <richText var="htmlStr" {...place(109, 32, 460, 34)} textAlign="center" />
    <label var="labRmb" {...place(109, 58, 230, 60)} size="big" bold tone="notice" textAlign="right" text="0" />
    <label var="labRmbTotle" {...place(343, 74, 230, 40)} size="head" bold />
    <list
      var="Listitem"
      centerX={0}
      y={126}
      width={236}
      height={110}
      columns={2}
      gapX={16}
      cell={<GiftItem side={110} />}
    />
    <Button var="btnGet" kind="gold" centerX={0} bottom={24} label="领取" visible={false} />
    <Button var="btnGo" centerX={0} bottom={24} label="前往充值" visible={false} />
    <picture var="btnGot" skin="sign" centerX={0} bottom={34} width={300} height={52} visible={false}>
      <label {...place(0, 10, 300, 32)} size="name" bold textAlign="center" text="已领取" />
    </picture>
  </MeresPage>
);
