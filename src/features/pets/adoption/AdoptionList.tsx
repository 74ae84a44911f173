/*
 * Shows the pets for adoption beneath the controls that narrow them down. The controls are bound
 * to fields of one PetAdoptionMain object, and a change then calls OCH_GenderPetFilter, which
 * refreshes that object. Pets takes its source from the same object, so the choices travel through
 * it and not through props.
 */
import { part, RadioRow, screen, Slider, TextBox, useSource } from '../../../kit';
import { Cards, EmptyState, Page } from '../../../layouts';
import { Filters } from '../../../layouts/Filters';
import { language, open, say, type Pair } from '../../../runtime';
import { PetStory } from '../PetStory';
import { ACT_PetAdoption_Filter_Ar, ACT_PetAdoption_Filter_Eng, ACT_ShowFilter, OCH_GenderPetFilter } from './filter';
import { genders, species, type PetAdoptionMain } from './model';

/**
 * Spread ahead of the species and the genders, so that 'All' is the first chip in both rows.
 */
const any: { [none: string]: Pair } = { '': ['All', 'الكل'] };

/** The pets that look for a home, and what narrows them down. */
export default screen(function AdoptionList(main: PetAdoptionMain) {
  // Shared by the four controls. The breed box hands it over as onPause, so the list is filtered
  // when the typing rests and not at each letter.
  const filter = () => OCH_GenderPetFilter(main);
  return (
    <Page title={['Adopt a pet', 'تبني حيوان أليف']}>
      <Filters open={main.HideShow} fold={() => ACT_ShowFilter(main)}>
        <RadioRow chips of={main} at="Species" options={{ ...any, ...species }} start="" label={['Species', 'النوع']} onChange={filter} />
        <RadioRow chips of={main} at="Gender" options={{ ...any, ...genders }} start="" label={['Gender', 'الجنس']} onChange={filter} />
        <Slider of={main} at="StartAge" until="EndAge" to={100} label={['Age (Years)', 'العمر (بالسنوات)']} onChange={filter} />
        <TextBox of={main} at="Breed" keyboard="search" max={10} label={['Breeds', 'السلالات']} onPause={filter} />
      </Filters>
      <Pets key={language.code} of={main} />
    </Page>
  );
});

const Pets = part(({ of: main }: { of: PetAdoptionMain }) => {
  // The Arabic source waits for the translated texts before it filters, the English one doesn't.
  // The language code is the key of this part, so a mounted list keeps to one source.
  const pets = useSource(say([ACT_PetAdoption_Filter_Eng, ACT_PetAdoption_Filter_Ar]), main);
  return (
    <Cards
      of={pets}
      page={10}
      empty={
        <EmptyState
          picture="Nothing_found"
          title={['No such pet just now', 'لا توجد حيوانات مطابقة حاليًا']}
          text={['Choose less in the filter, or look again later.', 'قلل خيارات التصفية، أو حاول لاحقًا.']}
        />
      }
    >
      {pet => <PetStory of={pet} run={() => open(say(['Pimzo.Pets_Entity_View_Eng', 'Pimzo.Pets_Entity_View_Ar']), pet)} />}
    </Cards>
  );
});
