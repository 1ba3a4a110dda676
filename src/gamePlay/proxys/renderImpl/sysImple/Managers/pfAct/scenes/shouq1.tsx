import { QQHBTaskCell } from '#classes';
import { Banner, Button, FullPanel, GoalList, GoalRow } from '#kit';

/** Tasks that put money into a red packet. */
export default (
  <FullPanel title="新春红包" coins={[]}>
    <Banner art="snowfall">
      <label x={28} y={16} width={240} height={32} size="second" tone="soft" text="红包里现有" />
      <label var="labMoney" x={26} y={44} width={240} height={60} size="big" bold tone="notice" />
      <Button var="btnDraw" kind="gold" small x={26} y={116} label="提现" />
      <Button var="btnLog" kind="mist" small x={192} y={116} label="红包记录" />
    </Banner>
    <label height={28} size="second" tone="soft" textAlign="center" text="满3元可以提现，由平台发到钱包" />
    <GoalList var="listTask" cell={<GoalRow as={QQHBTaskCell} />} />
  </FullPanel>
);
