import { CampTabs, FullList, FullPanel, Row, SubTabs } from '#kit';
import { curio } from './_curio';

/** Curios in the bag. */
export default (
  <FullPanel title="古玩行囊" coins={[]}>
    <Row height={36} gap={10}>
      <label width={120} tone="soft" text="古玩数量" />
      <label var="labCount" grow bold tone="notice" />
    </Row>
    <SubTabs var="tabQua" items={['全部', '方格', '竖格', '横格', '单格']} />
    <SubTabs var="tabJob" items={['全部', '武修', '术修', '护卫', '灵医']} />
    <CampTabs var="tabCamp" />
    <FullList var="listItem" cell={curio()} columns={5} gapX={36} gapY={16} empty="没有闲着的古玩" />
  </FullPanel>
);
