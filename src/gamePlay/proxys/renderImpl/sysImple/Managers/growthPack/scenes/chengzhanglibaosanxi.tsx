import { ChainedPackCell } from '#classes';
import { Button, EventPage, FullList, PackRow, Row } from '#kit';
import { gaps } from '#kit/style';

/** Packs for growing heroes. */
export default (
  <EventPage>
    <Row height={72}>
      <label var="labDesc" grow height={32} size="second" tone="soft" />
      <Button var="btn_strategy" kind="mist" small label="阵容推荐" />
    </Row>
    <FullList var="listGift" cell={<PackRow as={ChainedPackCell} />} gapY={gaps.rows} empty="礼包都已买下" />
  </EventPage>
);
