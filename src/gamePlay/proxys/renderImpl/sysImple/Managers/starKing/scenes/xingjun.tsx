import { EditorImg, StarKingIocnBox, StarRow } from '#classes';
import { Button, Cost, Overlay, RedDot, ResultPairs, Row, SubTabs, whole } from '#kit';

const SHEET = 812;

const lord = (
  <StarKingIocnBox width={104} height={132} mouseEnabled>
    <picture skin="cell-empty-dark" x={4} y={2} width={96} height={96} />
    <EditorImg name="imgQua" codeUI x={4} y={2} width={96} height={96} />
    <EditorImg name="imgHead" x={10} y={8} width={84} height={84} />
    <box name="imgEff" x={4} y={2} width={96} height={96} />
    <StarRow name="star" x={8} y={78} height={18} />
    <label
      name="lv"
      x={60}
      y={4}
      width={34}
      height={24}
      size="note"
      bold
      ground="ink"
      outline="dark"
      textAlign="right"
    />
    <EditorImg name="job" codeUI x={8} y={6} width={26} height={26} />
    <picture name="worn" skin="check-on" x={4} y={34} width={30} height={30} />
    <label name="labName" x={-4} y={102} width={112} height={28} size="second" textAlign="center" />
    <picture name="selectBox" skin="cell-selected" x={-4} y={-6} width={112} height={112} visible={false} />
    <RedDot name="dot" right={0} top={0} />
  </StarKingIocnBox>
);

/** Twelve seats among the stars; the chosen lord stands before them. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#101425" {...whole} />
    <picture skin="ui/xingjun/starChart.webp" x={0} y={0} width={750} height={1334} />
    <picture skin="shade-top" x={0} y={0} width={750} height={150} />
    <picture skin="burst" centerX={0} y={86} width={440} height={440} />
    <EditorImg var="imgLord" centerX={0} y={166} width={280} height={280} />
    <label var="labLord" x={40} y={170} width={76} height={330} size="ribbon" brush tone="title" outline="dark" wrap />
    <label var="labJob" left={0} right={0} y={452} height={30} outline="dark" textAlign="center" />
    <label var="labLevel" left={0} right={0} y={484} height={30} bold tone="notice" outline="dark" textAlign="center" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <picture skin="title-label" x={235} y={26} width={280} height={66}>
      <label {...whole} size="title" brush ground="paper" textAlign="center" text="星君阁" />
    </picture>
    <Button
      var="btnSkill"
      skin="btn-round"
      x={612}
      y={170}
      width={112}
      height={112}
      label=""
      labelSize="second"
      labelTone="gilt"
    />
    <Button
      var="btnWear"
      skin="btn-round"
      x={626}
      y={310}
      width={84}
      height={84}
      label="佩戴"
      labelSize="second"
      labelTone="gilt"
    />
    <label var="labWearer" x={566} y={398} width={180} height={28} size="second" outline="dark" textAlign="center" />
    <box left={0} right={0} bottom={0} height={SHEET} ground="paper" mouseEnabled>
      <picture skin="panel" {...whole} />
      <picture skin="wash-foot" left={18} right={18} bottom={18} height={200} />
      <list
        var="listLord"
        cell={lord}
        x={36}
        y={34}
        width={678}
        height={276}
        columns={6}
        gapX={10}
        gapY={12}
        selectEnabled
      />
      <SubTabs
        var="tabStep"
        x={36}
        y={326}
        width={420}
        items={[
          { label: '强化', dot: 'imgTip0' },
          { label: '觉醒', dot: 'imgTip1' },
          { label: '晋升', dot: 'imgTip2' },
        ]}
      />
      <box flow="column" x={36} y={400} width={678} height={262}>
        <ResultPairs heads={['现在', '之后']} empty="归位之后，每强化一级都有赠礼" />
      </box>
      <label var="labNeeds" left={36} right={36} y={664} height={28} size="second" tone="lack" textAlign="center" />
      <Row live x={36} y={712} height={44} gap={8}>
        {[0, 1, 2].map((i) => (
          <Cost var={`cost${i}`} width={146} />
        ))}
      </Row>
      <Button var="btnAct" label="强化" x={494} y={696} width={220} />
    </box>
  </Overlay>
);
