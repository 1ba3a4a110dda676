import type { KnifeField } from './KnifeField';
import { MGKnifeNpc } from './MGKnifeNpc';
import type { MGknifeNpcTpl } from './MGknifeNpcTpl';

/** A fighter whose fall wins no pass, but brings much. */
export class MGKnifeBoss extends MGKnifeNpc {
  constructor(tpl: MGknifeNpcTpl, field: KnifeField) {
    super('bossNpc', tpl, field);
  }
}
