/** What only shows something. */
export { Text as Words, View as Box } from 'react-native';
