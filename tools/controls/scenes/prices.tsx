import type { Box, Button as ButtonControl } from '#engine';
import { Actions, Button, Card, FullPanel, PriceButton, PriceLabel, Row } from '#kit';
import type { PriceButton as PriceButtonControl } from '#src/game/orv/render/sysTools/comp/PriceButton';
import type { PriceLabel as PriceLabelControl } from '#src/game/orv/render/sysTools/comp/PriceLabel';
import { PfApi } from '#src/pf/PfApi';

export default (
  <FullPanel title="价格" coins={[]}>
    <Card title="PriceButton">
      <Row justify="between">
        <PriceButton var="btnGold" small label="6元" width={150} />
        <PriceButton kind="neutral" small label="12元" width={150} />
        <PriceButton small label="30元" width={150} gray />
        <PriceButton small label="68元" width={150} disabled />
      </Row>
    </Card>
    <Card title="PriceLabel">
      <box height={50}>
        <PriceLabel var="labPrice" x={0} y={0} size="name" text="原价328元，限时" />
      </box>
    </Card>
    <Actions>
      <Button var="btnChannel" label="渠道用自己的钱" />
    </Actions>
  </FullPanel>
);

interface View extends Box {
  btnGold: PriceButtonControl;
  labPrice: PriceLabelControl;
  btnChannel: ButtonControl;
}

/** The same prices in the yuan of a plain page, and with the picture of a channel's money. */
export function run(view: View): void {
  const { btnGold, labPrice, btnChannel } = view;
  const channel = PfApi.getMe();
  let price = 6;
  const show = (): void => {
    btnGold.label = `${price}元`;
    labPrice.text = `原价${price * 2}元，限时`;
  };
  btnGold.on('click', view, () => {
    price *= 2;
    show();
  });
  btnChannel.on('click', view, () => {
    const icon = channel.priceIcon() ? '' : 'gem_701002-3.png';
    channel.priceIcon = () => icon;
    price++;
    show();
  });
  show();
}
