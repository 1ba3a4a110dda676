import { feature } from '#game';
import { ClanSecretField } from './ClanSecretField';
import { ClanSecretManager } from './ClanSecretManager';
import { ClanSecretRank } from './ClanSecretRank';

/** Guild: the secret realm (宗门秘境), where officers wake a boss that all members hunt for a day. */
export default feature({
  managers: { clanSecret: ClanSecretManager, clanSecretRank: ClanSecretRank, clanSecretField: ClanSecretField },
});
