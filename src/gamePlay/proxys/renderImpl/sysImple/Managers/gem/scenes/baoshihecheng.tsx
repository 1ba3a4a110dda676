import { GemOperBox } from '#classes';
import { Actions, Button, Cost, ForgePage, FullList, Help, SubTabs, WordButton } from '#kit';
import { gemPick } from './_gemPick';

const large = { width: 76, height: 76 } as const;

export default (
  <ForgePage
    above={[
      <Help var="btnIntro" right={14} y={14} />,
      <WordButton var="btnMelt" label="分解" x={14} y={560} {...large} />,
      <WordButton var="btnRecast" label="重铸" x={14} y={648} {...large} />,
      <WordButton var="btnShop" label={'宝石\n商城'} right={14} y={648} {...large} />,
    ]}
  >
    <SubTabs
      var="tabSlot"
      gap={7}
      items={['武器', '衣服', '鞋子', '帽子'].map((label, i) => ({ label, hint: `imgTip${i}` }))}
    />
    <FullList var="listGem" cell={gemPick(GemOperBox, 92)} columns={7} gapX={5} gapY={4} empty="这里还没有宝石" />
    <box height={44}>
      <label
        var="labCost"
        left={0}
        right={0}
        top={8}
        height={30}
        tone="soft"
        textAlign="center"
        text="放入宝石后显示费用"
      />
      <Cost var="boxCost" centerX={0} width={220} visible={false} />
    </box>
    <Actions>
      <Button var="btnCom" kind="neutral" label="一键合成" dot="imgTipCom" />
      <Button var="btnUpAuto" label="一键放入" />
    </Actions>
  </ForgePage>
);
