import { ResRecoveryBox } from '#classes';
import { Banner, Button, FullList, FullPanel, Row, SubTabs } from '#kit';
import rewardCell from '#scenes/rewardCell';

const missed = (
  <ResRecoveryBox width={678} height={150}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <richText name="name" x={18} y={12} width={200} height={32} />
    <label name="lab0" right={24} y={12} width={150} height={30} size="second" tone="soft" textAlign="center" />
    <list name="listItem" cell={rewardCell} columns={4} gapX={10} x={18} y={50} width={382} height={88} />
    <Button name="btnGet" kind="gold" small right={24} y={56}>
      <hBox name="iconBox" centerX={0} centerY={0} space={6}>
        <picture skin="coin-jade" width={32} height={32} />
        <label name="labPrice" height={32} size="name" bold color="#4B2E1D" />
      </hBox>
      <picture name="imgTip" skin="red-dot" right={-6} top={-6} visible={false} />
    </Button>
    <label
      name="acted"
      right={24}
      y={56}
      width={150}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已找回"
    />
  </ResRecoveryBox>
);

/** Rewards that were missed yesterday. */
export default (
  <FullPanel title="找回" coins={[]} help="btnIntro">
    <Banner art="tide_1011" title="昨日未竟" words="潮水退了，落下的东西还在滩上。" />
    <Row>
      <SubTabs
        var="tabRecoveryType"
        items={[
          { label: '免费一半', dot: 'imgFreeTip' },
          { label: '全部找回', dot: 'imgYbTip' },
        ]}
      />
    </Row>
    <FullList var="listItem" cell={missed} gapY={12} empty="昨天什么也没落下" />
  </FullPanel>
);
