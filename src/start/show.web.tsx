import { createRoot } from 'react-dom/client';
import { App, begun } from './App';

const moment = 150;

/** The browser draws the app once instead of twice when it waits until there is something to show. */
export async function show() {
  await Promise.race([begun, new Promise(late => setTimeout(late, moment))]);
  createRoot(document.getElementById('root')!).render(<App />);
}
