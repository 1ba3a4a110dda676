import { RankDetailBox } from '#classes';
import { Dialog, FullList } from '#kit';

const player = (
  <RankDetailBox width={470} height={84}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <picture name="imgRank" x={14} y={16} width={52} height={52} />
    <label name="labRank" x={6} width={68} centerY={0} height={40} size="head" bold textAlign="center" />
    <box name="head" x={80} y={6} width={72} height={72} hitArea={[0, 0, 72, 72]}>
      <picture name="imgHead" x={7} y={7} width={58} height={58} />
      <picture skin="avatar-frame" x={0} y={0} width={72} height={72} />
    </box>
    <label name="name" x={166} y={12} width={210} height={32} bold />
    <label name="lev" right={18} y={12} width={80} height={32} size="second" tone="soft" textAlign="right" />
    <label name="time" x={166} y={46} width={290} height={26} size="note" tone="soft" />
  </RankDetailBox>
);

export default (
  <Dialog title="先到的人">
    <box flow="column" width={470} height={560}>
      <FullList var="listRank" cell={player} gapY={8} empty="虚位以待" ink="tea" />
    </box>
  </Dialog>
);
