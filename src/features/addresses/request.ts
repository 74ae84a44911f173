import { setting } from '../../runtime';
import { MF_Tolvar_REST_Token } from './model';

/** A request to the address service, letter by letter as it knows them: each member has a line of its own. */
async function requestWith(input: Record<string, string | undefined>, colon: ':' | ': ') {
  const Token = await MF_Tolvar_REST_Token();
  const text = (value = '') => JSON.stringify(value);
  const members = Object.entries({ ...input, userid: '', sessionid: '' }).map(([name, value]) => `\t\t"${name}"${colon}${text(value)}`);
  return `{
\t"InputJson": {
${members.join(',\n')}
\t\t},
\t"Token": ${text(Token)},
\t"Remarks": ${text(setting('CommonModule.Tolvar_Zef_Remark'))}
}`;
}

export const searchRequest = (searchtext: string | undefined, lang: 'E' | 'A', currentlocation: string) =>
  requestWith({ searchtext, lang, currentlocation, distancetype: 'KM', level: '1' }, ': ');

/** What a place is known by, wherever it was found. */
export interface Known {
  Featureclass_id?: string;
  Dgis_id?: string;
}
export const detailsRequest = ({ Featureclass_id, Dgis_id }: Known) =>
  requestWith({ featureclass_id: Featureclass_id, dgis_id: Dgis_id }, ':');
