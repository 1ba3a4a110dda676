import { EditorImg, RoleBox, ViewSwitcher } from '#classes';
import { CampTabs, Cost } from '#kit';
import { Stars } from '#scenes/_stars';
import type { Skin } from '#skins';
import { Above, PAGE, SHEET, Sheet, seat } from './_crystal';

/** The realm resonance: one hero of each camp lends its level and star. */
export default (
  <box width={750} height={PAGE} top={0} bottom={0} ground="ink" mouseThrough>
    <Above>
      <picture skin="ui/shuijing/crystalBowl.webp" x={0} y={548} width={750} height={160} />
      <box var="boxModel" x={375} y={592} width={1} height={1} scaleX={1.7} scaleY={1.7}>
        <RoleBox />
      </box>
      <label
        var="labNone"
        x={125}
        y={330}
        width={500}
        height={60}
        size="head"
        outline="dark"
        textAlign="center"
        text="点此供奉一位英雄"
      />
      <box var="btnClickCard" x={195} y={190} width={360} height={430} mouseEnabled />
    </Above>
    <Cost var="costPlace" x={285} y={124} width={180} />
    <box var="boxHero" x={0} bottom={SHEET + 2} width={750} height={84} mouseThrough>
      <box var="imgCamp" x={140} y={4} width={40} height={40}>
        <ViewSwitcher />
        {['0', '1', '2', '3', '4', '5', '6'].map((camp) => (
          <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} width={40} height={40} />
        ))}
      </box>
      <label var="labHeroName" x={190} y={0} width={170} height={46} size="title" brush outline="dark" />
      <label var="labHeroLev" x={368} y={4} width={100} height={40} size="name" bold outline="dark" />
      <EditorImg var="imgJob" codeUI x={480} y={6} width={36} height={36} />
      <label var="labJob" x={524} y={4} width={110} height={40} size="name" bold outline="dark" />
      <Stars var="listStar" x={260} y={48} />
      <label var="labSteps" x={480} y={50} width={150} height={30} bold outline="dark" />
    </box>
    <Sheet>
      <box flow="row" x={36} y={20} width={678} height={72}>
        <CampTabs var="tabBelong" campsOnly grow />
      </box>
      <list
        var="listState"
        cell={seat}
        columns={5}
        x={56}
        y={112}
        width={650}
        height={300}
        gapX={30}
        gapY={12}
        selectEnabled
      />
    </Sheet>
  </box>
);
