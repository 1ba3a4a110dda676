import { QQHBTaskCell } from '#classes';
import { Button, FullPanel, GoalList, GoalRow, Row } from '#kit';

/** Tasks that put money into a red packet. */
export default (
  <FullPanel title="新春红包" coins={[]}>
    <picture skin="card" width={678} height={150}>
      <picture skin="icon/chest_btnHongbao.png" x={24} y={27} width={96} height={96} />
      <label x={140} y={30} width={240} height={32} tone="soft" text="红包里现有" />
      <label var="labMoney" x={140} y={66} width={240} height={56} size="big" bold tone="notice" />
      <Button var="btnDraw" kind="gold" small right={24} y={39} label="提现" />
    </picture>
    <Row height={72}>
      <label grow size="second" tone="soft" text="满3元可以提现，由平台发到钱包" />
      <Button var="btnLog" kind="mist" small label="红包记录" />
    </Row>
    <GoalList var="listTask" cell={<GoalRow as={QQHBTaskCell} />} />
  </FullPanel>
);
