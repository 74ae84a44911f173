import { autorun, observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Component, useEffect, type ComponentType, type ReactNode } from 'react';
import { report } from '../flow';
import { Layers } from './Layers';
import { withProgress } from './progress';
import { restored } from '../server/beginning';
import { Here } from './source';
import { stack, type Screen } from './stack';

type Part = ComponentType<{ of: any }>;
interface Module {
  default: Part;
}
/** The app's screens by name: at hand, or loaded when first opened. */
export type Registry = Record<string, Module | (() => Promise<Module>)>;

/** A screen, or a part of one: what it shows of its object. It is drawn again when an attribute changes that it shows. */
export const screen = <Shown = undefined,>(draw: (of: Shown) => ReactNode) => observer(({ of }: { of: Shown }) => draw(of));
/** A part with properties of its own. */
export const part = observer;

// Not lazy() and Suspense: React holds back what follows a fallback, which costs each first opening 300 ms.
const loaded = observable.map<string, Part>({}, { deep: false });
const loading = new Set<string>();
const patience = 30_000;

function partNamed(name: string, registry: Registry) {
  const entry = registry[name];
  return typeof entry === 'object' ? entry.default : loaded.get(name);
}

async function load(name: string, registry: Registry) {
  if (loading.has(name)) return;
  loading.add(name);
  try {
    const loader = registry[name] as () => Promise<Module>;
    const coming = Promise.all([loader(), restored]);
    const [{ default: Part }] = await withProgress(() => Promise.race([coming, tooLate(name)]));
    runInAction(() => loaded.set(name, Part));
  } catch (error) {
    report(error);
    stack.filter(screen => screen.name === name).forEach(screen => screen.close());
  } finally {
    loading.delete(name);
  }
}
const tooLate = (name: string) => new Promise<never>((_, fail) => setTimeout(() => fail(new Error(`${name} did not come`)), patience));

/** Draws the open screens, each in its own layer; a new one is shown as soon as it is there. */
export const Screens = observer(({ registry }: { registry: Registry }) => {
  useEffect(
    () =>
      autorun(() => {
        for (const screen of stack.slice()) {
          if (partNamed(screen.name, registry)) screen.takePlace();
          else void load(screen.name, registry);
        }
      }),
    [registry],
  );
  const ready = stack.filter(({ name }) => partNamed(name, registry));
  return <Layers screens={ready} top={ready.at(-1)} draw={here => <Drawn here={here} Part={partNamed(here.name, registry)!} />} />;
});

const Drawn = observer(({ here, Part }: { here: Screen; Part: Part }) => (
  <Here value={here}>
    <Guard here={here}>
      <Part of={here.object} />
    </Guard>
  </Here>
));

/** A screen that can't be drawn closes and leaves the app as it was. */
class Guard extends Component<{ here: Screen; children: ReactNode }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  componentDidCatch(error: unknown) {
    report(error);
    this.props.here.close();
  }
  render() {
    return !this.state.failed && this.props.children;
  }
}
