import { part } from '../runtime/screens/Screens';
import { Container } from '../kit/Container';
import { Image } from '../kit/Image';
import { Pressable } from 'react-native';
import { Text } from '../kit/Text';
import { look } from '../theme';

/** The city takes its time. */
export const Waiting = () => (
  <Container look="emptyPage" role="status" label={['Loading...', 'جار التحميل...']}>
    <Image name="QZLogo_2" look="emptyPageLogo" />
  </Container>
);

/** The very first start needs the server: until it answers, the person can try again. */
export const NoServer = part(({ retry }: { retry: () => void }) => (
  <Container look="emptyPage" role="main">
    <Image name="QZLogo_2" look="emptyPageLogo" />
    <Text role="heading" look="emptyPageTitle" text={['The city can’t be reached just now.', 'لا يمكن الوصول إلى المدينة الآن.']} />
    <Text look="emptyPageText" text={['Please check your connection and try again.', 'يرجى التحقق من اتصالك والمحاولة مرة أخرى.']} />
    <Pressable role="button" onPress={retry} style={look('Button btn').container}>
      <Text look="Button btn" part="caption" text={['Try again', 'حاول مرة أخرى']} />
    </Pressable>
  </Container>
));
