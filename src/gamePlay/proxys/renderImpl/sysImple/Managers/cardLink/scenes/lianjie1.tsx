import { Actions, Button, ItemBox, SmallSheet } from '#kit';

export default (
  <SmallSheet title="结缘成功" height={430}>
    <picture skin="card-dark" ground="ink" width={678} height={220}>
      <box var="boxShine" x={508} y={100} width={1} height={1} />
      <ItemBox var="icnOld" side={120} x={110} y={40} />
      <picture skin="btn-arrow" x={303} y={46} />
      <ItemBox var="icnNow" side={120} x={448} y={40} />
      <ItemBox var="icnPartner" side={72} x={303} y={130} />
    </picture>
    <Actions>
      <Button var="btnSure" label="好" />
    </Actions>
  </SmallSheet>
);
