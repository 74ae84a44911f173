import { Image } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { fullAddress } from '../runtime/server/connection';
import { isDrawing, type PhotoProps } from './ImageFit';

const filling = { width: '100%', height: '100%' } as const;

/** A picture from the server or the device. A phone's own pictures know nothing of drawings. */
export const ImageFile = ({ address, fit, onLoad, onError }: PhotoProps) =>
  isDrawing(address) ? (
    <SvgUri
      uri={fullAddress(address)}
      {...filling}
      preserveAspectRatio={fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
      onLoad={onLoad}
      onError={onError}
    />
  ) : (
    <Image
      source={{ uri: fullAddress(address) }}
      resizeMode={fit}
      style={filling}
      onLoad={onLoad}
      onError={event => onError(event.nativeEvent.error)}
    />
  );
