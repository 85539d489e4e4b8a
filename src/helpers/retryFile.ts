let reload: (() => unknown) | undefined

/** Call this when files of the open page are gone from the server: from then on only a reload can bring them. */
export const retryFilesWith = (newReload: () => unknown) => {
  reload = newReload
}

/** Retries to load a file of the client for a user who has asked for it. */
export const retryFile = (loadAgain: () => void) => void (reload ?? loadAgain)()
