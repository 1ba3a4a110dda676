import { CoinIcon, CsModelBox, EditorImg, PreviewRwdBox } from '#classes';
import { Button, Caption, Door, FullPanel, PreviewItem } from '#kit';

const opponent = (
  <CsModelBox width={217} height={430} ground="ink">
    <picture skin="card-dark" left={0} right={0} top={0} bottom={0} />
    <picture name="card" x={4} y={10} width={209} height={293} />
    <picture skin="shade-foot" x={3} y={196} width={211} height={130} />
    <picture name="title" centerX={0} y={10} width={150} height={34} />
    <Caption name="name" left={4} right={4} y={222} height={32} />
    <box name="pt" x={20} y={254} width={180} height={28}>
      <label name="pt" left={0} right={0} height={28} size="second" tone="soft" textAlign="center" />
    </box>
    <label x={30} y={284} width={50} height={32} size="second" tone="soft" text="战力" />
    <label name="cp" x={84} y={284} width={126} height={32} size="name" bold tone="notice" />
    <hBox name="cost" centerX={0} y={318} height={30} space={6}>
      <picture name="icon" skin="coin-jade" width={30} height={30}>
        <CoinIcon _tip={false} />
      </picture>
      <label height={30} bold text="1" />
    </hBox>
    <Button name="chlg" kind="gold" small x={33} y={348} label="挑战" />
    <Button name="chlg2" kind="neutral" small x={33} y={348} label="免费挑战" />
  </CsModelBox>
);

const box = (
  <PreviewRwdBox width={154} height={100}>
    <EditorImg name="btn" x={92} y={0} width={64} height={64} hitArea={[-8, -8, 80, 100]} mouseEnabled />
    <picture name="tip" skin="red-dot" x={140} y={-8} visible={false} />
    <picture name="gotted" skin="check-on" x={106} y={14} width={36} height={36} visible={false} />
    <label name="num" x={74} y={74} width={100} height={24} size="note" tone="soft" textAlign="center" />
    <picture name="preview" skin="card-parchment" x={-40} y={-124} width={300} height={116} visible={false}>
      <list name="rwds" x={18} y={18} width={260} height={80} columns={3} gapX={26} cell={<PreviewItem />} />
    </picture>
  </PreviewRwdBox>
);

const soft = { height: 32, tone: 'soft' } as const;

export default (
  <FullPanel title="跨泽擂台" coins={['gold', 'jade']} help="btnTip" gap={16} spread>
    <picture skin="ui/banner/banner_drums_3005.webp" width={678} height={208} ground="ink">
      <label x={28} y={26} width={60} {...soft} text="名次" />
      <label var="labPos" x={94} y={18} width={220} height={50} size="head" bold outline="dark" />
      <label x={28} y={78} width={60} {...soft} text="积分" />
      <label var="labPoint" x={94} y={76} width={200} height={36} size="name" bold tone="notice" outline="dark" />
      <picture skin="pill" x={22} y={142} width={318} height={44}>
        <label var="labTimeDesc" x={12} y={6} width={166} {...soft} />
        <label var="labTime" x={180} y={6} width={126} height={32} bold textAlign="right" />
      </picture>
    </picture>
    <list var="listModel" width={678} height={430} columns={3} gapX={13} cell={opponent} />
    <box height={76} mouseThrough>
      <label
        x={0}
        width={420}
        centerY={0}
        height={32}
        size="second"
        tone="soft"
        text="攻擂三队，两胜为赢；守擂的阵容可以藏起来"
      />
      <Button var="btnRefresh" kind="neutral" small right={0} y={2} label="换一批" />
    </box>
    <box height={112} mouseThrough>
      <label var="labNum" x={0} y={0} width={100} height={28} bold />
      <label x={0} y={28} width={110} height={24} size="note" tone="soft" text="今日场次" />
      <progressBar var="proRwd" skin="progress-gold" x={0} y={56} width={618} height={20} value={0} />
      <list var="listRwd" x={0} y={0} width={618} height={100} columns={4} gapX={0} cell={box} />
    </box>
    <box height={112} mouseThrough>
      <Door var="btnFormat" x={30} mark="mark-defence" label="守擂" />
      <Door var="btnRank" x={162} mark="mark-rank" label="榜单" />
      <Door var="btnThumb" x={294} mark="mark-thumb" label="点赞" dot="imgTipThumb" />
      <Door var="btnRecord" x={426} mark="mark-record" label="战报" dot="imgTipRecord" />
      <Door var="btnShop" x={558} mark="nav-shop" label="商店" />
    </box>
    <box free x={34} y={-86} width={214} height={48} ground="ink">
      <picture skin="pill" left={0} right={0} top={0} bottom={0} />
      <EditorImg var="imgIcon" x={4} y={4} width={40} height={40} mouseEnabled />
      <label var="labCost" left={50} right={40} centerY={0} bold />
      <box var="btnGetItem" right={0} y={-12} width={72} height={72} mouseEnabled>
        <label right={12} width={24} centerY={-1} size="head" bold tone="gain" text="+" />
      </box>
    </box>
  </FullPanel>
);
