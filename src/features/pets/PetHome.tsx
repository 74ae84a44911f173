/*
 * Shows the entry page of the pet services: ways into adoption, stray reports and registration,
 * then one featured pet and the organizations that offer transport. The pets are children of the
 * PetAdoptionMain object the screen is opened with. That same object goes on to the adoption page
 * and to Featured, so they work on one set of pets and one filter.
 */
import { part, screen, Text, useSource } from '../../kit';
import { Card, Entries, Entry, Loading, Page } from '../../layouts';
import { children, language, open, say } from '../../runtime';
import { Nav_AdoptPage } from './adoption/filter';
import { Pets_Entity, type PetAdoptionMain } from './adoption/model';
import { ACT_PetAdoption_Head } from './pets';
import { PetStory } from './PetStory';
import { Act_CheckLoginForAddPet } from './registration/entry';
import { DSS_StrayDemo_Eng } from './stray/report';
import { ACT_PetTransport_CallMicroflow } from './transport/directory';

/** All that the city does for pets, with one that looks for a home. */
export default screen(function PetHome(main: PetAdoptionMain) {
  // Counts the pets linked to this object, whatever its filter says. At 0 the adoption entry
  // changes its line and Featured isn't mounted, so its loading card can't wait for a pet that
  // doesn't exist.
  const { length: count } = children(main, Pets_Entity);
  const transport = useSource(ACT_PetTransport_CallMicroflow);
  return (
    <Page title={['Pimzo', 'Pimzo']} headline={['Pet services', 'خدمات الحيوانات الأليفة']}>
      <Card>
        <Entries>
          <Entry
            icon="heart"
            title={['Adopt a pet', 'تبني حيوان أليف']}
            line={
              count > 0
                ? [`${count} pets look for a home`, `حيوانات أليفة تبحث عن منزل: ${count}`]
                : ['No pet looks for a home now', 'لا توجد حيوانات للتبني حاليًا']
            }
            run={() => Nav_AdoptPage(main)}
          />
          <Entry
            icon="megaphone"
            title={['Report a stray animal', 'الإبلاغ عن حيوان ضال']}
            line={['Found one on the road? Tell us where', 'عثرت على حيوان؟ أخبرنا بمكانه']}
            run={DSS_StrayDemo_Eng}
          />
          <Entry
            icon="plus"
            title={['Add your pet', 'إضافة حيوانك الأليف']}
            line={['By its microchip, or at a clinic near you', 'برقم شريحته، أو في عيادة قريبة منك']}
            run={Act_CheckLoginForAddPet}
          />
        </Entries>
      </Card>
      {count > 0 && (
        <>
          <Text role="heading" look="heading" text={['Looking for a home', 'بانتظار منزل']} />
          <Featured key={language.code} of={main} />
        </>
      )}
      <Card title={['Pet transport', 'نقل الحيوانات الأليفة']}>
        <Entries of={transport} empty={['Nobody offers this at the moment.', 'لا تتوفر هذه الخدمة حاليًا.']}>
          {organization => (
            <Entry
              icon="car"
              title={say([organization.EnglishName, organization.ArabicName]) ?? ''}
              run={() => open(say(['Pimzo.PetTransport_View', 'Pimzo.PetTransport_View_Ar']), organization)}
            />
          )}
        </Entries>
      </Card>
    </Page>
  );
});

/**
 * Gets one pet from ACT_PetAdoption_Head and shows the loading card until there is one. Its key is
 * the language code, so a change of language mounts it anew and starts the source again.
 */
const Featured = part(({ of: main }: { of: PetAdoptionMain }) => {
  const pet = useSource(ACT_PetAdoption_Head, main);
  // The screen name is picked inside the callback, so it follows the language at the moment of the
  // press.
  if (pet) return <PetStory of={pet} run={() => open(say(['Pimzo.Pets_Entity_View_Eng', 'Pimzo.Pets_Entity_View_Ar']), pet)} />;
  return (
    <Card>
      <Loading />
    </Card>
  );
});
