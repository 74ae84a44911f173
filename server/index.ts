/*
 * Registers all types before it opens the HTTP server, so no request is answered earlier. The port
 * is 8100 unless PORT is set.
 */
import { createServer } from 'node:http';
import { registerAllTypes } from './all';
import { answer } from './answer';
import { appOrigin } from './serve';

await registerAllTypes();
const port = Number(process.env.PORT ?? 8100);
const here = `http://localhost:${port}`;
createServer(answer).listen(port, () => console.log(`The app is open at ${appOrigin ?? here}, what it sends at ${here}/outbox`));
