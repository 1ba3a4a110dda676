import { Button, RaiseSheet, Row, Space } from '#kit';
import { ArtStars } from './_art';

/** The next step of an art. */
export default (
  <RaiseSheet title="道法" label="参悟" repeats>
    <Row height={72}>
      <ArtStars var="boxStars" side={34} />
      <label var="imgManJi" width={120} size="second" bold tone="gain" text="已圆满" />
      <label var="lbl_restrictVip" width={140} size="second" tone="lack" />
      <Space />
      <Button var="btnDetails" kind="neutral" small label="各星详情" width={170} />
    </Row>
  </RaiseSheet>
);
