/*
 * Shows a row of tabs and, beneath it, the content of the one that is shown. The place of that tab
 * comes either from local state or, where tabs carry isShown, from the caller. A tap sets the
 * local choice and then runs the tab's own flow, if it has one. Content is built by calling show
 * during rendering, and it is keyed by place, so switching tabs discards the state of the one
 * left.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import type { Pair } from '../runtime/language';
import { part } from '../runtime/screens/Screens';
import type { Screen } from '../runtime/screens/stack';
import { look } from '../theme';
import type { IconName } from '../theme/icons';
import { Container, Row } from './Container';
import { Icon } from './Icon';
import { Tap } from './Tap';
import { Text } from './Text';

export interface Tab {
  icon?: IconName;
  text: Pair;
  /** Where an object says which tab is shown, with the flow that shows this one. */
  isShown?: boolean;
  /**
   * Where isShown is used, this has to change what isShown is read from, or the tap shows no other
   * tab.
   */
  run?: (here: Screen) => unknown;
  /**
   * Without it the tab can still be selected, but nothing stands below the row.
   */
  show?: () => ReactNode;
}
interface Props {
  label: Pair;
  of: readonly Tab[];
  look?: string;
}

/** Parts of a screen of which one is shown; only that one is built. */
export const Tabs = part(({ label, of: tabs, look: classes = '' }: Props) => {
  const [chosen, choose] = useState(0);
  const shownTab = tabs.findIndex(tab => tab.isShown);
  // A single tab with isShown set, even to false, hands control to the caller, and the local
  // choice is ignored. False and true give place 1. If none is true the place is -1: no tab is
  // marked and no content is built.
  const at = tabs.some(tab => tab.isShown !== undefined) ? shownTab : chosen;
  const { indicator } = look(`TabContainer ${classes}`);
  // The icon takes its colour as a prop, so the look is resolved here to a plain colour.
  const colourOf = (place: number) => look(place === at ? 'tabIcon tabHere' : 'tabIcon').icon?.color as string;
  return (
    <>
      <Row role="tablist" label={label} look={`TabContainer ${classes}`}>
        {tabs.map(({ icon, text, run }, place) => (
          <Tap
            key={place}
            role="tab"
            look={icon ? 'tab tabWithIcon' : 'tab'}
            selected={place === at}
            run={here => (choose(place), run?.(here))}
          >
            {icon && (
              <Container look="tabIcon">
                <Icon name={icon} color={colourOf(place)} />
              </Container>
            )}
            <Text
              grows={1.15}
              look={place === at ? `TabContainer ${classes} tabHere` : `TabContainer ${classes}`}
              part="label"
              text={text}
            />
            <View style={[look('tabMark').container, place === at && indicator]} />
          </Tap>
        ))}
      </Row>
      {tabs[at]?.show && (
        <Container key={at} look="tabContent">
          {tabs[at].show()}
        </Container>
      )}
    </>
  );
});
