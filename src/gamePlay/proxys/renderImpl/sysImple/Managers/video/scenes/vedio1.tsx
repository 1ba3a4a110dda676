import { FullList, FullPanel, Row } from '#kit';
import { ShareBox, videoCell } from './_parts';

/** The battles that the player has collected. */
export default (
  <FullPanel title="我的收藏" coins={[]}>
    <Row height={32} justify="end" gap={8}>
      <label size="second" tone="soft" text="已收藏" />
      <label var="labCount" width={40} size="second" bold />
    </Row>
    <FullList var="listVideo" cell={videoCell} gapY={12} empty="还没有收藏录像" ink="cat" />
    <ShareBox />
  </FullPanel>
);
