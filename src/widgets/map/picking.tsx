import { runInAction } from 'mobx';
import { Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '../../kit/Touchable';
import type { Pair } from '../../runtime';
import { DrawnPicture } from '../DrawnPicture';
import { useAction, useStyles, type Action, type Attribute, type Picture } from '../widget';
import { decimal } from './destination';
import { degrees, type Coordinate } from './region';

// A pin stands still in the middle of a map that moves beneath it: the two location pickers.

export const noLocation: Pair = ['Location Data Not Available, Try Again Later', 'بيانات الموقع غير متوفرة، حاول مرة أخرى لاحقًا'];

/** Writes a point, unless the attributes hold it already: else the map and they would chase each other. */
export function store({ latitude, longitude }: Coordinate, into: { latitude: Attribute; longitude: Attribute }) {
  if (degrees(into.latitude.value) === latitude && degrees(into.longitude.value) === longitude) return;
  runInAction(() => {
    into.latitude.setValue(decimal(latitude));
    into.longitude.setValue(decimal(longitude));
  });
}

const pinSize = 48;
const pinPlace: ViewStyle = {
  position: 'absolute',
  left: '50%',
  top: '50%',
  marginLeft: -pinSize / 2,
  marginTop: -pinSize,
  pointerEvents: 'none',
};

/** Its tip marks the middle of the map. */
export const CentrePin = ({ picture }: { picture?: Picture }) =>
  picture?.value ? (
    <View style={pinPlace}>
      <DrawnPicture of={picture} size={pinSize} color="#9c0b29" />
    </View>
  ) : null;

const defaults = {
  button: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: '41.66%',
    minHeight: 46,
    marginVertical: 8,
    borderRadius: 23,
    backgroundColor: '#f3e6e8',
  },
  caption: { color: '#9c0b29', fontSize: 20, fontWeight: '400', textAlign: 'center' },
} as const;

export function ConfirmButton({ text, action }: { text?: string; action?: Action }) {
  const styles = useStyles(defaults);
  const run = useAction(action);
  if (!action || !text) return null;
  return (
    <Touchable role="button" style={styles.button} onPress={run}>
      <Text style={styles.caption}>{text}</Text>
    </Touchable>
  );
}
