/**
 * Common options for the module's toasts, to which callers add their own.
 */
export const toastLook = {
  position: 'top-center',
  closeOnClick: true,
  draggable: false,
  closeButton: false,
} as const
