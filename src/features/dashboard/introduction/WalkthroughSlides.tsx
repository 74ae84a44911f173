/*
 * Shows the walkthrough: a fixed list of slides, each with a picture, a heading and a sentence,
 * drawn by one render function inside IntroSlides. When the slides are done the screen closes
 * itself and opens nothing else, so the person isn't sent to a fixed next screen.
 */
import './look';
import { Container, Image, screen, Text } from '../../../kit/home';
import { IntroSlides } from '../../../kit/IntroSlides';
import { HeaderLayout } from '../../../layouts/HeaderLayout';
import type { Pair } from '../../../runtime';
import type { PictureName } from '../../../theme/pictures';

interface Slide {
  picture: PictureName;
  title: Pair;
  text: Pair;
}
/**
 * To add a slide, add an entry here; the rendering needs no change. Its picture has to be one of
 * the names in PictureName.
 */
const slides: Slide[] = [
  {
    picture: 'Intro_city',
    title: ['Your city, in your hand', 'مدينتك بين يديك'],
    text: ['Everything that the city does for you, in English and Arabic.', 'كل ما تقدمه البلدية لك، بالعربية والإنجليزية.'],
  },
  {
    picture: 'Intro_services',
    title: ['Ask at any hour', 'اطلب في أي وقت'],
    text: ['Report a fault or ask for a service, with a photo if you like.', 'أبلغ عن عطل أو اطلب خدمة، ومعها صورة إن أردت.'],
  },
  {
    picture: 'Intro_payments',
    title: ['Pay on the spot', 'ادفع في الحال'],
    text: ['Fees and fines are settled in a minute, without a queue.', 'تُسدد الرسوم والغرامات في دقيقة، دون انتظار.'],
  },
  {
    picture: 'Intro_requests',
    title: ['Follow your requests', 'تابع طلباتك'],
    text: ['Your dashboard shows how far each one has come.', 'تعرض لك لوحتك إلى أين وصل كل طلب.'],
  },
  {
    picture: 'Intro_places',
    title: ['Find your way', 'اعرف طريقك'],
    text: ['To the nearest counter, to a park, or to the beach.', 'إلى أقرب مركز خدمة، أو حديقة، أو شاطئ.'],
  },
];

/**
 * The page doesn't scroll because introSlide uses flex 1 to fill the height and centre its
 * content, which needs a bounded height around it.
 */
export default screen(function WalkthroughSlides() {
  return (
    <HeaderLayout title={['App Walkthrough', 'استعراض']} scroll="none">
      <IntroSlides of={slides} done={here => here.close()}>
        {({ picture, title, text }) => (
          <Container look="introSlide">
            <Image name={picture} look="introPicture" />
            <Text role="heading" look="IntroHeading" text={title} />
            <Text look="introSlide" text={text} />
          </Container>
        )}
      </IntroSlides>
    </HeaderLayout>
  );
});
