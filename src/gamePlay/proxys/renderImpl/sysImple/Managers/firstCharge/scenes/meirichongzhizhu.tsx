import { TabNav } from '#classes';
import { Banner, Page, RedDot } from '#kit';
import { tones } from '#kit/style';

const colours = `${tones.paper.soft},${tones.paper.soft},${tones.ink.normal}`;

export default (
  <Page gap={14}>
    <box height={208}>
      <Banner var="imgDayRecharge" art="hoard" title="今日充值" words="今天充一点，礼物今天到。" free />
      <Banner var="imgAggregateCharge" art="lanterns" title="累日充值" words="一天一盏灯，点满了有大礼。" free />
    </box>
    <panel var="x_panel" width={620} height={72} scroll="horizontal">
      <TabNav var="tabReward" x={0} y={0} width={620} height={72} space={8}>
        <button name="item0" skin="subtab" width={200} height={72} label="" labelSize="body" labelColors={colours}>
          <RedDot name="dot" right={4} top={4} />
        </button>
      </TabNav>
    </panel>
    <box var="boxRecharge" grow />
  </Page>
);
