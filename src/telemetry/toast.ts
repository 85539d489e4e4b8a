import type { Id, ToastContent, ToastOptions, TypeOptions } from 'react-toastify'
import { generateUniqueId } from '@/helpers/generateUniqueId'
import { logError } from './logError'

type Library = typeof import('./toastLibrary')

let announce: (library: Library) => void
let loading: Promise<Library | undefined> | undefined

/** Resolves when the toast library has loaded. */
export const toastLibrary = new Promise<Library>(resolve => {
  announce = resolve
})

async function load() {
  try {
    const library = await import('./toastLibrary')
    announce(library)
    return library
  } catch (error) {
    loading = undefined
    logError('The notice can’t be shown', error)
    return undefined
  }
}

export function loadToastLibrary() {
  loading ??= load()
  return loading
}

/** The `data` of a toast that holds for whoever uses the device. All others go with the user, as they may name their work. */
export const FOR_EVERYBODY = 'for everybody'
const usersToasts = new Set<Id>()

/** Shows a toast. Returns its id at once, even if the library is still loading. */
const show =
  (type?: TypeOptions) =>
  (content: ToastContent, options: ToastOptions = {}): Id => {
    const toastId = options.toastId ?? generateUniqueId()
    if (options.data !== FOR_EVERYBODY) usersToasts.add(toastId)
    void loadToastLibrary().then(library => library?.showToast(content, { type, ...options, toastId }))
    return toastId
  }

/** Toasts for the whole app. If one with the same id is visible, a new one is ignored. */
export const toast = Object.assign(show(), {
  success: show('success'),
  error: show('error'),
  info: show('info'),
  dismiss: (id?: Id) => void loadToastLibrary().then(library => library?.toast.dismiss(id)),
})

export function dismissUsersToasts() {
  for (const id of usersToasts) toast.dismiss(id)
  usersToasts.clear()
}
