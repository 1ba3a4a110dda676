import { ButtonGradient, Gradient } from '#classes';
import { Card, FullPanel, Row } from '#kit';

const gold = '#fff5c2,#dec580,#ad4800';

export default (
  <FullPanel title="渐变字" coins={[]}>
    <Card title="Gradient">
      <Row height={90} justify="between">
        <label size="big" brush text="云海听雨" outline="dark" width={260}>
          <Gradient _direction="纵向" _colors={gold} />
        </label>
        <label size="big" brush text="雾中渡口" outline="dark" width={260}>
          <Gradient _direction="横向" _colors={gold} />
        </label>
      </Row>
    </Card>
    <Card title="按下变色：ButtonGradient">
      <Row height={90} justify="center">
        <button var="btnStart" skin="btn-mist" label="开始" labelSize="head" labelOutline="dark">
          <ButtonGradient _colors={gold} _downColors="#3bbf98,#edeef0" />
        </button>
      </Row>
    </Card>
  </FullPanel>
);
