import { Actions, Button, ItemBox, ResultPairs, SmallSheet } from '#kit';

/** What a hero has from the star of another one. */
export default (
  <SmallSheet title="结缘成功" height={1020}>
    <picture skin="card-dark" ground="ink" width={678} height={230}>
      <box var="boxShine" x={508} y={86} width={1} height={1} />
      <ItemBox var="icnOld" side={120} x={110} y={26} />
      <picture skin="btn-arrow" x={303} y={34} />
      <ItemBox var="icnNow" side={120} x={448} y={26} />
      <ItemBox var="icnPartner" side={72} x={303} y={112} />
      <label var="labHero" x={50} y={158} width={240} height={30} size="name" bold textAlign="center" />
      <label var="labNow" x={388} y={158} width={240} height={30} size="name" bold textAlign="center" />
      <label var="labPartner" x={189} y={192} width={300} height={28} tone="notice" textAlign="center" />
    </picture>
    <ResultPairs heads={['自己', '结缘后']} />
    <Actions>
      <Button var="btnSure" label="关闭" />
    </Actions>
  </SmallSheet>
);
