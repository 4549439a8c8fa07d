/*
 * Answers permission questions from the simulated phone's record, where a request may replace the
 * status with the prepared `answer`.
 */
import { readPhone, reportCall, updatePhone } from '../simulated-phone';
import type { Permission, PermissionName } from './types';

export type { Permission, PermissionName } from './types';

export async function getPermission(name: PermissionName): Promise<Permission> {
  const { status, canAskAgain } = readPhone('permissions')[name];
  return { status, canAskAgain };
}

export async function requestPermission(name: PermissionName): Promise<Permission> {
  reportCall('permissions', 'request', { permission: name });
  const permission = readPhone('permissions')[name];
  const asks =
    permission.status === 'undetermined' || (permission.status === 'denied' && permission.canAskAgain);
  // `denied` with `canAskAgain` false stays as it is. The update applies at once, so
  // `getPermission` below already reads the new status.
  if (asks) updatePhone('permissions', { [name]: { ...permission, status: permission.answer } });
  return getPermission(name);
}
