import { PassPanel, Row } from '#kit';

/** The pass of the lucky beast. */
export default (
  <PassPanel
    list="listCusGoods"
    title="福瑞战令"
    more={
      <Row var="boxKingRew" x={42} y={360} width={420} height={34} gap={8} ground="ink">
        <label var="labKingRewName" width={160} outline="dark" />
        <label var="labKingRew" width={240} bold tone="notice" outline="dark" />
      </Row>
    }
  />
);
