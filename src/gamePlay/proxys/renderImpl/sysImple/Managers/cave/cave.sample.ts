/*
 * Answers "32.33" for one player, on nests that all players share. Each request first moves the
 * nests on, then goes to the hunt, which either answers for itself and gives 0 or gives a code
 * that is sent back here as a refusal.
 */
import { sample } from '#sample';
import { pbMonsterNestOperate_eErrorCode as Code } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/pbMonsterNestOperate_eErrorCode';
import { eOperate } from './nestRules';
import { NestGround } from './nests/NestGround';
import { NestHunt } from './nests/NestHunt';

/** Beasts that players find, share and fight together. Robots help, and find some of their own. */
export default sample((player) => {
  const ground = new NestGround(player);
  const hunt = new NestHunt(player, ground);
  return {
    opensWith: 219, // 妖兽巢
    login: () => {
      ground.goOn();
      hunt.answer(eOperate.Login);
    },
    newDay: () => {
      // The counts start anew before the answer, which tells how many fights and free searches are
      // left.
      hunt.startDay();
      hunt.answer(eOperate.Login);
    },
    passes: () => ground.goOn(),
    '32.33': ({ bossid, bossonlyid, commonval, fighttype, operate, realm }) => {
      // A beast whose time is up must be gone before nestOf looks for it.
      ground.goOn();
      const nest = ground.nestOf(bossonlyid);
      const refusal = (): number => {
        if (operate === eOperate.FindBoss) return hunt.find(bossid, realm);
        if (operate === eOperate.Fight) return hunt.fight(nest, fighttype);
        if (operate === eOperate.ShareBoss) return hunt.share(nest, Number(commonval));
        if (operate === eOperate.SeeBoss && !nest) return Code.ERR_NoBoss;
        hunt.answer(operate, nest && operate === eOperate.SeeBoss ? hunt.see(nest) : {});
        return 0;
      };
      const ret = refusal();
      if (ret) hunt.refuse(operate, ret);
    },
  };
});
