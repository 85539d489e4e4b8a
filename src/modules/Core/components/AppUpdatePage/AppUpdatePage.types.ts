/**
 * With FORCE, the update page offers the store but no way to continue.
 */
export const AppUpdateFlags = { FORCE: 'Force', SOFT: 'Soft' } as const
