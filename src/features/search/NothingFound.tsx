import { Button } from '../../kit';
import { EmptyState } from '../../layouts';
import { open } from '../../runtime';

/** For whoever finds no word for it. */
export const AllServices = () => (
  <Button look="btnSecondary" text={['All services', 'جميع الخدمات']} run={() => open('QZ_24_7_Main.QZServices_Home')} />
);

/** Says so kindly, and where to look instead. */
export const NothingFound = ({ words }: { words?: string }) => (
  <EmptyState
    picture="Nothing_found"
    title={words ? [`Nothing found for “${words}”`, `لا توجد نتائج عن «${words}»`] : ['Nothing found', 'لا توجد نتائج']}
    text={['Try another word, or look through all services.', 'جرّب كلمة أخرى أو تصفح جميع الخدمات.']}
  >
    <AllServices />
  </EmptyState>
);
