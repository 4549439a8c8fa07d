import { fromJS } from 'immutable';
import { types } from '../utils/types';
import type { Stored } from './state';

/** The form in which the tree keeps a value: records and lists become persistent, all the way down. */
export function casteImmutable<T>(value: T): Stored<T> {
  const { isArray, isObject } = types(value);
  return (isArray || isObject ? fromJS(value) : value) as Stored<T>;
}
