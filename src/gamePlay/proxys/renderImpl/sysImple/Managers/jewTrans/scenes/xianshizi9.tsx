import { Exchange } from '#kit';
import { change } from './_change';
import { waiting } from './_waiting';

/** The level of one treasure for another. */
export default (
  <Exchange from="旧异宝" to="新异宝" facts={waiting} words="旧异宝的等级全部传给新的一件，自己从头来过。">
    {change('传功', '选异宝')}
    <label var="labCopies" x={0} y={10} width={250} height={30} size="second" />
  </Exchange>
);
