/*
 * Lays out one sheet for two choices: listCard with heroes and listPet with pets fill the same
 * box, so they lie on top of each other and whoever opens the sheet has to show the right one.
 * Below are the name, attributes and skills of the chosen entry, then the buttons. The title is
 * empty here and has to be set on opening.
 */
import { PetAttrCell } from '#classes';
import { Button, FullList, HeroCell, place, Row, SmallSheet, whole } from '#kit';
import { PetCell, petSkill } from './_pet';

/**
 * Sized to fit listAttr exactly: two columns make 2 × 310 + 12 = 632 and two rows make 2 × 36 + 2
 * = 74, so four attributes fit.
 */
const attr = (
  <PetAttrCell width={310} height={36}>
    <label name="labName" {...place(0, 3, 80, 30)} tone="soft" />
    <label name="labAttr" {...place(84, 3, 110, 30)} bold tone="gain" />
    <label name="labPercentage" {...place(198, 3, 110, 30)} size="second" tone="soft" />
  </PetAttrCell>
);

/** A hero for a pet, or a pet for a hero. */
export default (
  <SmallSheet live title="" height={880}>
    <box grow>
      <FullList
        var="listCard"
        cell={
          <HeroCell>
            <picture name="selectBox" skin="cell-selected" {...place(-8, -8, 142, 142)} visible={false} />
          </HeroCell>
        }
        {...whole}
        columns={5}
        gapX={10}
        gapY={12}
        selectEnabled
      />
      <FullList var="listPet" cell={<PetCell />} {...whole} columns={6} gapX={10} gapY={14} selectEnabled />
    </box>
    <picture skin="card" width={678} height={130}>
      <label var="labTip" {...whole} tone="soft" textAlign="center" />
      <label var="labName" {...place(24, 12, 630, 32)} size="name" bold />
      <list var="listAttr" cell={attr} {...place(24, 48, 632, 74)} columns={2} gapX={12} gapY={2} />
    </picture>
    <list var="listSkill" cell={petSkill} height={124} columns={4} gapX={40} />
    <box height={80}>
      <Row live centerX={0} y={0} gap={30}>
        <Button var="btnOff" kind="neutral" label="卸下" />
        <Button var="btnSure" label="佩戴" />
      </Row>
    </box>
  </SmallSheet>
);
