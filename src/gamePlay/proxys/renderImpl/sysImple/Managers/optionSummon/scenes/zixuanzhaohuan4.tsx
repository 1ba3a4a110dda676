/*
 * Lays out the panel in which a hero is chosen: one cell is described here and handed to
 * HeroPicker, which repeats it in listFmt. The camp pictures share one place, each under a name
 * made of its number with and without `_1`, and the selection frame starts hidden.
 */
import { EditorImg, OptionBagCell, ViewSwitcher } from '#classes';
import { HeroPicker, ItemBox, place, whole } from '#kit';
import type { Skin } from '#skins';

const hero = (
  <OptionBagCell width={126} height={204}>
    <picture skin="card-dark" {...place(0, 0, 126, 174)} />
    <EditorImg name="imgCard" {...place(3, 3, 120, 168)} />
    <ItemBox name="ctn" side={8} visible={false} />
    <box name="boxCamp" {...place(2, 2, 36, 36)}>
      <ViewSwitcher />
      {['0', '1', '2', '3', '4', '5', '6'].map((camp) => (
        <picture name={`${camp}|${camp}_1`} skin={`camp-${camp}` as Skin} {...whole} />
      ))}
    </box>
    <picture name="imgJob" {...place(90, 136, 34, 34)} />
    <picture name="selectBox" skin="cell-selected" {...place(-8, -8, 142, 190)} visible={false} />
    <label name="labName" {...place(-4, 174, 134, 28)} size="second" textAlign="center" />
  </OptionBagCell>
);

export default <HeroPicker tabs="tabType" list="listFmt" cell={hero} note="鸣钟满次，必定等到这位英雄。" />;
