/*
 * Lets a person type or scan an address, lists the hits and, below them, the places opened before.
 * One TolvarSearch object carries the state: the search line edits TolvarNo, ACT_SearchTolvarPlace
 * gets the whole object, and ShowDetails decides whether Found is drawn. Found chains two sources,
 * the answer and then its hits, while OpenedBefore has a source of its own and stands there with
 * or without a search. In both lists the row opens the place and the star inside it adds a
 * favourite.
 */
import type { ReactNode } from 'react';
import { IconButton, part, useNew, useSource } from '../../kit';
import { Card, EmptyState, Entries, Page } from '../../layouts';
import { SearchLine } from '../../layouts/SearchLine';
import { open } from '../../runtime';
import { AddressRow, Star, StarOfHit } from './AddressRow';
import { ACT_AddToFavorites, ACT_AddToFavoritesFromSearchHistory } from './favourites';
import { ACT_GetHistory, ACT_SearchFromHistory } from './history';
import type { TolvarSearch } from './model';
import { ACT_GetSmartSerachResopnse, ACT_SearchTolvarPlace, ACT_SmartSearch, ACT_SmartSearchResult } from './search';

interface Props {
  of: TolvarSearch;
  /** Another way to the place. */
  next?: ReactNode;
}

/** Finds buildings and places by number, name or address; below stands what was opened before. */
export const AddressSearch = part(({ of: search, next }: Props) => (
  <Page title={['Tolvar Search', 'بحث Tolvar']} next={next}>
    <SearchLine
      of={search}
      at="TolvarNo"
      autoFocus={!search.TolvarNo}
      label={['Number, name or address', 'الرقم أو الاسم أو العنوان']}
      placeholder={['Number or name', 'الرقم أو الاسم']}
      wrong={search.HasError && !search.TolvarNo && ['Please enter a number, a name or an address.', 'يرجى إدخال رقم أو اسم أو عنوان.']}
      find={() => ACT_SearchTolvarPlace(search)}
    >
      <IconButton icon="scan-qr-code" label={['Scan the plate', 'مسح لوحة العنوان']} run={() => open('Tolvar.TolvarScanner')} />
    </SearchLine>
    {search.ShowDetails && <Found of={search} />}
    <OpenedBefore />
  </Page>
));

const Found = part(({ of: search }: { of: TolvarSearch }) => {
  // Trimmed, so that a text of blanks counts as none and the title falls back to the plain
  // “Nothing found”.
  const words = useNew(() => search.TolvarNo?.trim());
  const found = useSource(ACT_SmartSearch, search);
  const hits = useSource(ACT_GetSmartSerachResopnse, found);
  // Only an answer that says it is empty brings this picture. While found is undefined the card
  // below is drawn instead, and its empty={null} claims nothing too early.
  if (found?.IsExp) {
    return (
      <EmptyState
        picture="Nothing_found"
        title={words ? [`Nothing found for “${words}”`, `لا توجد نتائج عن «${words}»`] : ['Nothing found', 'لا توجد نتائج']}
        text={[
          'Try the number on the plate, or the street and the community.',
          'جرّب الرقم المكتوب على لوحة المبنى، أو اسم الشارع والمنطقة.',
        ]}
      />
    );
  }
  return (
    <Card>
      <Entries of={hits} empty={null}>
        {hit => (
          <AddressRow of={hit} emirate={hit.Emirate} run={() => ACT_SmartSearchResult(hit)}>
            <StarOfHit of={hit} run={() => ACT_AddToFavorites(hit)} />
          </AddressRow>
        )}
      </Entries>
    </Card>
  );
});

const OpenedBefore = part(() => {
  const opened = useSource(ACT_GetHistory);
  // No list and an empty list are treated alike, so the heading never stands over nothing.
  if (!opened?.length) return null;
  return (
    <Card title={['Opened before', 'أماكن فتحتها سابقًا']}>
      <Entries of={opened} empty={null}>
        {before => (
          <AddressRow of={before} emirate={before.Emirates} run={() => ACT_SearchFromHistory(before)}>
            <Star of={before} run={() => ACT_AddToFavoritesFromSearchHistory(before)} />
          </AddressRow>
        )}
      </Entries>
    </Card>
  );
});
