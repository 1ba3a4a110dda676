/*
 * Lays out the sidebar dialog: three numbered steps, the rewards and one button.
 */
import { Actions, Button, Caption, Dialog, Row } from '#kit';
import rewardCell from '#scenes/rewardCell';

/**
 * The number is drawn as a caption in the lamp, beside a text that takes the rest of the row.
 */
const Step = ({ count, text }: { count: number; text: string }) => (
  <Row height={44} gap={14}>
    <picture skin="lamp-hot" width={36} height={36}>
      <Caption left={0} right={0} top={0} bottom={0} size="second" color="#FFFFFF" text={`${count}`} />
    </picture>
    <label grow text={text} />
  </Row>
);

/**
 * The label of btnDone is only a start; SidebarManager sets it by state.
 */
export default (
  <Dialog title="侧栏有礼">
    <Step count={1} text="点「前往侧边栏」" />
    <Step count={2} text="在侧边栏里找到雾泽，点进来" />
    <Step count={3} text="回到这里，领走谢礼" />
    <list var="listRwd" cell={rewardCell} columns={4} gapX={16} height={88} />
    <Actions>
      <Button var="btnDone" label="前往侧边栏" dot="imgTips" />
    </Actions>
  </Dialog>
);
