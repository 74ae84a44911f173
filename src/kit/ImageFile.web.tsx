import type { PhotoProps } from './ImageFit';

const objectFit = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;

/** A picture from the server or the device. One far down a list is fetched when the person comes near it. */
export const ImageFile = ({ address, fit, onLoad, onError }: PhotoProps) => (
  <img
    src={address}
    alt=""
    loading="lazy"
    decoding="async"
    draggable={false}
    onLoad={onLoad}
    onError={() => onError('The picture could not be loaded')}
    style={{ display: 'block', width: '100%', height: '100%', objectFit: objectFit[fit] }}
  />
);
