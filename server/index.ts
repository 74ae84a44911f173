import { createServer } from 'node:http';
import { know } from '../src/runtime/objects';
import { models } from '../src/start/announced';
import { answer } from './answer';

know(
  ...(await Promise.all(
    Object.values(models)
      .flat()
      .map(load => load()),
  )),
);

const port = Number(process.env.PORT ?? 8100);
createServer(answer).listen(port, () =>
  console.log(`The app is open at http://localhost:${port}, what it sends at http://localhost:${port}/outbox`),
);
