import { Image } from 'react-native';
import { fullAddress } from '../runtime/server/connection';
import type { PhotoProps } from './ImageFit';

const filling = { width: '100%', height: '100%' } as const;

/** A picture from the server or the device. */
export const ImageFile = ({ address, fit, loaded, failed }: PhotoProps) => (
  <Image source={{ uri: fullAddress(address) }} resizeMode={fit} style={filling} onLoad={loaded} onError={event => failed(event.nativeEvent.error)} />
);
