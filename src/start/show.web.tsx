import { createRoot } from 'react-dom/client';
import { atOnce } from '../runtime/screens/atOnce';
import { App, begun } from './App';

const moment = 150;

/** The browser draws the app once instead of twice when it waits until there is something to show. */
export async function show() {
  await Promise.race([begun, new Promise(late => setTimeout(late, moment))]);
  const root = createRoot(document.getElementById('root')!);
  atOnce(() => root.render(<App />));
}
