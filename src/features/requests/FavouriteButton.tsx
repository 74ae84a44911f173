import { IconButton, screen } from '../../kit';
import { Fav_Button_Display } from './favourites';
import type { Root } from './model';

/** Keeps the service of a request among the person's favourites. */
export const FavouriteButton = screen(function FavouriteButton(request: Root) {
  return (
    <IconButton
      icon="heart"
      pressed={request.favouriteButton}
      label={['Keep as a favourite', 'إضافة إلى المفضلة']}
      run={() => Fav_Button_Display(request)}
    />
  );
});
