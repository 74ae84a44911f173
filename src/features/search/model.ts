import { domain, flag, text } from '../../runtime/objects';

export class GlobalSearch extends domain('Main.GlobalSearch') {
  keyword = text;
  ShowResult = flag;
  IsGlobalSearch = text;
}
