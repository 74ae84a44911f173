import { autorun, observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Component, useEffect, type ComponentType, type ReactNode } from 'react';
import { reportError } from '../flow';
import { Layers } from './Layers';
import { withProgress } from './progress';
import { restored } from '../server/beginning';
import { ScreenContext } from './source';
import { stack, type Screen } from './stack';

type Part = ComponentType<{ of: any }>;
interface Module {
  default: Part;
}
/** How a screen is loaded by its name when it is first opened. */
type Loader = (name: string) => Promise<Module>;

/** A screen, or a part of one: what it shows of its object. It is drawn again when an attribute changes that it shows. */
export const screen = <Shown = undefined,>(draw: (of: Shown) => ReactNode) => observer(({ of }: { of: Shown }) => draw(of));
/** A part with properties of its own. */
export const part = observer;

// Not lazy() and Suspense: React holds back what follows a fallback, which costs each first opening 300 ms.
const loaded = observable.map<string, Part>({}, { deep: false });
const loading = new Set<string>();
const patience = 30_000;

/** A screen that is at hand from the start. */
export const atHand = (name: string, Part: Part) => runInAction(() => void loaded.set(name, Part));

async function load(name: string, loader: Loader) {
  if (loading.has(name)) return;
  loading.add(name);
  try {
    const coming = Promise.all([loader(name), restored]);
    const [{ default: Part }] = await withProgress(() => Promise.race([coming, tooLate(name)]));
    atHand(name, Part);
  } catch (error) {
    reportError(error);
    stack.filter(screen => screen.name === name).forEach(screen => screen.close());
  } finally {
    loading.delete(name);
  }
}
const tooLate = (name: string) => new Promise<never>((_, fail) => setTimeout(() => fail(new Error(`${name} did not come`)), patience));

/** Draws the open screens, each in its own layer; a new one is shown as soon as it is there. */
export const Screens = observer(({ load: loader }: { load: Loader }) => {
  useEffect(
    () =>
      autorun(() => {
        for (const screen of stack.slice()) {
          if (loaded.has(screen.name)) screen.takePlace();
          else void load(screen.name, loader);
        }
      }),
    [loader],
  );
  const ready = stack.filter(({ name }) => loaded.has(name));
  return <Layers screens={ready} top={ready.at(-1)} draw={here => <Drawn here={here} Part={loaded.get(here.name)!} />} />;
});

const Drawn = observer(({ here, Part }: { here: Screen; Part: Part }) => (
  <ScreenContext value={here}>
    <Guard here={here}>
      <Part of={here.object} />
    </Guard>
  </ScreenContext>
));

/** A screen that can't be drawn closes and leaves the app as it was. */
class Guard extends Component<{ here: Screen; children: ReactNode }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  componentDidCatch(error: unknown) {
    reportError(error);
    this.props.here.close();
  }
  render() {
    return !this.state.failed && this.props.children;
  }
}
