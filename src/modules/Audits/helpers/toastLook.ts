/** The notices of the audits stand above the form, and go when they are pressed. */
export const toastLook = {
  position: 'top-center',
  closeOnClick: true,
  draggable: false,
  closeButton: false,
} as const
