import { Button, FullList, ItemBox, pickCell, ResultPairs, SmallSheet, whole } from '#kit';

/** A hero borrows the star of another one. */
export default (
  <SmallSheet title="结缘" height={1077}>
    <picture skin="card-dark" ground="ink" width={678} height={196}>
      <ItemBox var="icnHero" side={120} x={110} y={20} />
      <picture skin="btn-arrow" x={321} y={62} rotation={180} anchorX={0.5} anchorY={0.5} />
      <picture skin="cell-empty" x={448} y={20} width={120} height={120} />
      <ItemBox var="icnPartner" side={120} x={448} y={20} />
      <label var="labHero" x={50} y={148} width={240} height={32} size="name" bold textAlign="center" />
      <label var="labPartner" x={388} y={148} width={240} height={32} size="name" bold textAlign="center" />
    </picture>
    <label height={28} size="second" tone="soft" textAlign="center" text="英雄以同伴的星级作战；两人不能同时上阵" />
    <ResultPairs heads={['自己', '结缘后']} empty="" />
    <label var="labTips" height={30} tone="notice" textAlign="center" />
    <box var="boxPartners" height={254}>
      <FullList var="listCard" cell={pickCell} {...whole} columns={6} gapX={15} gapY={12} empty="" selectEnabled />
      <label var="labNullTip" left={0} right={0} centerY={0} height={30} tone="soft" textAlign="center" />
    </box>
    <box height={80}>
      <Button var="btnLink" label="结缘" centerX={0} y={0} width={230} />
      <Button var="btnUnLink" kind="neutral" label="解除" centerX={0} y={0} width={230} />
    </box>
  </SmallSheet>
);
