import { FullList, FullPanel, SubTabs } from '#kit';
import { curio } from './_curio';

/** Curios that the hunt can bring. */
export default (
  <FullPanel title="古玩图鉴" coins={[]}>
    <SubTabs var="tabQua" items={['全部', '单格', '竖格', '横格', '方格']} />
    <FullList var="listItem" cell={curio(146)} columns={4} gapX={31} gapY={20} />
  </FullPanel>
);
