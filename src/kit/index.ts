// What screens place.
export { part, screen } from '../runtime/screens/Screens';
export { useHere, useOpening, useSource } from '../runtime/screens/source';
export { Button } from './Button';
export { CheckBox } from './CheckBox';
export { Container, Row } from './Container';
export { FieldMessage } from './FieldMessage';
export { Hold } from './Hold';
export { Icon } from './Icon';
export { Image } from './Image';
export { List } from './List';
export { Scroll } from './Scroll';
export { Tap } from './Tap';
export { Text } from './Text';
export { TextBox } from './TextBox';
export { WebFrame } from './WebFrame';
