/*
 * Lists the landmark's services as a grid of two columns under a banner. One edition, chosen by
 * language, is loaded, and both the banner and the services are read out of it, so there is no
 * second request. A tap hands the service object itself on to its detail screen. The look is
 * imported for its side effect: it registers the styles named here.
 */
import '../look';
import { IconButton, Image, List, screen, Tap, Text, useSource } from '../../../kit';
import { Card, Loading, Page, PageHero } from '../../../layouts';
import { ACT_ServiceDetailPage, ACT_VarnoFrame_Share, bannerOf, inOwnLanguage, servicesIn } from './services';

/** What the landmark does for its visitors. */
export default screen(function Services() {
  const edition = useSource(inOwnLanguage);
  // While the edition is loading this is undefined, so the page draws without its hero, and the
  // card below shows the loading mark.
  const banner = edition && bannerOf(edition);
  return (
    <Page title={['Visitors Services', 'خدمات الزوار']}>
      {banner && <PageHero picture={{ address: banner.Image }} title={banner.Title} />}
      <Card
        title={['How can we help?', 'كيف يمكننا مساعدتك؟']}
        more={<IconButton icon="share-2" label={['Share', 'مشاركة']} run={ACT_VarnoFrame_Share} />}
      >
        {edition ? (
          <List of={servicesIn(edition)} columns={2}>
            {service => (
              <Tap look="landmarkService" run={() => ACT_ServiceDetailPage(service)}>
                <Image source={service.Image} look="landmarkServicePicture" />
                <Text look="strong" text={service.Title} />
              </Tap>
            )}
          </List>
        ) : (
          <Loading />
        )}
      </Card>
    </Page>
  );
});
