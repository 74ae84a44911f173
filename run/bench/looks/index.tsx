/*
 * Draws many widgets on demand, either plain or styled, and times it. The page offers draw and
 * clear on window; draw notes the start and sets the state, and an effect leaves the duration in
 * window.took.
 */
import { registerRootComponent } from 'expo';
import { useLayoutEffect, useState } from 'react';
import { Text as PlainText, View } from 'react-native';
import { Container, Text } from '../../../src/kit';

/** The same 500 widgets, plain and in the app's classes; each page tells how long it took to draw. */
const count = 250;
/**
 * Each of the 250 rows is a box with a text in it, which makes 500 widgets.
 */
const plainBox = { padding: 8 };
const plainText = { fontSize: 15 };
const screens = {
  plain: () =>
    Array.from({ length: count }, (_, i) => (
      <View key={i} style={plainBox}>
        <PlainText style={plainText}>Widget</PlainText>
      </View>
    )),
  styled: () =>
    Array.from({ length: count }, (_, i) => (
      <Container key={i} look="newCardTextContainer flex7">
        <Text look="TextHeading4 newCardTitle" text="Widget" />
      </Container>
    )),
};
let begun = 0;

function Bench() {
  const [shown, show] = useState<keyof typeof screens>();
  useLayoutEffect(() => {
    Object.assign(window, {
      draw: (name: keyof typeof screens) => {
        begun = performance.now();
        show(name);
      },
      clear: () => show(undefined),
    });
  }, []);
  useLayoutEffect(() => {
    // Layout effects run once the elements are in the document but before the browser paints, so
    // painting is not counted. Clearing leaves the last time in place.
    if (shown) Object.assign(window, { took: performance.now() - begun });
  }, [shown]);
  return <View>{shown && screens[shown]()}</View>;
}
registerRootComponent(Bench);
