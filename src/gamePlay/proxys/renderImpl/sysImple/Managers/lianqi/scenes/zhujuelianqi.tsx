import { EditorImg, LianQiBox, LianQiShelfCell } from '#classes';
import { Button, Caption, FullList, place, RedDot, RoundButton, whole } from '#kit';

const SCENE = 600;

/** An artifact on its shelf. */
const artifact = (
  <LianQiShelfCell width={142} height={152} mouseEnabled ground="ink">
    <picture name="selectBox" skin="ui/stars/starNext.webp" {...place(-1, -14, 144, 144)} visible={false} alpha={0.5} />
    <EditorImg name="ctn" {...place(23, 12, 96, 96)} />
    <Caption name="level" {...place(94, 4, 46, 28)} size="second" />
    <Caption name="name" {...place(0, 121, 142, 30)} size="second" />
    <RedDot quiet name="imgTip" right={12} top={4} />
  </LianQiShelfCell>
);

/** What makes a set: a shelf with its name, and below it what the set gives or waits for. */
const shelf = (
  <LianQiBox width={690} height={204}>
    <picture name="imgOpen" skin="ui/role/artifactShelf.webp" {...place(0, 0, 690, 156)} />
    <picture name="imgShut" skin="ui/role/artifactShelfShut.webp" {...place(0, 0, 690, 156)} />
    <label
      name="labSuit"
      {...place(14, 16, 84, 92)}
      size="title"
      brush
      ground="ink"
      tone="title"
      outline="dark"
      textAlign="center"
      wrap
    />
    <list name="list" cell={artifact} {...place(104, 0, 580, 152)} columns={4} gapX={2} />
    <label name="labSuitLv" {...place(14, 160, 380, 32)} size="second" bold />
    <Button name="btnSuit" kind="mist" small {...place(560, 158, 126, 44)} label="套装" />
    <progressBar name="prgLock" skin="progress" {...place(440, 164, 240, 24)} value={0}>
      <Caption name="labNum" {...place(0, -3, 240, 30)} size="note" />
    </progressBar>
  </LianQiBox>
);

/** The artifacts: the chosen one floats over the hearth, the others stand on their shelves. */
export default (
  <box width={750} height={1238} top={0} bottom={0} mouseThrough ground="ink">
    <label bgColor="#14224A" left={0} right={0} top={0} height={SCENE} />
    <picture skin="ui/role/artifactShed.webp" {...place(0, 0, 750, 640)} />
    <picture skin="shade-top" left={0} right={0} top={0} height={130} mouseEnabled={false} />
    <EditorImg var="imgMist" {...place(255, 170, 240, 240)} gray alpha={0.5} visible={false} />
    <EditorImg var="imgThing" {...place(255, 170, 240, 240)} />
    <label
      var="labThing"
      {...place(56, 176, 90, 250)}
      size="ribbon"
      brush
      tone="title"
      outline="dark"
      textAlign="center"
      wrap
    />
    <Caption var="labLevel" {...place(40, 430, 122, 32)} />
    <label var="labFor" {...place(24, 508, 300, 30)} size="second" bold outline="dark" />
    <label var="labGain" {...place(24, 540, 440, 36)} size="name" bold outline="dark" tone="gain" />
    <Button var="btnForge" {...place(510, 508, 220, 80)} label="炼制" hint="imgForgeTip" />
    <RoundButton var="btnDetails" picture="nav-role" label="加成" x={640} y={130} />
    <Button var="btnTip" skin="btn-help" x={660} y={20} />
    <box left={0} right={0} top={SCENE} bottom={0} mouseEnabled ground="paper">
      <picture skin="panel" {...whole} />
      <box flow="column" left={30} right={30} top={24} bottom={24}>
        <FullList var="x_list" cell={shelf} gapY={4} empty="还没有神器" />
      </box>
    </box>
  </box>
);
