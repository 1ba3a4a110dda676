import { Card, FullPanel, Row } from '#kit';

export default (
  <FullPanel title="图片" coins={[]}>
    <Card title="九宫格">
      <Row justify="between">
        <picture skin="tip" width={80} height={80} />
        <picture skin="tip" width={180} height={80} />
        <picture skin="tip" width={280} height={80} />
      </Row>
    </Card>
    <Card title="样子">
      <Row justify="between">
        <picture skin="camp-1" />
        <picture skin="camp-1" gray />
        <picture skin="camp-1" alpha={0.4} />
        <picture skin="camp-1" rotation={20} />
        <picture skin="camp-1" scaleX={-1} anchorX={0.5} />
      </Row>
    </Card>
  </FullPanel>
);
