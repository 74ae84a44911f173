import { cloneElement, type ComponentProps, type ReactElement } from 'react';
import { Row, type Button } from '../kit';

type One = ReactElement<ComponentProps<typeof Button>> | false | undefined;

/** One of nothing but words needs no room at their sides. */
const half = (look = 'btn') => `${look} buttonsHalf${look === 'btnText' ? ' buttonsWords' : ''}`;

/** Two buttons side by side, as wide and as high as each other; one alone fills the line. */
export const Buttons = ({ children }: { children: [One, One] }) => (
  <Row look="buttons">{children.map((button, place) => button && cloneElement(button, { key: place, look: half(button.props.look) }))}</Row>
);
