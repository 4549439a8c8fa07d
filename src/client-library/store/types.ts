import type { Action, Middleware, Store as ReduxStore, StoreEnhancer, UnknownAction } from 'redux';
import type { NuviSession } from '../records';
import type { KeyPath } from './key-path';
import type { State } from './state';

export type { Action, Middleware, UnknownAction };

/** Work that the store runs instead of reducing it. Its result is what `dispatch` returns. */
export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => State) => Result;

export interface Dispatch {
  <Result>(thunk: Thunk<Result>): Result;
  <Dispatched extends Action>(action: Dispatched): Dispatched;
}

/** Gets the whole tree and gives it back, the same or changed. */
export type Reducer<Handled extends Action = UnknownAction> = (state: State, action: Handled) => State;

export type Store = Omit<ReduxStore<State, Action>, 'dispatch'> & { dispatch: Dispatch };

/** What an app brings to the store. */
export interface StoreParts {
  /** The app's own state, plain or persistent. */
  initialState?: object;
  /** They see each action before the library does. One that changes the tree hides the action from all others. */
  initialReducers?: readonly Reducer[];
  middleware?: Middlewares;
  composeEnhancer?: ComposeEnhancer;
}

export type Middlewares = Middleware | readonly Middleware[];

export type ComposeEnhancer = (middleware: StoreEnhancer) => StoreEnhancer;

/** Other places for the app's state and the session. */
export interface StorePlaces {
  app?: KeyPath<Record<string, unknown>>;
  session?: KeyPath<NuviSession>;
}
