import { cloneElement, type ComponentProps, type ReactElement } from 'react';
import { Row, type Button } from '../kit';

type One = ReactElement<ComponentProps<typeof Button>> | false | undefined;

/** Two buttons side by side, as wide and as high as each other; one alone fills the line. */
export const Buttons = ({ children }: { children: [One, One] }) => (
  <Row look="buttons">
    {children.map((button, place) => button && cloneElement(button, { key: place, look: `${button.props.look ?? 'btn'} buttonsHalf` }))}
  </Row>
);
