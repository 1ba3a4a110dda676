/*
 * Lays out a full-screen overlay with two views in the same place: boxSkin with the figure and its
 * attributes, and boxDow with the list of arts, which starts hidden. Both lie in boxContent, which
 * ends 96 above the bottom edge and so leaves room for the tabs. Children are drawn in order, so
 * the terrace comes first, and the tab bar, back button and title come last, over both views.
 * Parts with a var are read as fields of the page, as the tests do with listDowInfo, while parts
 * inside a cell carry a name; renaming either breaks the code that looks them up.
 */
import { AtFoot, AttrCell, EditorImg, ZhuJueDowInfoCell } from '#classes';
import {
  Button,
  Caption,
  FootSheet,
  FullList,
  NotchBand,
  Overlay,
  RedDot,
  Tabs,
  TitlePlate,
  WordButton,
  whole,
} from '#kit';
import { ArtStars, artFace } from './_art';

/**
 * Height of the sheet at the foot of boxSkin. Its lowest line, labNext, ends at 190 + 32 = 222, so
 * 28 stay free below it; anything added under that line needs a larger value here.
 */
const FOOT = 250;
/** The terrace goes down on taller phones, by this part of what they show more. */
const LOWER = 0.5;

/**
 * One art in listDowInfo. Three cells and two gaps make 3 * 216 + 2 * 15 = 678, just what the
 * margins of 36 leave of 750, so a wider cell needs smaller gaps. Face and stars are centred by
 * their offsets: 53 + 110 + 53 and 43 + 130 + 43 are both 216. The labels state and box_restrict
 * share the line at the foot, so showing both would print one text over the other; box_restrict
 * therefore starts hidden.
 */
const art = (
  <ZhuJueDowInfoCell width={216} height={236} mouseEnabled>
    <picture skin="card" {...whole} />
    {artFace(53, 18, 110)}
    <Caption name="lev" x={53} y={100} width={102} height={26} size="second" textAlign="right" />
    <picture name="lock" skin="lock" x={90} y={52} width={40} height={40} />
    <label name="dowName" x={0} y={136} width={216} height={32} size="name" bold textAlign="center" />
    <ArtStars name="listStar" x={43} y={172} />
    <label name="state" x={0} y={202} width={216} height={26} size="note" tone="soft" textAlign="center" />
    <picture name="restrict" skin="badge" x={150} y={8} width={58} height={30} ground="ink" visible={false}>
      <label {...whole} size="note" bold textAlign="center" text="VIP" />
    </picture>
    <box name="box_restrict" x={0} y={200} width={216} height={28} visible={false}>
      <label name="lbl_restrict" {...whole} size="note" tone="lack" textAlign="center" />
    </box>
    <RedDot quiet name="tip" />
  </ZhuJueDowInfoCell>
);

/**
 * One attribute, its name left of its value. Two rows take 40 + 12 + 40 = 92 and end at 176 in the
 * sheet, above labNext at 190; a third would start at 188 and run into it.
 */
const attr = (
  <AttrCell width={320} height={40}>
    <label name="labName" x={0} y={0} width={120} height={40} tone="soft" />
    <label name="labAttr" x={120} y={0} width={200} height={40} size="name" bold tone="gain" />
  </AttrCell>
);

/** The keeper of the bell on their terrace; what they learn lies on a sheet before it. */
export default (
  <Overlay decoration="地栏" ground="ink" mouseThrough={false} mouseEnabled>
    <label bgColor="#0D2029" {...whole} />
    <box x={0} y={0} width={750} height={1500} mouseThrough>
      <AtFoot share={LOWER} />
      {/* Above it, its own upper lines upside down. */}
      <picture skin="ui/zhujue/keeperTerrace.webp" x={0} y={1} width={750} height={1500} scaleY={-1} />
      <picture skin="ui/zhujue/keeperTerrace.webp" {...whole} />
      <EditorImg var="spBg" {...whole} />
    </box>
    <picture skin="shade-top" x={0} y={0} width={750} height={150} />
    <NotchBand />
    <box var="boxContent" left={0} right={0} top={0} bottom={96} mouseThrough>
      <box var="boxSkin" {...whole} mouseThrough>
        <box var="boxModel" x={375} y={900} width={1} height={1} scaleX={2.5} scaleY={2.5}>
          <AtFoot share={LOWER} />
        </box>
        <label
          var="labSkinName1"
          x={24}
          y={187}
          width={84}
          height={84}
          size="ribbon"
          brush
          outline="dark"
          tone="title"
          textAlign="center"
        />
        <label
          var="labSkinName2"
          x={35}
          y={261}
          width={73}
          height={330}
          size="ribbon"
          brush
          outline="dark"
          tone="title"
          wrap
        />
        <WordButton var="btnSkin" label="装扮" right={20} y={150} width={84} height={84} labelSize="second" />
        <WordButton
          var="btnRelics"
          label="法器"
          right={20}
          y={250}
          width={84}
          height={84}
          labelSize="second"
          dot="imgTipRelics"
        />
        <WordButton var="btnRoleShuXing" label="加成" right={20} y={350} width={84} height={84} labelSize="second" />
        <FootSheet high={FOOT}>
          <label x={40} y={30} width={500} height={36} size="name" bold text="守钟人所学，全体英雄同享" />
          <list var="listSkinAttr" cell={attr} x={40} y={84} width={670} height={130} columns={2} gapX={40} gapY={12} />
          <label var="labNext" x={40} y={190} width={670} height={32} size="second" tone="soft" />
        </FootSheet>
      </box>
      <box var="boxDow" left={0} right={0} top={120} bottom={0} ground="paper" mouseEnabled visible={false}>
        <picture skin="panel" {...whole} />
        <box flow="column" gap={16} left={36} right={36} top={30} bottom={30}>
          <FullList var="listDowInfo" cell={art} columns={3} gapX={15} gapY={14} selectEnabled empty="还没有道法" />
          <box height={80}>
            <Button var="btnArraying" label="上阵道法" centerX={0} width={260} />
          </box>
        </box>
      </box>
    </box>
    <picture skin="tabbar" left={0} right={0} bottom={0} height={102} />
    <Tabs var="tabZhujueType" />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="修行" />
    <Button var="imgDowTip" skin="btn-help" x={660} y={20} />
  </Overlay>
);
