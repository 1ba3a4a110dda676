/*
 * Lays out the main page of the pets. The upper part shows the chosen pet's model, name and stars,
 * the slot for its hero and a column of round buttons; the sheet below holds its skills, the
 * button for raising stars and the list of pets. Parts with a var are the ones a manager fills or
 * listens to, so renaming one breaks the code that uses it.
 */
import { Button, Caption, Dusk, FullList, Help, HeroCell, place, RedDot, whole } from '#kit';
import { PetCell, PetModel, PetStars, petSkill } from './_pet';

/**
 * Top of the lower sheet. It lies just under the pet's box, which ends at 150 + 580 = 730, and the
 * hero slot, which ends at 722. The sheet is tied to the bottom as well, so it takes up any change
 * in the page's height: 496 at a height of 1238.
 */
const SHEET = 742;

interface DoorProps {
  name: string;
  picture: string;
  label: string;
  dot?: string;
  y: number;
}

/**
 * A round button with a picture and a caption. `name` becomes the var of the button and `dot` that
 * of its red dot; without `dot` no red dot is made. The caption is wider than the button and
 * starts at -18, so that its middle, -18 + 60 = 42, is the middle of the 84 wide button.
 */
const Door = ({ dot, label, name, picture, y }: DoorProps) => (
  <Button var={name} skin="btn-round" width={84} height={84} x={650} y={y}>
    <picture skin={`ui/pet/${picture}.png`} {...place(14, 12, 56, 56)} />
    <Caption {...place(-18, 80, 120, 28)} size="second" text={label} />
    {dot && <RedDot var={dot} />}
  </Button>
);

/** The yard of the pets: the chosen one on its mat, the others below. */
export default (
  <box width={750} height={1238} top={0} bottom={0} ground="ink" mouseEnabled>
    <Dusk />
    <picture skin="ui/pet/petYard.webp" {...place(0, 0, 750, 900)} />
    <picture skin="shade-top" {...place(0, 0, 750, 150)} />
    <box name="boxPet" {...place(150, 150, 450, 580)} mouseEnabled>
      <PetModel var="boxPetModel" x={225} y={540} side={400} />
    </box>
    <label
      var="labPetName"
      {...place(30, 126, 62, 190)}
      size="big"
      brush
      tone="title"
      outline="dark"
      textAlign="center"
      wrap
    />
    <PetStars var="listPetStar" x={8} y={324} width={130} />
    <Caption var="labPetState" {...place(8, 322, 116, 30)} tone="gilt" text="未激活" />
    <Button
      var="imgAttr"
      skin="btn-round"
      width={72}
      height={72}
      x={30}
      y={372}
      label="属性"
      labelSize="second"
      labelTone="gilt"
    />
    <box var="boxSetCard" {...place(24, 580, 110, 142)} mouseEnabled>
      <picture skin="cell-empty-dark" {...place(3, 0, 104, 104)} />
      <picture skin="btn-plus" {...place(27, 24, 56, 56)} />
      <Caption var="labWear" {...place(0, 108, 110, 30)} text="佩戴" />
      <HeroCell var="boxCard" side={104} x={3} y={0} visible={false} />
    </box>
    <Door name="btnRelation" y={130} picture="charm_12" label="羁绊" dot="imgTipRel" />
    <Door name="btnChange" y={250} picture="packet_4" label="兑换" />
    <Door name="btnStarMap" y={370} picture="constellation_3" label="星图" dot="imgStarMapTip" />
    <Door name="btnTalent" y={490} picture="scroll_5" label="天赋" />
    <Help var="btnIntro" x={656} y={614} />
    <box left={0} right={0} top={SHEET} bottom={0} ground="paper" mouseEnabled>
      <picture skin="panel" {...whole} />
      <list var="listSkill" cell={petSkill} {...place(34, 26, 440, 124)} columns={4} gapX={6} />
      <Button var="btnUpStar" {...place(494, 42, 220, 80)} label="升星" hint="imgUpStar" />
      <box flow="column" left={34} right={26} top={164} bottom={24}>
        <FullList var="listPet" cell={<PetCell />} columns={6} gapX={11} gapY={14} selectEnabled empty="" />
      </box>
    </box>
  </box>
);
