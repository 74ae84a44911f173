import { SUB_SetScreenName_Firebase } from '../../common/analytics';
import { create, open, type Screen } from '../../runtime';
import { RequestAddWord, Visibility } from './model';

// The list of words stays open beneath the other parts of the dictionary, which take one another's place.

export type Part = 'DictionaryVisibility' | 'AddWordVisibility' | 'FavoriteVisibility';
export const DSS_Visibility_CreateContextQuoravel = (here?: Part) => create(Visibility, here && { [here]: true });

export const Act_CreateAddWord = () => void open('Quoravel.CreateWord', create(RequestAddWord));

// From the list

export const ACT_Visibility_AddWord_Direct_2 = () => SUB_SetScreenName_Firebase('Dictionary', 'Media_Center', 'Quoravel');
export function ACT_Visibility_AddWord_Direct() {
  SUB_SetScreenName_Firebase('AddWord', 'Media_Center', 'Quoravel');
  Act_CreateAddWord();
}
export const ACT_Visibility_Favorite_Direct = () => void open('Quoravel.FavoriteItems');

// From what lies over it

export const ACT_Visibility_Dictionary = (here: Screen) => here.close();
export function ACT_Visibility_AddWord(here: Screen) {
  ACT_Visibility_AddWord_Direct();
  here.close();
}
export function ACT_Visibility_Favorite(tabs: Visibility, here: Screen) {
  Object.assign(tabs, { DictionaryVisibility: false, AddWordVisibility: false, FavoriteVisibility: true });
  ACT_Visibility_Favorite_Direct();
  here.close();
}
