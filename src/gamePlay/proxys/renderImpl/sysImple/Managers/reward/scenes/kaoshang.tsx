import { PassPanel, Row } from '#kit';

export default (
  <PassPanel
    list="listCusGoods"
    more={
      <Row var="boxKingRew" x={42} y={360} width={420} height={34} gap={8} ground="ink">
        <label var="labKingRewName" width={160} outline="dark" />
        <label var="labKingRew" width={240} bold tone="notice" outline="dark" />
      </Row>
    }
  />
);
