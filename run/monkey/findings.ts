import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import type { Person } from './person';

interface Finding {
  kind: string;
  what: string;
  times: number;
  /** Whether it was met while all answers came as they should. */
  withoutFault: boolean;
  person: string;
  steps: string[];
  faults: string[];
  picture: string;
}
const findings = new Map<string, Finding>();
const folder = 'dist/monkey';
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });

/** Each finding is told once, with how often it was met, the last steps before it first was, and a picture. */
export function tell(kind: string, text: string, person: Person, isAfterFault = person.hasJustFailed()) {
  const what = text
    .replace(/[0-9a-f]{8}-[0-9a-f-]{27,}/g, '<id>')
    .replace(/localhost:\d+/g, 'localhost')
    .replace(/\d{3,}/g, '<n>')
    .slice(0, 600);
  const known = findings.get(`${kind}: ${what}`);
  if (known) {
    known.times++;
    known.withoutFault ||= !isAfterFault;
    return;
  }
  const picture = `${folder}/${findings.size + 1}.png`;
  findings.set(`${kind}: ${what}`, {
    kind,
    what,
    times: 1,
    withoutFault: !isAfterFault,
    person: person.name,
    steps: person.steps.slice(-14),
    faults: person.faults.slice(-4),
    picture,
  });
  void person.page.screenshot({ path: picture, timeout: 5000 }).catch(() => {});
}
export const count = () => findings.size;

/** Prints them all, and returns whether some must not be. */
export function report() {
  const sorted = [...findings.values()].sort((a, b) => Number(b.withoutFault) - Number(a.withoutFault) || b.times - a.times);
  writeFileSync(`${folder}/findings.json`, JSON.stringify(sorted, undefined, 2));
  console.log(`${sorted.length} findings; their last steps stand in ${folder}/findings.json`);
  for (const { kind, what, times, withoutFault, person, picture } of sorted) {
    console.log(
      `${String(times).padStart(5)} x ${withoutFault ? '' : '(an answer had failed) '}${kind}: ${what.slice(0, 260).replaceAll('\n', ' ')} (${person}, ${picture})`,
    );
  }
  return sorted.some(({ withoutFault, kind }) => withoutFault || kind === 'stuck');
}
