import { screen } from '../../../kit';
import { SitePage } from '../../../layouts/SitePage';
import { setting } from '../../../runtime';

/** The landmark's own page in a social network, the same in both languages. */
export default screen(function SocialFeed() {
  return (
    <SitePage
      title={['Instagram', 'صور البرواز']}
      label={['Varno Frame on Instagram', 'برواز فارنو على Instagram']}
      address={setting('CommonModule.KX_Instagram')}
    />
  );
});
