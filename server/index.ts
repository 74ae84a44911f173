import { createServer } from 'node:http';
import { know } from '../src/runtime/objects';
import { models } from '../src/start/announced';
import { answer } from './answer';
import { appOrigin } from './serve';

know(
  ...(await Promise.all(
    Object.values(models)
      .flat()
      .map(load => load()),
  )),
);

const port = Number(process.env.PORT ?? 8100);
const here = `http://localhost:${port}`;
createServer(answer).listen(port, () => console.log(`The app is open at ${appOrigin ?? here}, what it sends at ${here}/outbox`));
