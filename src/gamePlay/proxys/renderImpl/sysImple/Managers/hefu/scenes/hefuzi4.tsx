import { Button, GiftItem, place } from '#kit';
import { MeresPage } from './_meres';

/** One reward for all who come. */
export default (
  <MeresPage art="ui/fest/lanternMere.webp" words={<richText var="htmlLab" x={28} y={76} width={350} height={56} />}>
    <picture skin="ui/trade/tradeBoat.webp" {...place(189, 262, 300, 322)} />
    <label {...place(89, 40, 500, 36)} size="name" bold tone="gilt" textAlign="center" text="见面礼" />
    <list
      var="Listitem"
      centerX={0}
      y={98}
      width={392}
      height={120}
      columns={3}
      gapX={16}
      cell={<GiftItem side={120} />}
    />
    <Button var="btnGet" kind="gold" centerX={0} bottom={24} label="领取" dot="imgTip" />
  </MeresPage>
);
