import { PassPanel, Row } from '#kit';

/** The pass of the corridor. */
export default (
  <PassPanel
    list="listCusGoods"
    more={
      <Row var="boxKingRew" x={42} y={360} width={420} height={34} visible={false}>
        <label var="labKingRewName" width={160} />
        <label var="labKingRew" width={240} />
      </Row>
    }
  />
);
