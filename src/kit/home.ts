// What home is made of: it comes with the app's start, the rest of the kit with the first other screen.
export { part, screen } from '../runtime/screens/Screens';
export { useNew, useOnOpen, useOnReturn, useScreen, useSource } from '../runtime/screens/source';
export { Button } from './Button';
export { Carousel } from './Carousel';
export { Container, Row } from './Container';
export { Modal } from './Modal';
export { Icon } from './Icon';
export { Image } from './Image';
export { List } from './List';
export { ProgressBar } from './ProgressBar';
export { SafeArea } from './SafeArea';
export { Scroll } from './Scroll';
export { Tap } from './Tap';
export { Text } from './Text';
export { useDrawn } from './useDrawn';
