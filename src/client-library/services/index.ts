import { cdaServices } from './cda';
import { solrServices } from './solr';
import { tovoServices } from './tovo';

/** Every call to a server, by API, family and name: `services.tovo.profile.getProfile`. */
export const services = { cda: cdaServices, tovo: tovoServices, solr: solrServices };
