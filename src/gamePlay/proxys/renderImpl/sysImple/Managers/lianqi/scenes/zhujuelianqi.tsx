import { LianQiBox } from '#classes';
import { Button, FullList, Row, Space, TierRow, whole } from '#kit';
import { artifactCell } from './_artifact';

const suit = [
  <label name="labSuit" width={170} size="name" bold />,
  <label name="labSuitLv" width={170} size="second" tone="soft" />,
  <Space />,
  <Button name="btnSuit" kind="neutral" small label="套装" width={140} />,
];

/** The artifacts, grade below grade. */
export default (
  <box width={750} height={1238} top={0} bottom={0} mouseThrough>
    <Button var="btnTip" skin="btn-help" x={660} y={20} />
    <box left={0} right={0} top={120} bottom={0} mouseEnabled>
      <picture skin="panel" {...whole} />
      <box flow="column" gap={16} left={36} right={36} top={30} bottom={30}>
        <FullList
          var="x_list"
          cell={<TierRow as={LianQiBox} cell={artifactCell} foot={suit} />}
          gapY={0}
          empty="还没有神器"
        />
        <Row justify="center" height={80}>
          <Button var="btnDetails" kind="neutral" label="加成一览" width={240} />
        </Row>
      </box>
    </box>
  </box>
);
