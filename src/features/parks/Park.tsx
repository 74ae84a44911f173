/*
 * Shows one park in the user's edition: a hero with its services, a fold with hours and fees, a
 * card of offers, and a fold with its attractions. The edition and the place derived from it
 * decide what is drawn. Whether a fold is open is read from the details, and the fold actions work
 * on those same details, so the screen keeps no state of its own.
 */
import './look';
import type { ReactNode } from 'react';
import { Container, GroupBox, Icon, Image, part, Row, screen, Text, useSource } from '../../kit';
import { BulletList, Card, Entries, Entry, Page, PageHero } from '../../layouts';
import type { Pair } from '../../runtime';
import type { IconName } from '../../theme/icons';
import { ACT_LumericParkView } from '../themedpark/content';
import type { LumericParkRoot } from '../themedpark/model';
import { offersOf } from './offers';
import { editionOf, feesOf, landingPlace, showsAttractions, type Details, type Park } from './editions';
import { ACT_enableAttractions, Enable_disableInformation } from './visit';

/** These say nothing about their services. */
const withoutServices = [63444, 63369, 73148, 73149, 73150, 73151];

/** One park: when it is open, what it costs, what is there, and what more the app has for it. */
export default screen(function Park(park: Park) {
  const details = editionOf(park);
  // The place chooses the offers: '4' goes through ThemedPark, which loads extra content first,
  // and the others go straight to Offers.
  const place = details && landingPlace(details);
  // Without details only the titled page is drawn. A park without an id counts as 0, which is not
  // among the excluded ids, so its services are shown. Attractions come as one text with a line
  // for each: "Pool\nCafe" gives two bullets, and a missing text gives none.
  return (
    <Page title={['Plan Your Visit', 'خطط لزيارتك']}>
      {details && (
        <>
          <PageHero picture={{ address: details.Main_image }} title={details.Attraction_name}>
            {!withoutServices.includes(park._id ?? 0) && (
              <Line icon="info" label={['Information icon', 'أيقونة المعلومات']}>
                <Text look="body" text={details.Services} />
              </Line>
            )}
          </PageHero>
          <GroupBox
            look="cardFold"
            title={['Opening hours and fees', 'ساعات العمل والرسوم']}
            open={details.IsInformation}
            fold={() => Enable_disableInformation(details)}
          >
            <Visit of={details} />
          </GroupBox>
          {place === '4' ? <ThemedPark /> : <Offers at={place} />}
          <GroupBox
            look="cardFold"
            title={['Attractions and facilities', 'المرافق الترفيهية والخدمات']}
            open={showsAttractions(details)}
            fold={() => ACT_enableAttractions(details)}
          >
            <BulletList of={details.Attractions_facilities?.split('\n') ?? []} />
          </GroupBox>
        </>
      )}
    </Page>
  );
});

/**
 * Each fee has its own line, and an empty or missing one reads as free. The index is the key, as
 * the rows bring no id that is used here.
 */
const Visit = part(({ of: details }: { of: Details }) => (
  <>
    <Line icon="clock">
      <Text look="body" text={details.Opening_hours} />
    </Line>
    <Line icon="banknote">
      {feesOf(details).map(({ Fees_list }, i) => (
        <Text key={i} look="body" text={Fees_list || ['Free', 'مجاني']} />
      ))}
    </Line>
  </>
));

/**
 * Sets an icon beside whatever it is given. The label is optional; here the information icon has
 * one, while the clock and the banknote do without.
 */
const Line = ({ icon, label, children }: { icon: IconName; label?: Pair; children: ReactNode }) => (
  <Row look="parkLine">
    <Container look="parkMark">
      <Icon name={icon} size={20} color="#9a102a" label={label} />
    </Container>
    <Container look="fillsLine">{children}</Container>
  </Row>
);

/**
 * A component of its own because a hook may not be called conditionally: this way the themed
 * content is asked for only when place '4' is shown.
 */
const ThemedPark = part(() => <Offers at="4" content={useSource(ACT_LumericParkView)} />);

/**
 * For place '4' the content is undefined until it has loaded, so offersOf has to work without it.
 * The English text is the React key and must be unique among the offers; the fields not named here
 * go on to the entry as its props.
 */
const Offers = part(({ at: place, content }: { at?: string; content?: LumericParkRoot }) => {
  const offers = offersOf(place, content);
  // The comparison matters: a bare length of 0 would be handed to React as a number to draw, while
  // false draws nothing. Without offers the whole card, heading included, stays away.
  return (
    offers.length > 0 && (
      <Card title={['What do you want to do?', 'ماذا تريد أن تفعل؟']}>
        <Entries>
          {offers.map(({ picture, text, ...offer }) => (
            <Entry key={text[0]} title={text} picture={picture && <Image name={picture} look="parkDoor" />} {...offer} />
          ))}
        </Entries>
      </Card>
    )
  );
});
