import { RiseTabBox, RiseTaskBox, RiseTierBox } from '#classes';
import { Button, FullList, ItemBox, Lead, Page, RedDot, SubTabs, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const WIDTH = 678;
const TIERS = 5;
const PITCH = WIDTH / TIERS;

const tier = (
  <RiseTierBox width={PITCH} height={128}>
    <ItemBox name="ctn" side={92} anchorX={0.5} anchorY={0.5} x={(PITCH - 92) / 2} y={4} />
    <RedDot name="imgTipRwd" right={16} top={0} />
    <label name="labCnt" left={0} right={0} y={100} height={28} size="second" bold textAlign="center" />
  </RiseTierBox>
);

const day = (
  <RiseTabBox width={82} height={96} mouseEnabled>
    <picture skin="card" {...whole} />
    <picture name="selectBox" skin="cell-selected" x={-4} y={-4} width={90} height={104} visible={false} />
    <label left={0} right={0} y={10} height={26} size="note" tone="soft" textAlign="center" text="第　日" />
    <label name="day" left={0} right={0} y={36} height={48} size="title" bold textAlign="center" />
    <RedDot name="imgTip" />
  </RiseTabBox>
);

const task = (
  <RiseTaskBox width={WIDTH} height={144}>
    <picture skin="row" {...whole} />
    <label name="labDesc" x={22} y={12} width={470} height={32} size="name" bold />
    <label name="boxProgress" x={300} y={14} width={140} height={30} bold tone="notice" />
    <list name="listItem" cell={rewardCell} columns={4} gapX={10} x={20} y={48} width={390} height={88} />
    <Button name="btnGet" kind="gold" small right={24} y={36}>
      <picture skin="red-dot" right={-6} top={-6} />
    </Button>
    <Button name="btnBuy" kind="neutral" small right={24} y={36}>
      <picture skin="coin-jade" x={12} y={18} width={36} height={36} />
    </Button>
    <Button name="btnGoto" kind="mist" small right={24} y={36} label="前往" />
    <label name="btnHasGet" right={24} y={36} width={150} height={72} size="name" tone="off" textAlign="center" />
  </RiseTaskBox>
);

/** Tasks by days, and gifts for the points that they bring. */
export default (
  <Page gap={12}>
    <box height={36}>
      <Lead x={0} y={0} height={36} tone="soft" text="还剩" />
      <label var="labTickAct" x={56} y={0} width={260} height={36} bold tone="notice" />
      <label var="labProRwd" right={0} y={0} width={200} height={36} bold textAlign="right" />
    </box>
    <box height={160}>
      <list var="listRwd" x={0} y={0} width={WIDTH} height={128} columns={TIERS} gapX={0} cell={tier} />
      <progressBar var="proRwd" skin="progress-gold" x={0} y={136} width={WIDTH - PITCH / 2} height={16} />
    </box>
    <box height={96}>
      <Button var="btnLast" skin="btn-arrow" x={-20} y={28} width={32} height={40} rotation={180} />
      <list var="listDay" x={20} y={0} width={638} height={96} columns={7} gapX={10} selectEnabled cell={day} />
      <Button var="btnNext" skin="btn-arrow" x={666} y={28} width={32} height={40} />
    </box>
    <SubTabs
      var="tabType"
      items={[
        { label: '今日', dot: 'imgTipTab0' },
        { label: '修行', dot: 'imgTipTab1' },
        { label: '闯关', dot: 'imgTipTab2' },
        { label: '路边铺', dot: 'imgTipTab3' },
      ]}
    />
    <FullList var="listTask" cell={task} gapY={12} />
  </Page>
);
