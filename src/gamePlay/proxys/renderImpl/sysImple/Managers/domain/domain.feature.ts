import { FightRetCus, feature } from '#game';
import type { pbTerritoryChallengeRet } from '#netData';
import { DomainField } from './DomainField';
import { DomainManager } from './DomainManager';

/** Contests: territory (领地) whose cells players take from each other for their yield. */
export default feature({
  managers: { domainManager: DomainManager, domainField: DomainField },
  decoders: { '31.65': FightRetCus<pbTerritoryChallengeRet> },
  redDots: ['DOMAIN', 'DOMAIN_UP', 'DOMAIN_REC', 'DOMAIN_REC_2', 'DOMAIN_REC_3', 'DOMAIN_REC_LIMITED', 'CS_ENTER'],
});
