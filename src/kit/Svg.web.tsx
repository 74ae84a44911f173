/** A drawing that fills its box. The browser draws it itself, which keeps react-native-svg out of the start. */
export const Svg = ({ drawing }: { drawing: string }) => (
  <div style={{ display: 'flex', width: '100%', height: '100%' }} dangerouslySetInnerHTML={{ __html: drawing }} />
);
