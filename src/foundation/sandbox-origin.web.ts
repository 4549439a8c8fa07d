/** The sandbox serves the web build itself. */
export const sandboxOrigin: string | null = window.location.origin;
