/**
 * Where the sandbox answers for all servers, for a debug build that is started with this setting. Null in a release
 * build, whatever is set.
 */
export const sandboxOrigin: string | null = __DEV__ ? (process.env.EXPO_PUBLIC_SANDBOX_ORIGIN ?? null) : null;
