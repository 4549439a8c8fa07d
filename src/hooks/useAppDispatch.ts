import type { Dispatch } from '@/client-library';
import { globalDispatch } from '@/foundation/global-store';

export const useAppDispatch = (): Dispatch => globalDispatch;
