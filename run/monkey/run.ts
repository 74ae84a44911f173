/*
 * Sets a number of simulated people loose on the app side by side, and exits with 1 when report()
 * has something to tell, else with 0. The city is started before anybody comes and ended when all
 * have left. Until a common deadline, each person does something, waits a moment and is checked,
 * over and over.
 */
import { parseArgs } from 'node:util';
import { endCity, startCity } from '../../roads/walk';
import { act, changeLanguage, done } from './acts';
import { pause } from './chance';
import { check } from './check';
import { disturb } from './faults';
import { count, report, tell } from './findings';
import { listenTo } from './hearing';
import { Person } from './person';

const { values } = parseArgs({
  options: Object.fromEntries(['minutes', 'people', 'faults', 'seed'].map(name => [name, { type: 'string' as const }])),
});
/**
 * Options arrive as text, hence Number. With --faults 0 nobody is disturbed.
 */
const [minutes, people, everyNth, seed] = [values.minutes ?? 5, values.people ?? 10, values.faults ?? 10, values.seed ?? 1].map(Number) as [
  number,
  number,
  number,
  number,
];
/**
 * Set before the city starts, so its start takes from these minutes.
 */
const until = Date.now() + minutes * 60_000;
const actions = () => Object.values(done).reduce((sum, times) => sum + times, 0);

/** A page that is busy for ever answers nothing, not even that it failed. */
const answered = <Result>(work: Promise<Result>) => Promise.race([work, pause(90_000).then(() => Promise.reject(new Error('Timeout')))]);

async function live(no: number) {
  const person = await Person.come(no, seed);
  listenTo(person);
  if (everyNth) await disturb(person, everyNth);
  await pause(1500);
  if (person.language === 'ar') await changeLanguage(person).catch(() => {});
  let answeredAt = Date.now();
  while (Date.now() < until) {
    try {
      await answered(act(person));
      await pause(40 + person.chance.below(160));
      await answered(check(person));
      answeredAt = Date.now();
    } catch (error) {
      const { message } = error as Error;
      // Pages that move on or load slowly break off what was under way; such errors are expected
      // and not told, and neither is the Timeout from answered.
      if (!/Execution context was destroyed|Timeout|navigat|detached|ERR_/i.test(message)) tell('monkey', message.split('\n')[0]!, person);
      // Counted from the last full round of act and check. One step that hangs for its 90 seconds
      // is already past this minute; quick failures are tried again until it is over.
      if (Date.now() - answeredAt < 60_000) continue;
      tell('stuck', 'The page has answered nothing for a minute', person);
      await answered(person.page.goto('about:blank')).catch(() => {});
      answeredAt = Date.now();
    }
  }
  await answered(person.phone.close()).catch(() => {});
}

await startCity();
const progress = setInterval(() => console.log(`${actions()} actions, ${count()} findings`), 30_000);
await Promise.all(Array.from({ length: people }, (_, no) => live(no)));
clearInterval(progress);
await endCity();
console.log(
  `${actions()} actions by ${people} people: ${Object.entries(done)
    .map(([kind, times]) => `${kind} ${times}`)
    .join(', ')}`,
);
process.exit(report() ? 1 : 0);
