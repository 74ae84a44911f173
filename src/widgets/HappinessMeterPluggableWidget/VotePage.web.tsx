import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { maroon } from '../../theme';

interface Props {
  address: string;
  failed(reason: unknown): void;
}

/** The vote page in a frame that reaches nothing of the app. A browser doesn't tell whether it failed: the page says so itself. */
export function VotePage({ address }: Props) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View style={styles.page}>
      <iframe src={address} sandbox="allow-forms allow-scripts" referrerPolicy="no-referrer" style={{ flex: 1, border: 0 }} onLoad={() => setLoading(false)} />
      {isLoading && <ActivityIndicator style={styles.loading} size="large" color={maroon} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, width: '100%' }, loading: { ...StyleSheet.absoluteFill } });
