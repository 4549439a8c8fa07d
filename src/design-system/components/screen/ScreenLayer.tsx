import {
  createContext,
  Fragment,
  use,
  useId,
  useLayoutEffect,
  useState,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
} from 'react';

/** What lies over the screen, by the ids of those who put it there. */
type Layer = Readonly<Record<string, ReactNode>>;

const LayerContext = createContext<Dispatch<SetStateAction<Layer>> | undefined>(undefined);

/** Draws the page of a screen, and over it what stands inside `OverScreen` anywhere in the page. */
export function ScreenLayer({ page }: { page: ReactNode }) {
  const [layer, setLayer] = useState<Layer>({});
  return (
    <>
      <LayerContext value={setLayer}>{page}</LayerContext>
      {Object.entries(layer).map(([id, content]) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
    </>
  );
}

/** Lifts its content out of the page, over the whole screen. Outside of a page the content stays where it is. */
export function OverScreen({ children }: { children: ReactNode }) {
  const setLayer = use(LayerContext);
  const id = useId();
  useLayoutEffect(() => setLayer?.(layer => ({ ...layer, [id]: children })), [setLayer, id, children]);
  useLayoutEffect(() => () => setLayer?.(layer => without(layer, id)), [setLayer, id]);
  return setLayer ? null : children;
}

const without = (layer: Layer, id: string): Layer =>
  Object.fromEntries(Object.entries(layer).filter(([key]) => key !== id));
