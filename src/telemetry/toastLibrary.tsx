import { isValidElement, type ReactNode } from 'react'
import { Slide, toast, ToastContainer, type ToastContent, type ToastOptions } from 'react-toastify'
import { DismissButton } from '@/components/atoms/DismissButton/DismissButton'
import { useLabel } from '@/helpers/hooks/useLabel'
import { trackToasterDisplay } from './analyticsClient'
import { keepPageBelowToasts, LASTING } from './keepPageBelowToasts'
import styles from './toast.module.css'

export { toast }

export const showToast = (content: ToastContent, options: ToastOptions) =>
  toast(content, { className: options.autoClose === false ? LASTING : '', ...options })

/** The text of a toast, whose content may be an element. */
function getText(content: unknown): string {
  if (Array.isArray(content)) return content.map(getText).filter(Boolean).join(' ')
  if (isValidElement<{ children?: ReactNode }>(content)) return getText(content.props.children)
  return typeof content === 'string' || typeof content === 'number' ? String(content) : ''
}

// Toasts are reported whatever the user has chosen about tracking. That choice decides about everything else.
toast.onChange(({ status, type, content }) => {
  if (status !== 'added') return
  trackToasterDisplay(
    type ?? 'undefined toast type',
    getText(content) || 'undefined toast content',
    window.location.pathname,
  )
})

export function Toasts() {
  const label = useLabel()
  return (
    // The attribute keeps toasts accessible while a modal is open.
    <div ref={keepPageBelowToasts} data-react-aria-top-layer>
      <ToastContainer
        className={styles.toasts}
        // The default is an alert, which screen readers read twice inside the container's own live region.
        // oxlint-disable-next-line jsx-a11y/prefer-tag-over-role -- the library draws the element
        role="status"
        position="top-center"
        transition={Slide}
        hideProgressBar
        closeButton={({ closeToast }) => <DismissButton label={label} onDismiss={closeToast} />}
      />
    </div>
  )
}
