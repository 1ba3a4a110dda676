import { ChargeTabCell, EditorImg } from '#classes';
import { Page, RedDot } from '#kit';
import { tones } from '#kit/style';
import { Day } from './_day';

const colours = `${tones.paper.soft},${tones.paper.soft},${tones.ink.normal}`;

const tab = (
  <ChargeTabCell width={217} height={72}>
    <button
      name="btn"
      skin="subtab"
      width={217}
      height={72}
      label="充值好礼"
      labelSize="body"
      labelColors={colours}
      mouseEnabled={false}
    />
    <RedDot name="tip" />
  </ChargeTabCell>
);

export default (
  <Page gap={14}>
    <box height={230} ground="ink">
      <picture skin="card-dark" left={0} right={0} top={10} bottom={0} />
      <picture skin="burst" x={400} y={-10} width={250} height={250} alpha={0.6} />
      <EditorImg var="imgRes" x={446} y={0} width={164} height={230} />
      <label x={30} y={22} width={380} height={70} size="ribbon" brush tone="title" text="七日好礼" />
      <label x={32} y={98} width={370} height={30} size="second" tone="soft" text="付一次，礼物连来七天。" />
      <picture skin="card-parchment" x={28} y={138} width={350} height={76} ground="paper">
        <hBox x={24} y={24} height={32} space={12}>
          <label var="moneyTip" height={32} tone="soft" />
          <label var="money" height={32} size="name" bold>
            <box var="bthMoney" left={0} right={0} top={-20} bottom={-20} mouseEnabled />
          </label>
        </hBox>
      </picture>
    </box>
    <list var="listTab" height={72} scroll="horizontal" gapX={14} selectEnabled cell={tab} />
    <list var="listRwds" height={374} columns={3} gapX={13} gapY={14} cell={<Day width={217} />} />
    <Day
      var="itemBox"
      width={678}
      count={3}
      fields={{ lblDay: 'lblDay1', rwds: 'rwds1', boxBth: 'boxBth1', gotted: 'imgGot1' }}
    />
  </Page>
);
